import { bundles } from '../../boot/resources/bundles.ts';
import { fileOf } from '../../boot/resources/resolve.ts';
import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { FOG_NOTREADY } from '../FogTile.ts';
import { LAYER_BORDERS, LAYER_GROUND, LAYER_WATER, type Layer } from '../layers.ts';
import type { Map2d } from '../Map2d.ts';

/** An ornament as the level has it: moved from the middle of its cell, turned and scaled. */
export interface DecoratorRecord {
  /** Its picture, or "bundle#picture". */
  code: string;
  x: number;
  y: number;
  dx?: number;
  dy?: number;
  rotation?: number;
  scale?: number;
  scaleX?: number;
  scaleY?: number;
}

const SMILE_TIMEOUT = parseInterval('3 seconds');

/** By code. */
const smilesCache = new Map<string, boolean>();

export function processDecoratorUrl(code: string): { bundle: string; id: string } {
  const at = code.indexOf('#');
  if (at >= 0) return { bundle: code.slice(0, at), id: code.slice(at + 1) };
  return { bundle: `decorator_${code}`, id: `decorator_${code}` };
}

/** An ornament of the board, still or moving. The rules of the game never ask for it. */
export class Map2dDecorator {
  readonly frame: string | undefined;
  readonly json: string | undefined;
  readonly effect: string | undefined;
  private readonly smiled = new PastMoment();

  constructor(readonly record: Readonly<DecoratorRecord>) {
    const { bundle, id } = processDecoratorUrl(record.code);
    const entry = bundles[bundle];
    this.frame = entry?.frames[id];
    this.json = entry?.jsons[id];
    const effect = entry?.urls[`${id}_effect`];
    this.effect = effect && fileOf(effect);
  }

  // What its view takes over.
  isOnScreen(): boolean {
    return false;
  }
  onSmile(): void {}

  hasImage(): boolean {
    return this.frame !== undefined || this.json !== undefined;
  }

  /** Land comes before shores, and these before the open sea. */
  getLayerId(map: Map2d): Layer {
    const { x, y } = this.record;
    if (map.getValue(LAYER_GROUND, x, y) !== undefined) return LAYER_GROUND;
    return map.getValue(LAYER_BORDERS, x, y) === undefined ? LAYER_WATER : LAYER_BORDERS;
  }

  hasSmile(): boolean {
    const { json } = this;
    if (!json) return false;
    const { code } = this.record;
    let answer = smilesCache.get(code);
    if (answer === undefined) {
      answer = Spine.hasAnimation('smile', json);
      smilesCache.set(code, answer);
    }
    return answer;
  }

  canSmile(map: Map2d): boolean {
    if (!this.hasSmile() || this.smiled.getLeft(SMILE_TIMEOUT) > 0 || !this.isOnScreen()) return false;
    const block = map.getFog(this.record.x, this.record.y)?.fogBlock;
    return !block || block.state > FOG_NOTREADY;
  }

  smile(): void {
    this.smiled.time = host.now();
    this.onSmile();
  }
}
