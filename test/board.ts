import { Game } from '../src/levels/Game.ts';
import type { FogTile } from '../src/map2d/FogTile.ts';
import { LAYER_FOG, LAYER_UNITS } from '../src/map2d/layers.ts';
import { Map2d, type Map2dOptions } from '../src/map2d/Map2d.ts';
import type { UnitRecord } from '../src/map2d/UnitRecord.ts';
import { ParseKey } from '../src/map2d/unitKeys.ts';
import { ComponentsFactory } from '../src/merge/components/ComponentsFactory.ts';
import type { Mirvane } from '../src/mirvane.ts';
import { Families } from '../src/units/families/Families.ts';
import type { UnitReference } from '../src/units/families/StageRecord.ts';
import { useServices } from './services.ts';
import { makeTestGame } from './TestGame.ts';

/** What a letter of a test board stands for: a tile, fog, or a unit on low ground. */
export type Legend = Record<string, string | UnitRecord>;

export interface TestBoardOptions extends Map2dOptions {
  legend?: Legend;
  services?: Partial<Mirvane>;
}

let families: Families | undefined;

/**
 * A running game on a board written as text. Digits are tiles, "." is low ground and "#" low ground under fog; other
 * letters stand for the units that the legend names, as "wood_2" or as a record. The whole board is visible.
 */
export function makeBoard(
  rows: readonly string[],
  { legend = {}, services, ...options }: TestBoardOptions = {},
) {
  if (!families) {
    families = new Families();
    families.initialize();
  }
  useServices('ravave', {
    families,
    componentsFactory: ComponentsFactory,
    user: { id: 'player' } as Mirvane['user'],
    ...services,
  });
  const tiles = rows.map((row) => row.replace(/\D/g, '1'));
  const map = new Map2d(tiles, { visibleBox: { width: 1, height: 1 }, ...options });
  const game = makeTestGame(map);
  Game.currentGame = game;
  for (const [y, row] of rows.entries())
    for (const [x, letter] of [...row].entries()) {
      const named = legend[letter];
      if (named) game.put(typeof named === 'string' ? (ParseKey(named) as UnitReference) : named, x, y);
      if (letter === '#') map.add(LAYER_FOG, x, y, { x, y } as FogTile);
    }
  game.initialized = true;
  for (const unit of map.layers[LAYER_UNITS].flat()) unit?.save();
  return { game, map };
}
