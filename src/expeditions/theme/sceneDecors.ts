/*
 * Adds the Christmas decorations of the scenes to the shared style tables. Importing it only
 * declares the type of the table; the entries come into being when installSceneDecors is called.
 */
import { overrideStyles } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { bottom, centerX, left, place, right, top } from '../../framework/ui/kit/places.ts';
import type { SceneDecors } from '../SkinSlots.ts';

declare module '../../boot/base/styles.ts' {
  interface Styles {
    /** Decorations of the scenes by name; skins answer with them. */
    SceneDecors: Record<string, SceneDecors>;
  }
}

/**
 * The toolbar takes one image twice: the right piece is mirrored by an x scale of -1, and its
 * offset of 29 mirrors the -29 of the left.
 */
const sceneDecors = (): Record<string, SceneDecors> => ({
  xmas_menubar: { image: frame('menubar', 'xmas_menubar'), ...place(centerX(), bottom(-36)) },
  xmas_menubar_level: { image: frame('menubar', 'xmas_menubar_level'), ...place(left(79), top(45)) },
  xmas_control_buttons: {
    image: frame('controlbuttons', 'xmas_control_buttons'),
    ...place(centerX(), top(11)),
  },
  xmas_sidebar: { image: frame('sidebar', 'xmas_sidebar'), ...place(centerX(-3), bottom(-8)) },
  xmas_toolbar: [
    { image: frame('toolbar', 'xmas_toolbar'), ...place(left(-29), top(33)) },
    { image: frame('toolbar', 'xmas_toolbar'), ...place(right(29), top(33)), scale: { x: -1, y: 1 } },
  ],
});

export function installSceneDecors(): void {
  // The table may still be missing, so an empty one serves as the base.
  styles.SceneDecors = overrideStyles(styles.SceneDecors ?? {}, sceneDecors());
}
