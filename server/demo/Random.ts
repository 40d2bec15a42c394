/** This seeded generator gives the same sequence on every run, independently of other instances. */
export class Random {
  private state = 2166136261;

  constructor(seed: string) {
    for (let i = 0; i < seed.length; i++) this.state = Math.imul(this.state ^ seed.charCodeAt(i), 16777619);
  }

  /** Returns a number in [0, 1). */
  next(): number {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  }

  between(low: number, high: number): number {
    return low + this.next() * (high - low);
  }

  /** Returns an integer, with both bounds included. */
  integer(low: number, high: number): number {
    return Math.floor(this.between(low, high + 1));
  }

  chance(probability: number): boolean {
    return this.next() < probability;
  }

  pick<T>(choices: readonly T[]): T {
    const choice = choices[Math.floor(this.next() * choices.length)];
    if (choice === undefined) throw new Error('There is nothing to pick from.');
    return choice;
  }

  /** Returns a random subset in the original order. */
  sample<T>(choices: readonly T[], amount: number): T[] {
    // Positions are drawn, because a list with equal values may have fewer distinct ones than `amount`.
    const chosen = new Set<number>();
    while (chosen.size < Math.min(amount, choices.length)) chosen.add(this.integer(0, choices.length - 1));
    return choices.filter((_, index) => chosen.has(index));
  }
}
