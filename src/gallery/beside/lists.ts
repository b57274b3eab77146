/*
 * Shows a list of found words together with a strip of repeated pictures, as one column in the
 * middle of the stage. The level styles are installed and the 'level_game' bundle is awaited
 * before either component is created, so both find their fonts and pictures ready.
 */
import { frame } from '../../boot/resources/links.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { RepeatablePattern } from '../../framework/ui/RepeatablePattern.ts';
import { WordsListComponent } from '../../levelgames/rounds/WordsListComponent.ts';
import { installLevelGameStyles } from '../../levelgames/styles.ts';
import type { GallerySection } from '../GallerySection.ts';
import { loadBundles } from '../loadBundles.ts';

const FOUND = ['lantern', 'island', 'tree', 'lighthouse', 'moon', 'harbour', 'rope', 'anchor', 'sail'];

/** Words that were found in a level, and a row of pictures. */
export const section: GallerySection = {
  name: 'levels-lists',
  async build(stage) {
    installLevelGameStyles();
    await loadBundles(['level_game']);
    // As wide as the pattern below, so that the two parts of the column share their edges.
    const words = WordsListComponent.create({ words: FOUND, width: 500, height: 500 });
    const pattern = RepeatablePattern.create(500, frame('tournament_icon', 'fly_clover_png'));
    const column = Layout.create([pattern, words], { direction: VERTICAL, margin: 40, x: 0 });
    stage.addChild(column).setPosition(stage.width / 2, stage.height / 2);
  },
};
