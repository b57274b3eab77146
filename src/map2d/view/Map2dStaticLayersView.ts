import { logEvent } from '../../boot/logEvent.ts';
import { system } from '../../boot/native/system.ts';
import { BakedNode } from '../../engine/BakedNode.ts';
import { director } from '../../engine/Director.ts';
import type { Rect } from '../../engine/geometry.ts';
import { checkGLErrorDebug } from '../../engine/graphicsErrors.ts';
import { host } from '../../engine/host.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import type { Matrix } from '../../engine/transform.ts';
import { mirvane } from '../../mirvane.ts';
import { LAYER_BORDERS, LAYER_GROUND, LAYER_WATER, type Layer } from '../layers.ts';
import { LandView } from './land/LandView.ts';
import type { Map2dCellView } from './Map2dCellView.ts';
import { Map2dLayerView } from './Map2dLayerView.ts';
import type { Map2dView } from './Map2dView.ts';

/** Pixels along each side of the baked picture. */
const LARGEST_BAKE = 4096;
/** Below all that stands on it. */
const LAND_ZORDER = -0.5;
/** Below the baked picture. */
const OPEN_SEA_ZORDER = -2;
/** Seconds until all is drawn: whoever asks for errors earlier waits for the graphics card. */
const BAKING_TIME = 5;
/** Milliseconds in which a graphics error is put down to baking. */
const ERROR_TIME = 10_000;

/** Stands outside the tree, yet its cells are asked where they lie on screen. */
class BakedLayer extends Node {
  constructor(private readonly mapView: Map2dView) {
    super();
  }

  override worldMatrix(): Matrix {
    return this.mapView.worldMatrix();
  }
}

/** Water, shores and ground, which never change. Where the device allows it they are drawn once, into one picture. */
export class Map2dStaticLayersView extends Node {
  /** A device that failed to bake does not try again. */
  static isBakingBroken = false;

  /** By layer. */
  layersViews: readonly Map2dLayerView[] = [];
  /** The whole ground, where it is drawn as one. */
  land: LandView | undefined;
  /** Where the land is to be shown with the end of the frame. */
  private landPart: Rect | undefined;
  cacheNode: BakedNode | undefined;
  /** The cells in that picture. */
  private baked: Map2dCellView[] = [];
  /** Seen only while the player pulls the board beyond its edges. */
  private openSea: Node | undefined;

  constructor(private readonly mapView: Map2dView) {
    super();
  }

  override build(): void {
    this.setContentSize(this.mapView.getContentSize());
    this.layersViews = [LAYER_WATER, LAYER_BORDERS, LAYER_GROUND].map((layer) =>
      this.addChild(Map2dLayerView.create(this.mapView, [layer as Layer]), layer),
    );
    this.addOpenSea();
    if (!this.mapView.isOneLand) return;
    this.land = LandView.create(this.mapView);
    this.land.renderGroup = true;
    this.addChild(this.land, LAND_ZORDER);
    director.on('afterUpdate', () => this.showLand(), this);
  }

  /** One cell of water, so large that all that can be seen around the board lies in it. */
  private addOpenSea(): void {
    const water = mirvane.skins.getSlot('water');
    if (!water) return;
    const { width, height } = this;
    const sea = new Sprite(water);
    sea.setScale((4 * width) / sea.width, (4 * height) / sea.height);
    sea.setPosition(width / 2, height / 2);
    sea.visible = false;
    this.openSea = this.addChild(sea, OPEN_SEA_ZORDER);
  }

  getCell(layer: Layer, x: number, y: number): Map2dCellView | undefined {
    return this.layersViews[layer]?.getCell(layer, x, y);
  }

  setVisibleRect(rect: Rect): void {
    for (const view of this.layersViews) view.setVisibleRect(rect);
    this.landPart = rect;
    const { x, y, width, height } = rect;
    if (this.openSea)
      this.openSea.visible = x < 0 || y < 0 || x + width > this.width || y + height > this.height;
  }

  /** Land that is drawn in advance is shown part by part. */
  private showLand(): void {
    if (this.cacheNode || !this.landPart) return;
    this.land!.showPart(this.landPart);
    this.landPart = undefined;
  }

  // ---- baking

  isBakeAvailable(): boolean {
    const { config, platform } = mirvane;
    if (config.adminMode || config.editorMode || config.wysiwygMode || Map2dStaticLayersView.isBakingBroken)
      return false;
    return system.deviceOs !== 'iOS' && system.deviceOs !== 'OS X' && platform.traits.bakesGround;
  }

  cacheAsBitmap(on: boolean): void {
    if (on !== (this.cacheNode !== undefined) && this.isBakeAvailable())
      if (on) this.createCacheNode();
      else this.removeCacheNode();
    this.fillCells();
  }

  private fillCells(): void {
    for (const view of this.layersViews)
      for (const cell of view.children) this.mapView.fillCell(cell as Map2dCellView);
  }

  /** The cells that the view shows whole move into the picture; those at its edges go on drawing themselves. */
  private createCacheNode(): void {
    const content = new Node();
    const ground = content.addChild(new Node(), LAND_ZORDER);
    this.baked = [];
    for (const [index, view] of this.layersViews.entries()) {
      const layer = content.addChild(new BakedLayer(this.mapView), index);
      const cells = view.listInnerCells();
      for (const cell of [...cells].reverse()) cell.removeFromParent(false);
      for (const cell of cells) {
        cell.isBaked = true;
        layer.addChild(cell);
      }
      this.baked.push(...cells);
    }
    const { width, height } = this;
    this.cacheNode = new BakedNode(content, { x: 0, y: 0, width, height }, calcDensity(width, height));
    this.cacheNode.onDrawPart = (part) => {
      for (const cell of this.baked) {
        cell.visible = cell.reachesInto(part);
        if (cell.visible) this.mapView.fillCell(cell);
      }
      ground.removeAllChildren();
      for (const node of this.land?.makePart(part) ?? []) ground.addChild(node);
    };
    this.cacheNode.addCleaner(() => content.cleanup());
    if (this.land) this.land.visible = false;
    this.addChild(this.cacheNode, -1);
    this.watchErrors();
    logEvent(`bake_start_${getPageId()}`);
  }

  private removeCacheNode(): void {
    const node = this.cacheNode!;
    this.cacheNode = undefined;
    for (const cell of this.baked) cell.removeFromParent(false);
    for (const view of this.layersViews)
      view.takeBack(this.baked.filter(({ layerView }) => layerView === view));
    if (this.land) this.land.visible = true;
    this.landPart = this.mapView.visibleRect;
    this.fillCells();
    node.removeFromParent();
  }

  private watchErrors(): void {
    const end = host.now() + ERROR_TIME;
    const handler = this.createListener((message: string) => this.onWebGLError(message));
    mirvane.webglErrorHandler = (message) => {
      mirvane.webglErrorHandler = undefined;
      return host.now() <= end && handler(message) === true;
    };
  }

  /** The picture is drawn from the first frame on; whether that went well shows afterwards. */
  override onEnterTransitionDidFinish(): void {
    if (this.cacheNode) this.scheduleOnce(() => checkGLErrorDebug('bake'), BAKING_TIME);
  }

  /** Answers whether baking was to blame; then the ground is drawn piece by piece from now on. */
  onWebGLError(message: string): boolean {
    if (!this.cacheNode) return false;
    console.log(message);
    this.removeCacheNode();
    Map2dStaticLayersView.isBakingBroken = true;
    logEvent(`bake_error_${getPageId()}`);
    return true;
  }
}

/** Pixels for each point: one, or less on boards too large for one texture. */
export function calcDensity(width: number, height: number): number {
  const limit = (side: number) => Math.floor((100 * LARGEST_BAKE) / side) / 100;
  return Math.min(1, limit(width), limit(height));
}

function getPageId(): string {
  return mirvane.travelBook.getCurrentExpedition()?.id ?? 'main';
}
