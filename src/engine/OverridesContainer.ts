/** Property changes that can be taken back together. */
export class OverridesContainer {
  private undo: (() => void)[] = [];

  override<T extends object, K extends keyof T>(target: T | undefined, key: K, value: T[K]): void {
    if (!target) return;
    const old = target[key];
    target[key] = value;
    this.undo.push(() => {
      target[key] = old;
    });
  }

  /** Newest first, so that a key overridden twice gets its first value back. */
  unoverride(): void {
    const undo = this.undo.reverse();
    this.undo = [];
    for (const restore of undo) restore();
  }
}
