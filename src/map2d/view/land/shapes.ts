import type { Pieces } from '../../../engine/util/pieces.ts';
import type { Map2d } from '../../Map2d.ts';
import { traceLand } from './areas.ts';
import { Cells } from './cells.ts';
import type { Edge } from './Edge.ts';
import { BANK, type Breaker, listBreakers, SHORE } from './edges.ts';
import { Relief } from './Relief.ts';
import { Site } from './Site.ts';

/** Land reaches a little over its cells, so that whatever stands there has room. */
const SHORE_LEVEL = 0.45;
/** So often each cell takes over a part of its neighbours until the sea is deep far from the land. */
const BLURS = 4;

/** A kind of ground as far as there is land. */
export interface GroundShape {
  code: string;
  relief: Relief;
  /** Where it ends. The lowest kind does so where others begin. */
  edges: readonly Edge[];
}

/** How the land of a board runs, along which its pictures are laid. */
export interface LandShapes {
  site: Site;
  land: Relief;
  raised: Relief;
  shores: readonly Edge[];
  banks: readonly Edge[];
  /** From the lowest kind. */
  grounds: readonly GroundShape[];
  /** Where foam comes and goes. */
  breakers: readonly Breaker[];
  /** How much land there is around each cell. */
  nearness: Cells;
}

/** Takes a while on large boards, so whoever has time ahead makes them piece by piece. */
export function* shapeLand(map: Map2d): Pieces<LandShapes> {
  const site = new Site(map);
  const { width, height } = site;
  yield;
  for (const ground of site.grounds.slice(1)) {
    ground.relief = site.makeRelief(ground.code);
    yield;
  }
  const land = Relief.of(width, height, site.isLand, SHORE_LEVEL);
  yield;
  const shores = traceLand(site, land);
  yield;
  const raised = Relief.of(width, height, site.isRaised);
  const banks = traceLand(site, raised);
  yield;
  const breakers = [
    ...shores.flatMap((edge) => listBreakers(site, land, edge, SHORE)),
    ...banks.flatMap((edge) => listBreakers(site, land, edge, BANK)),
  ];
  yield;
  const grounds: GroundShape[] = [];
  for (const { code, relief } of site.grounds) {
    const own = relief?.within(land);
    grounds.push({ code, relief: own ?? land, edges: own ? traceLand(site, own) : [] });
    yield;
  }
  const nearness = new Cells(width, height, site.isLand);
  for (let round = 0; round < BLURS; round++) nearness.blur();
  return { site, land, raised, shores, banks, grounds, breakers, nearness };
}
