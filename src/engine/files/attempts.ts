// A request that was lost once often gets through when it is sent again.

const attempts = 3;

/** Gives what the work brings; its last fault is thrown when it has failed every time. */
export async function persistently<Result>(work: () => Promise<Result>): Promise<Result> {
  for (let attempt = 1; ; attempt++) {
    try {
      return await work();
    } catch (error) {
      if (attempt === attempts) throw error;
    }
  }
}
