/*
 * Shows a board with a single mine and lets the player go from it to the mine's field and back.
 * The family of the mine, the placements and the person of the miner are put into shared state
 * before the board appears. The same function shows the board at first and on the way back, and
 * leaving the section by a change of the hash undoes part of the setup.
 */
import { styles } from '../boot/base/styles.ts';
import { json } from '../boot/resources/links.ts';
import { installSceneBars } from '../features/hud/installSceneBars.ts';
import { GameDataSaver } from '../levels/game/GameDataSaver.ts';
import { Placements } from '../levels/placements/Placements.ts';
import { listPlacements } from '../levels/placements/table.ts';
import { MergeScene } from '../merge/game/MergeScene.ts';
import { UnitsLibrary } from '../merge/library/UnitsLibrary.ts';
import { installMine } from '../minesweeper/installMine.ts';
import { mirvane } from '../mirvane.ts';
import { baseFamilies } from '../units/families/tables/base.ts';
import type { GallerySection } from './GallerySection.ts';
import { demonstrate } from './island.ts';

const SIDE = 21;
/**
 * The land is a square of nine by nine cells, x and y from 6 to 14, with the mine in its middle at
 * 10, 10.
 */
const isLand = (x: number, y: number) => Math.abs(x - 10) < 5 && Math.abs(y - 10) < 5;
const LAND = Array.from({ length: SIDE }, (_, y) =>
  Array.from({ length: SIDE }, (_, x) => (isLand(x, y) ? '1' : '0')).join(''),
);
const content = {
  map: LAND,
  visibleBox: { width: 1, height: 1 },
  field: [{ code: 'dragonmine', stage: 0, x: 10, y: 10 }],
};

/** Only here there are mines: on the island the family alone would bring a quest. */
function defineMine(): void {
  // A second visit finds the family and changes nothing. At the first one the library is created
  // after the family is added, so that it is built with the mine among the families.
  const { families } = mirvane;
  if (families.get('dragonmine')) return;
  families.overrideFamilies({ dragonmine: baseFamilies.dragonmine });
  mirvane.unitsLibrary = UnitsLibrary.create();
}

/** A tap on the mine leads to its field, and what was found there flies out of it. */
export const section: GallerySection = {
  name: 'mine',
  build() {
    const { flags, gameModes, meta, scenes, travelBook } = mirvane;
    defineMine();
    installMine();
    installSceneBars();
    // Placements that already exist are kept; otherwise a set with the intro of scenes alone is
    // started.
    mirvane.placements ??= new Placements({ displaySceneIntro: listPlacements().displaySceneIntro! }).start();
    styles.PersonsLibrary.miner = { name: 'miner', json: json('person_miner', 'miner_json') };
    flags.noTransitionAnimation = true;
    gameModes.skipQuests = true;
    GameDataSaver.Reset();
    // Each call makes a new level and a new scene, so the board starts afresh on the return from
    // the mine.
    const showBoard = (done: () => void) =>
      scenes.replaceScene(new MergeScene({ level: demonstrate(content) }), done);
    travelBook.gotoMainScene = showBoard;
    const leave = () => {
      Reflect.deleteProperty(travelBook, 'gotoMainScene');
      Reflect.deleteProperty(mirvane, 'miniGames');
      Reflect.deleteProperty(styles.PersonsLibrary, 'miner');
      gameModes.skipQuests = false;
    };
    // build takes no stage here and so has no cleaner to use; once removes the listener after the
    // first change.
    window.addEventListener('hashchange', leave, { once: true });
    meta.displayIfFree({ focus: 'gallery', action: showBoard });
  },
};
