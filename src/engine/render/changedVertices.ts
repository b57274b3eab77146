import type { Batcher, BatcherPipe } from 'pixi.js';

/** The numbers of a batch's vertices that have changed since they were last sent. */
interface Change {
  from: number;
  to: number;
}

const changes = new WeakMap<Batcher, Change>();

/**
 * When one picture has moved, the renderer sends the vertices of its whole batch to the graphics card again. A layer
 * has thousands: from now on only those from the first to the last that has changed are sent.
 */
export function sendChangesOnly(pipe: BatcherPipe): void {
  pipe.upload = ({ uid }) => {
    // biome-ignore lint/complexity/useLiteralKeys: the types let a private field be read only like this
    const batchers = pipe['_batchersByInstructionSet'][uid];
    for (const name in batchers) {
      const batcher = batchers[name]!;
      if (!batcher.dirty) continue;
      batcher.dirty = false;
      const change = changes.get(batcher) ?? watch(batcher);
      const to = Math.min(change.to, batcher.attributeSize);
      batcher.geometry.buffers[0]!.update(4 * (to - change.from), 4 * change.from);
      change.from = Number.POSITIVE_INFINITY;
      change.to = 0;
    }
  };
}

function watch(batcher: Batcher): Change {
  const change = { from: 0, to: Number.POSITIVE_INFINITY };
  changes.set(batcher, change);
  const { begin, updateElement } = batcher;
  // It is put together anew.
  batcher.begin = () => {
    begin.call(batcher);
    change.from = 0;
    change.to = Number.POSITIVE_INFINITY;
  };
  batcher.updateElement = (element) => {
    updateElement.call(batcher, element);
    const start = element._attributeStart;
    change.from = Math.min(change.from, start);
    // biome-ignore lint/complexity/useLiteralKeys: the types let a protected field be read only like this
    change.to = Math.max(change.to, start + element.attributeSize * batcher['vertexSize']);
  };
  return change;
}
