/** Counts the listeners of each key. */
export class Counter {
  /**
   * Holds only counts above zero, which is why `has` need not look at the number.
   */
  private readonly counts = new Map<string, number>();

  add(key: string): void {
    this.counts.set(key, (this.counts.get(key) ?? 0) + 1);
  }

  remove(key: string): void {
    // Removing an unknown key gives -1 and changes nothing.
    const count = (this.counts.get(key) ?? 0) - 1;
    if (count > 0) this.counts.set(key, count);
    else this.counts.delete(key);
  }

  has(key: string): boolean {
    return this.counts.has(key);
  }
}
