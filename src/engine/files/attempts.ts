// A lost request often gets through on the next try.

const attempts = 3;

/** Returns the result of `work`; if every attempt fails, the last error is thrown. */
export async function persistently<Result>(work: () => Promise<Result>): Promise<Result> {
  for (let attempt = 1; ; attempt++) {
    try {
      return await work();
    } catch (error) {
      if (attempt === attempts) throw error;
    }
  }
}
