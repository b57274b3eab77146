import { operator } from '../boot/config/operator.ts';
import type { ContentSources } from '../boot/resources/formats.ts';
import { NineSlice } from '../engine/NineSlice.ts';
import type { Node } from '../engine/Node.ts';
import { Sprite } from '../engine/Sprite.ts';
import { LabelTTF } from '../framework/ui/text/LabelTTF.ts';
import { Spine } from '../framework/ui/views/Spine.ts';

/** Of how many nodes on the way the children are looked at. */
const MOST_PARENTS = 10;
const TOOLS = 'dev_resources';

/** Where the content that the game shows was written; empty in what players get. */
export const contentSources: ContentSources = { assets: {}, texts: {} };

/** With the address of the repository, a link into it; else the path. */
function linkTo(path: string, kind: 'tree' | 'blob'): string {
  return operator.repository ? `${operator.repository}/${kind}/master/${path}` : path;
}

function assetOf(node: Node): string | undefined {
  // Widgets made of pictures are known by their parts.
  if (node.constructor === Sprite || node.constructor === NineSlice)
    return (node as Sprite | NineSlice).spriteFrameName;
  return node.constructor === Spine ? (node as Spine).spine.jsonName.split('/').at(-1) : undefined;
}

/** Prints the pictures and skeletons of a branch, each with the file that draws it. */
export function showUnpackedRes(node: Node): void {
  const printed = new Set<string>();
  let parents = 0;
  const visit = (each: Node) => {
    if (parents++ < MOST_PARENTS) each.children.forEach(visit);
    const name = assetOf(each);
    const path = name && contentSources.assets[name];
    if (!path || name.includes(TOOLS) || printed.has(name)) return;
    printed.add(name);
    console.log(`${name}\n${linkTo(path, 'tree')}`);
  };
  visit(node);
}

/** Prints the key of the text that a label shows, and the file that says it. */
export function showLinkToLocalization(node: Node): void {
  const key = node instanceof LabelTTF ? node.debugTextCode : undefined;
  if (!key) return;
  const path = contentSources.texts[key];
  console.log(`${key}\n${path ? `${linkTo(path, 'blob')}?key=${key}` : 'no link found'}`);
}
