import type { Node } from '../Node.ts';
import { WeakSetOfNodes } from '../render/WeakSetOfNodes.ts';

/** A node whose look depends on a typeface. */
export interface TypefaceUser extends Node {
  onTypefaceLoaded(): void;
}

const loaded = new Set<string>();
const fontLists = new Map<string, string>();
const listeners: (() => void)[] = [];
const waiting = new Map<string, WeakSetOfNodes>();

/** Such a typeface brings the letters of one language only: characters that several share look different in each. */
const languageFamily = (language: string) => `letters_${language}`;
const isOfLanguage = (family: string) => family.startsWith(languageFamily(''));

/** The typeface files that the browser has. Until one is there, another font is measured and drawn in its place. */
export const typefaces = {
  /** That of the texts, by its code. */
  language: 'en',

  isLoaded: (family: string): boolean => loaded.has(family),

  setLanguage(language: string): void {
    if (language === typefaces.language) return;
    typefaces.language = language;
    changed();
  },

  /** The family, and after it those that bring the letters that it lacks. */
  withOthers(family: string): string {
    const known = fontLists.get(family);
    if (known) return known;
    const ofLanguage = languageFamily(typefaces.language);
    const others = [...loaded].filter(
      (other) => other !== family && (other === ofLanguage || !isOfLanguage(other)),
    );
    const list = [...[family, ...others].map((name) => `'${name}'`), 'sans-serif'].join(', ');
    fontLists.set(family, list);
    return list;
  },

  whenChanged(listener: () => void): void {
    listeners.push(listener);
  },

  add(family: string): void {
    loaded.add(family);
    changed();
    const nodes = waiting.get(family)?.list() ?? [];
    waiting.delete(family);
    for (const node of nodes) (node as TypefaceUser).onTypefaceLoaded();
  },

  /** Tells the node once the typeface is there. */
  await(family: string, node: TypefaceUser): void {
    let nodes = waiting.get(family);
    if (!nodes) {
      nodes = new WeakSetOfNodes();
      waiting.set(family, nodes);
    }
    nodes.add(node);
  },
};

function changed(): void {
  fontLists.clear();
  for (const listener of listeners) listener();
}
