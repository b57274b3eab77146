/** Named alarms, of which the one with the highest priority counts. */
export class Alarm {
  /** The highest priority, 0 when there is no alarm. */
  priority = 0;
  readonly onChangeListeners = new Map<string, (priority: number) => void>();
  private readonly alarms = new Map<string, number>();

  start(name: string, priority?: number): void {
    this.alarms.set(name, priority || 1);
    this.evaluate();
  }

  stop(name: string): void {
    this.alarms.delete(name);
    this.evaluate();
  }

  clear(): void {
    this.alarms.clear();
    this.evaluate();
  }

  isOn(): boolean {
    return this.priority > 0;
  }

  private evaluate(): void {
    const priority = Math.max(0, ...this.alarms.values());
    if (priority === this.priority) return;
    this.priority = priority;
    for (const listener of [...this.onChangeListeners.values()]) listener(priority);
  }
}
