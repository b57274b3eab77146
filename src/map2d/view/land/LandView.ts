import { spriteFrames } from '../../../engine/frames.ts';
import { type Rect, rectOverlaps } from '../../../engine/geometry.ts';
import type { MeshNode } from '../../../engine/MeshNode.ts';
import { Node } from '../../../engine/Node.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Map2d } from '../../Map2d.ts';
import { TERRAIN_EMPTY } from '../../terrains.ts';
import { LAND_FRAMES } from '../frameNames.ts';
import type { Map2dView } from '../Map2dView.ts';
import { getTerrainPicture } from '../terrainFrames.ts';
import { addGround, addLight, addShallows, addWater, traceLand } from './areas.ts';
import type { Edge } from './Edge.ts';
import { addFacing, addRim, addShade, addSides, addSurf, BANK, type Breaker, SHORE } from './edges.ts';
import { MeshPile } from './MeshPile.ts';
import { Relief } from './Relief.ts';
import { Site } from './Site.ts';

/** Land reaches a little over its cells, so that whatever stands there has room. */
const SHORE_LEVEL = 0.45;

/**
 * The ground of a whole board as one land. Its shores, the borders between its grounds and the edges of what is raised
 * pass smoothly between the middles of the cells.
 */
export class LandView extends Node {
  /** Where foam comes and goes. */
  readonly breakers: Breaker[] = [];
  private readonly boxes = new Map<MeshNode, Rect>();

  constructor(private readonly mapView: Map2dView) {
    super();
  }

  /** Whether all grounds of the board have the pictures of which land is made. */
  static canShow(map: Map2d): boolean {
    const codes = new Set(map.terrains.flat());
    codes.delete(TERRAIN_EMPTY);
    return [...codes].every((code) => LAND_FRAMES.every((name) => getTerrainPicture(map, code, name)));
  }

  override build(): void {
    const site = new Site(this.mapView);
    const { width, height } = site;
    const land = new Relief(width, height, site.isLand, { level: SHORE_LEVEL });
    const shores = traceLand(site, land);
    const raised = new Relief(width, height, site.isRaised);
    const banks = traceLand(site, raised);

    const water = mirvane.skins.getSlot('water');
    const waterFrame = water && spriteFrames.get(water);
    if (waterFrame) this.lay((pile) => addWater(pile, site, land, waterFrame));
    this.lay((pile) => addShallows(pile, site, land));
    this.lay((pile) => {
      for (const edge of shores) this.breakers.push(...addSurf(pile, site, land, edge, SHORE));
      for (const edge of banks) this.breakers.push(...addSurf(pile, site, land, edge, BANK));
    });
    this.layAlong(shores, (pile, edge) => addSides(pile, site, edge, SHORE));
    this.layAlong(shores, (pile, edge) => addFacing(pile, site, edge, SHORE));
    for (const ground of site.grounds) this.lay((pile) => addGround(pile, site, land, ground));
    this.layAlong(shores, (pile, edge) => addRim(pile, site, edge));

    this.layAlong(banks, (pile, edge) => addShade(pile, site, land, edge));
    this.layAlong(banks, (pile, edge) => addSides(pile, site, edge, BANK));
    this.layAlong(banks, (pile, edge) => addFacing(pile, site, edge, BANK));
    this.layAlong(banks, (pile, edge) => addRim(pile, site, edge));
    this.lay((pile) => addLight(pile, site, raised));
  }

  private layAlong(edges: readonly Edge[], add: (pile: MeshPile, edge: Edge) => void): void {
    this.lay((pile) => {
      for (const edge of edges) add(pile, edge);
    });
  }

  /** Over all that lies there already. */
  private lay(fill: (pile: MeshPile) => void): void {
    const pile = new MeshPile();
    fill(pile);
    for (const node of pile.makeNodes()) this.boxes.set(this.addChild(node), node.measure());
  }

  /** Shows what may lie in a part of the board. */
  showPart(part: Rect): void {
    for (const [node, box] of this.boxes) node.visible = rectOverlaps(box, part);
  }

  showAll(): void {
    for (const node of this.boxes.keys()) node.visible = true;
  }
}
