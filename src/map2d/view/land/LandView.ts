import { spriteFrames } from '../../../engine/frames.ts';
import type { Rect } from '../../../engine/geometry.ts';
import type { MeshNode } from '../../../engine/MeshNode.ts';
import { Node } from '../../../engine/Node.ts';
import { finish } from '../../../engine/util/pieces.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Map2d } from '../../Map2d.ts';
import { TERRAIN_EMPTY } from '../../terrains.ts';
import { LAND_FRAMES } from '../frameNames.ts';
import type { Map2dView } from '../Map2dView.ts';
import { getTerrainPicture } from '../terrainFrames.ts';
import { addGround, addLight, addShallows, addWater } from './areas.ts';
import type { Edge } from './Edge.ts';
import {
  addFacing,
  addFringe,
  addRim,
  addShade,
  addSides,
  addSurf,
  BANK,
  type Breaker,
  EDGE_LAYERS,
  SHORE,
} from './edges.ts';
import { Field } from './Field.ts';
import { MeshPile } from './MeshPile.ts';
import type { Relief } from './Relief.ts';
import type { Site } from './Site.ts';
import { type GroundShape, shapeLand } from './shapes.ts';

/** Points along each side of what is shown or hidden at once. */
const SIDE = 512;
const COLUMNS = 64;
/** What begins in a field may end so far outside of it. */
const REACH = 112;

/** What lies in a field, over all that came before it. */
type Lay = (pile: MeshPile, field: Field) => void;

/**
 * The ground of a whole board as one land. Its shores, the borders between its grounds and the edges of what is raised
 * pass smoothly between the middles of the cells.
 */
export class LandView extends Node {
  /** Where foam comes and goes. */
  breakers: readonly Breaker[] = [];
  private site!: Site;
  private readonly lays: Lay[] = [];
  /** One for what each of them lays. */
  private readonly layers: Node[] = [];
  /** What lies in those fields that have been near the screen. */
  private readonly fields = new Map<number, readonly MeshNode[]>();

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
    const shapes = this.mapView.landShapes ?? finish(shapeLand(this.mapView.map2d));
    const { site, land, raised, shores, banks } = shapes;
    this.site = site;
    this.breakers = shapes.breakers;

    const water = mirvane.skins.getSlot('water');
    const waterFrame = water && spriteFrames.get(water);
    if (waterFrame) this.lay((pile, field) => addWater(pile, field, site, land, waterFrame));
    this.lay((pile, field) => addShallows(pile, field, site, land, shapes.nearness));
    this.lay((pile, field) => {
      for (const edge of shores) addSurf(pile, field, site, land, edge, SHORE);
      for (const edge of banks) addSurf(pile, field, site, land, edge, BANK);
    });
    for (const layer of EDGE_LAYERS)
      this.layAlong(shores, (pile, field, edge) => addSides(pile, field, site, edge, SHORE, layer));
    this.layAlong(shores, (pile, field, edge) => addFacing(pile, field, site, edge, SHORE));
    for (const ground of shapes.grounds) this.layGround(site, land, ground);
    for (const layer of EDGE_LAYERS)
      this.layAlong(shores, (pile, field, edge) => addRim(pile, field, site, edge, layer));

    this.layAlong(banks, (pile, field, edge) => addShade(pile, field, site, land, edge));
    for (const layer of EDGE_LAYERS)
      this.layAlong(banks, (pile, field, edge) => addSides(pile, field, site, edge, BANK, layer));
    this.layAlong(banks, (pile, field, edge) => addFacing(pile, field, site, edge, BANK));
    for (const layer of EDGE_LAYERS)
      this.layAlong(banks, (pile, field, edge) => addRim(pile, field, site, edge, layer));
    this.lay((pile, field) => addLight(pile, field, site, raised));
  }

  private lay(lay: Lay): void {
    this.lays.push(lay);
  }

  private layAlong(edges: readonly Edge[], add: (pile: MeshPile, field: Field, edge: Edge) => void): void {
    if (edges.length > 0)
      this.lay((pile, field) => {
        for (const edge of edges) add(pile, field, edge);
      });
  }

  private layGround(site: Site, land: Relief, { code, relief, edges }: GroundShape): void {
    this.lay((pile, field) => addGround(pile, field, site, code, relief));
    this.layAlong(edges, (pile, field, edge) => addFringe(pile, field, site, land, edge, code));
  }

  /** All that may lie in a part of the board, in as few pieces as there can be. */
  makePart({ x, y, width, height }: Rect): readonly MeshNode[] {
    const box = { x: x - REACH, y: y - REACH, width: width + 2 * REACH, height: height + 2 * REACH };
    const field = new Field(this.site, box);
    const pile = new MeshPile();
    for (const lay of this.lays) {
      pile.beginLayer();
      lay(pile, field);
    }
    return pile.makeNodes();
  }

  /** Shows what may lie in a part of the board, and hides the rest. */
  showPart({ x, y, width, height }: Rect): void {
    const seen = new Set<number>();
    const [left, right, bottom, top] = [x - REACH, x + width + REACH, y - REACH, y + height + REACH].map(
      (side) => Math.floor(side / SIDE),
    );
    for (let row = bottom!; row <= top!; row++)
      for (let column = left!; column <= right!; column++) {
        const key = row * COLUMNS + column;
        seen.add(key);
        if (!this.fields.has(key)) this.fields.set(key, this.makeField(column, row));
      }
    for (const [key, nodes] of this.fields) for (const node of nodes) node.visible = seen.has(key);
  }

  private makeField(column: number, row: number): readonly MeshNode[] {
    const field = new Field(this.site, { x: column * SIDE, y: row * SIDE, width: SIDE, height: SIDE });
    return this.lays.flatMap((lay, index) => {
      const pile = new MeshPile();
      lay(pile, field);
      this.layers[index] ??= this.addChild(new Node());
      return pile.makeNodes().map((node) => this.layers[index]!.addChild(node));
    });
  }
}
