/** Keeps the values that were set last. */
export class Cache<K, V> {
  /** In the order in which the keys were last set, oldest first. */
  private data = new Map<K, V>();

  constructor(private readonly capacity = 100) {}

  set(key: K, value: V): void {
    this.data.delete(key);
    this.data.set(key, value);
    if (this.data.size > this.capacity) this.data.delete(this.data.keys().next().value!);
  }

  get(key: K): V | undefined {
    return this.data.get(key);
  }
}
