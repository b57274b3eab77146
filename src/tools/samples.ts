/*
 * Puts samples into the middle of the running scene: text drawn in two ways at many sizes, or
 * whatever a link leads to. For a link, the extension of the resolved resource decides between a
 * picture, which is shown at once, and a skeleton, which waits for its bundles. Every call adds
 * another node, and nothing here takes the earlier ones away.
 */
import type { FontStyle } from '../boot/base/fonts.ts';
import { isLink, parseLink } from '../boot/resources/links.ts';
import { processVirtualImage, processVirtualJson } from '../boot/resources/resolve.ts';
import { director } from '../engine/Director.ts';
import type { Node } from '../engine/Node.ts';
import { HORIZONTAL, VERTICAL } from '../framework/ui/kit/constants.ts';
import { createScale9Sprite } from '../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../framework/ui/kit/texts.ts';
import { Layout } from '../framework/ui/Layout.ts';
import { ImageFont } from '../framework/ui/text/ImageFont.ts';
import { Spine } from '../framework/ui/views/Spine.ts';
import { mirvane } from '../mirvane.ts';

const TEXT = '1235';
const MARGIN = 5;
/**
 * From 15 up to 85 in steps of 5: the last index, 14, gives 15 + 70.
 */
const SIZES = Array.from({ length: 15 }, (_, index) => 15 + 5 * index);

function showInMiddle<T extends Node>(node: T): T {
  // A scene must already be running; without one, reading its width throws.
  const scene = director.runningScene!;
  node.setPosition(scene.width / 2, scene.height / 2);
  return scene.addChild(node);
}

/** Labels beside the same text in pictures of letters, in all sizes. */
export function checkFonts({ name = 'default', ...look }: Partial<FontStyle> = {}): Node {
  const rows = SIZES.map((size) => {
    // The size comes last, so the size of the row wins over one passed in by the caller.
    const font = { ...look, name, size };
    const texts = [generateOnlyText(TEXT, font), ImageFont.create(TEXT, font)];
    return Layout.create(texts, { direction: HORIZONTAL, margin: MARGIN });
  });
  return showInMiddle(Layout.create(rows, { direction: VERTICAL, margin: MARGIN }));
}

/** Shows a picture or a skeleton by its link. */
export function previewRes(link: string): void {
  const isJson = isLink(link) && parseLink(link).kind === 'json';
  const resource = (isJson ? processVirtualJson(link) : processVirtualImage(link)) ?? '';
  // Only the part after the last dot counts; a resource with an extension other than the three
  // below shows nothing.
  const extension = resource.split('.').at(-1);
  if (extension === 'json')
    mirvane.bundleLoader.loadBundles(Spine.listBundles(link), { onSuccess: () => previewSkeleton(link) });
  else if (extension === 'png' || extension === 'jpg') showInMiddle(createScale9Sprite(link));
}

function previewSkeleton(link: string): void {
  const spine = showInMiddle(new Spine(link));
  const animations = spine.listAnimations();
  // The first listed skin is taken, and "default" stands in when the skeleton lists none.
  spine.setSkin(Spine.getSkins(link)[0] ?? 'default');
  spine.setAnimation(0, animations[0]!, true);
  spine.debugBorder?.();
  console.log(animations.join('\n'));
}
