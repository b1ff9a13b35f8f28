/** A long list shown one page at a time: which items are on the page and whether there are more on either side. */
export class Pagination {
  private startCount = 0;
  private hasNext = false;

  constructor(private readonly perPage: number) {}

  /** The items of a page: the one starting at an item, the next, the previous, or the first. */
  paginate<T>(
    list: readonly T[],
    options: { start_count?: number; forward?: boolean; back?: boolean } = {},
  ): T[] {
    if (list.length === 0) {
      this.hasNext = false;
      this.startCount = 0;
      return [];
    }
    if (options.start_count !== undefined) this.startCount = options.start_count;
    else if (options.forward) this.startCount += this.perPage;
    else if (options.back) this.startCount -= this.perPage;
    else this.startCount = 0;
    this.startCount = Math.max(0, this.startCount);
    const end = this.startCount + this.perPage;
    this.hasNext = list.length > end;
    return list.slice(this.startCount, end);
  }

  canForward(): boolean {
    return this.hasNext;
  }

  canBack(): boolean {
    return this.startCount > 0;
  }
}
