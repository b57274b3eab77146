/**
 * Code names a picture, sound or piece of data by bundle and id. The link is resolved when it is used, to the copy
 * in a bundle that is loaded then, so tables of links can be written before anything is known of the bundles.
 */
export type LinkKind = 'frame' | 'json' | 'url';

export interface Link {
  bundle: string;
  kind: string;
  id: string;
}

function link(bundle: string, kind: LinkKind, id: string): string {
  return `@${bundle}#${kind}#${id}`;
}

/** A picture of an atlas: `frame('buttons', 'button_png')`. */
export const frame = (bundle: string, id: string) => link(bundle, 'frame', id);

/** A skeleton or other data of the packed JSON. */
export const json = (bundle: string, id: string) => link(bundle, 'json', id);

/** A file of its own: a sound, a font or a separate picture. */
export const url = (bundle: string, id: string) => link(bundle, 'url', id);

export function isLink(value: unknown): boolean {
  return typeof value === 'string' && value.startsWith('@');
}

export function parseLink(text: string): Link {
  const first = text.indexOf('#');
  const last = text.lastIndexOf('#');
  return { bundle: text.slice(1, first), kind: text.slice(first + 1, last), id: text.slice(last + 1) };
}
