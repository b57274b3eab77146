import { styles } from '../boot/base/styles.ts';
import { json } from '../boot/resources/links.ts';
import { installSceneBars } from '../features/hud/installSceneBars.ts';
import { GameDataSaver } from '../levels/game/GameDataSaver.ts';
import { Placements } from '../levels/placements/Placements.ts';
import { MergeScene } from '../merge/game/MergeScene.ts';
import { installMine } from '../minesweeper/installMine.ts';
import { mirvane } from '../mirvane.ts';
import { SpecialUnitFamily } from '../units/families/mainBuilders.ts';
import { ShapeSquare } from '../units/families/shapes.ts';
import type { GallerySection } from './GallerySection.ts';
import { demonstrate } from './island.ts';

const LAND = Array.from({ length: 11 }, (_, y) => (y % 10 ? `0${'1'.repeat(9)}0` : '0'.repeat(11)));
const content = {
  map: LAND,
  visibleBox: { width: 1, height: 1 },
  field: [{ code: 'dragonmine', stage: 0, x: 5, y: 5 }],
};

/** Only here there are mines: on the island the family alone would bring a quest. */
function defineMine(): void {
  const { families } = mirvane;
  if (families.get('dragonmine')) return;
  families.define({
    dragonmine: SpecialUnitFamily({
      ...{ pointOfInterest: true, minigame: 'minesweeper', unmergeable: true, multicell: ShapeSquare },
      ...{ important: true, movable: false },
    }),
  });
  families.afterInitialize();
}

/** A tap on the mine leads to its field, and what was found there flies out of it. */
export const section: GallerySection = {
  name: 'mine',
  build() {
    const { flags, gameModes, meta, scenes, travelBook } = mirvane;
    defineMine();
    installMine();
    installSceneBars();
    mirvane.placements ??= new Placements({});
    styles.PersonsLibrary.miner = { name: 'miner', json: json('person_miner', 'miner_json') };
    flags.noTransitionAnimation = true;
    gameModes.skipQuests = true;
    GameDataSaver.Reset();
    const showBoard = (done: () => void) =>
      scenes.replaceScene(new MergeScene({ level: demonstrate(content) }), done);
    travelBook.gotoMainScene = showBoard;
    const leave = () => {
      Reflect.deleteProperty(travelBook, 'gotoMainScene');
      Reflect.deleteProperty(mirvane, 'miniGames');
      Reflect.deleteProperty(styles.PersonsLibrary, 'miner');
      gameModes.skipQuests = false;
    };
    window.addEventListener('hashchange', leave, { once: true });
    meta.display({ focus: 'gallery', action: showBoard });
  },
};
