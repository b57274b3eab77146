/*
 * Shows one picture for each effect, with a button below that turns the effect on and off. The
 * table of effects gives both the label and the function to call, so a new entry brings its own
 * cell. The pictures come from one bundle, which must be loaded before the sprites are made.
 */
import { frame } from '../boot/resources/links.ts';
import { Sprite } from '../engine/Sprite.ts';
import { Button } from '../framework/ui/Button.ts';
import { GridLayout } from '../framework/ui/GridLayout.ts';
import { VERTICAL } from '../framework/ui/kit/constants.ts';
import { Layout } from '../framework/ui/Layout.ts';
import { toggleBlur, toggleFlickering } from '../framework/ui/pictureEffects.ts';
import type { GallerySection } from './GallerySection.ts';
import { loadBundles } from './loadBundles.ts';

const SLOW = { seconds: 1.5 };
/**
 * Each function must work as a switch, since the button calls the same one every time. Grey reads
 * the sprite's present state and reverses it; the others leave that to the toggle they call.
 */
const effects: Record<string, (sprite: Sprite) => void> = {
  Grey: (sprite) => sprite.setGray(!sprite.gray),
  Flicker: (sprite) => toggleFlickering(sprite),
  Blur: (sprite) => toggleBlur(sprite, { animate: SLOW }),
  Curtain: (sprite) => toggleBlur(sprite, { animate: { ...SLOW, type: 'curtain' } }),
  'Curtain upwards': (sprite) =>
    toggleBlur(sprite, { animate: { ...SLOW, type: 'curtain', reverseCurtain: true } }),
};

/** What can be done to a picture. Each button begins its effect, and ends it. */
export const section: GallerySection = {
  name: 'picture-effects',
  async build(stage) {
    await loadBundles(['tile_shop']);
    // Every effect has a sprite of its own, so several can run at once without mixing.
    const cells = Object.entries(effects).map(([text, toggle]) => {
      const sprite = new Sprite(frame('tile_shop', 'prem_tile_icon'));
      const button = Button.create({ text, width: 320, height: 84, onClicked: () => toggle(sprite) });
      return Layout.create([sprite, button], { direction: VERTICAL, margin: 20, x: 0 });
    });
    // Five effects make rows of 3 and 2 on a wide stage, otherwise of 2, 2 and 1.
    const columns = stage.width > 1300 ? 3 : 2;
    const grid = GridLayout.create(cells, { columns, margin: { x: 50, y: 50 } });
    // addChild answers the child, so it is the grid that is moved to the middle, not the stage.
    stage.addChild(grid).setPosition(stage.width / 2, stage.height / 2);
  },
};
