/*
 * Puts a community widget and a like button beside the canvas, either those of OK or those of
 * Facebook. createLikeButtons chooses the network, builds plain placeholder elements, hands them
 * to fillSide and only then lets the network's kit turn them into widgets. The kits work on
 * elements that already stand in the page, so this order must be kept.
 */
import { isLocalhost } from '../../boot/address.ts';
import { KIT_URLS, page } from '../../boot/platform/kits.ts';
import { loadSdk } from '../../engine/util/page.ts';
import { mirvane } from '../../mirvane.ts';
import { fillSide } from './fillSide.ts';

const WIDTH = 260;

function createElement(name: string, attributes: Record<string, string>, ...children: Node[]): HTMLElement {
  const element = document.createElement(name);
  for (const [attribute, value] of Object.entries(attributes)) element.setAttribute(attribute, value);
  element.append(...children);
  return element;
}

/** The kit turns these elements into its own. */
function prepareCode(width: number): HTMLElement | undefined {
  const { facebook, helpURL, title } = mirvane.config;
  // Without Facebook's settings there is no block, and createLikeButtons stops before it touches
  // the page.
  if (!facebook) return undefined;
  const community = helpURL.default ?? '';
  const link = createElement('a', { href: community });
  link.textContent = `${title} Community`;
  const group = {
    class: 'fb-page',
    'data-href': community,
    'data-width': String(width),
    'data-small-header': 'false',
    'data-adapt-container-width': 'true',
    'data-hide-cover': 'false',
    'data-show-facepile': 'true',
  };
  const like = {
    class: 'fb-like',
    'data-href': facebook.url,
    'data-layout': 'standard',
    'data-action': 'like',
    'data-show-faces': 'true',
  };
  // An ordinary link to the community within the widget's element, there to be seen as long as the
  // kit has not replaced it.
  const fallback = createElement('blockquote', { cite: community }, link);
  return createElement(
    'div',
    { id: 'social' },
    createElement('div', group, fallback),
    createElement('br', {}),
    createElement('div', like),
  );
}

function prepareCodeOK(): HTMLElement {
  // processCodeOK passes the same two ids to the kit, so they must change together.
  const places = ['groupWidget', 'likeWidget'].map((id) => createElement('div', { id }));
  return createElement('div', { id: 'social' }, ...places);
}

function processCodeOK(width: number): void {
  const { helpURL, web_ok: game } = mirvane.config;
  // The group is whatever follows 'group/': an address ending in 'group/123' gives '123', one
  // without that part gives an empty text. The assertion holds because createLikeButtons comes
  // here only with this address present.
  const group = helpURL.web_ok!.split('group/')[1] ?? '';
  const fail = () => console.log("Can't load ok sdk for widget!");
  const show = () => {
    // A script may have loaded without leaving its kit on the page, which counts as a failure too.
    const kit = page.OK?.CONNECT;
    if (!kit) return fail();
    kit.insertGroupWidget('groupWidget', group, JSON.stringify({ width, height: 335 }));
    const look = { width, height: 100, st: 'oval', sz: 30, ck: 1 };
    kit.insertShareWidget('likeWidget', game!.url, JSON.stringify(look));
  };
  loadSdk(KIT_URLS.okConnect, { onSuccess: show, onFailure: fail });
}

/** The community and its buttons, on the right of the canvas. */
export const FBLike = {
  isAppropriate: () => mirvane.platform.traits.likeButtons !== 'none',

  createLikeButtons(): void {
    const side = document.getElementById('RightBg');
    // An element with the id 'social' shows that the block is already there, so a repeated call
    // adds nothing.
    if (!FBLike.isAppropriate() || !side || document.getElementById('social')) return;
    const { helpURL, web_ok } = mirvane.config;
    // On localhost the widgets of OK are chosen whatever the platform says, provided that both
    // addresses are configured.
    const isOK =
      (isLocalhost() || mirvane.platform.traits.likeButtons === 'ok') && web_ok?.url && helpURL.web_ok;
    const block = isOK ? prepareCodeOK() : prepareCode(WIDTH);
    if (!block) return;
    fillSide(side, block, WIDTH);
    if (isOK) processCodeOK(WIDTH);
    else page.FB?.XFBML?.parse(side);
  },
};
