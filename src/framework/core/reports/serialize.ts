import { Node } from '../../../engine/Node.ts';

const ids = new WeakMap<Node, number>();
let lastId = 0;

/** Tells nodes of one class apart. */
function idOf(node: Node): number {
  const id = ids.get(node) ?? ++lastId;
  ids.set(node, id);
  return id;
}

/** The value's JSON; an empty text where it has none. What holds itself is named by the way to it. */
export function serialize(value: unknown): string {
  const chain: { holder: object; key: string }[] = [];
  const replace = function (this: object, key: string, each: unknown): unknown {
    while (chain.length > 0 && chain.at(-1)!.holder !== this) chain.pop();
    if (each instanceof Node) return `[${each.constructor.name} ${idOf(each)}]`;
    if (typeof each !== 'object' || each === null) return each;
    const index = chain.findIndex(({ holder }) => holder === each);
    if (index >= 0) {
      const keys = chain.slice(1, index + 1).map((link) => link.key);
      return keys.length > 0 ? `[Circular ~.${keys.join('.')}]` : '[Circular ~]';
    }
    chain.push({ holder: each, key });
    return each;
  };
  return JSON.stringify(value, replace) ?? '';
}
