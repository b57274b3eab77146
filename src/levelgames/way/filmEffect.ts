import {
  call,
  delay,
  fadeIn,
  fadeOut,
  moveBy,
  moveTo,
  parallel,
  removeSelf,
  scaleTo,
  sequence,
} from '../../engine/actions/index.ts';
import { Color } from '../../engine/Color.ts';
import { ColorLayer } from '../../engine/ColorLayer.ts';
import type { Point } from '../../engine/geometry.ts';
import { listenMouse, listenTouch } from '../../engine/input/dispatcher.ts';
import type { FixedWidthScene } from '../../framework/ui/windows/FixedWidthScene.ts';

/** The bars lie above everything in the scene, and persons who speak above the bars. */
export const FILM_ZORDER = 50;
const EDGE = 3;
const BLACK = new Color(0, 0, 0);

export interface FilmOptions {
  /** The height of each bar, as a part of the scene's. */
  layerSizeKoef?: number;
  /** Seconds until the bars are there, and 0.3 where none are given. */
  layerTimeout?: number;
  /** Seconds of the zoom. */
  scaleTimeout?: number;
  scale?: number;
  moveBy?: Partial<Point>;
  /** Everything is there at once. */
  silent?: boolean;
  /** What lies below can be touched. */
  noControls?: boolean;
  onClick?(): void;
  onComplete?(): void;
}

export interface FilmEndOptions {
  scaleTimeout?: number;
  layerTimeout?: number;
  /** The bars go while the scene zooms back. */
  scaleLayerSameTime?: boolean;
  /** They slide instead of fading. */
  layerSlide?: boolean;
  onComplete?(): void;
}

interface Film {
  basePosition: Point;
  upper: ColorLayer;
  lower: ColorLayer;
}

const films = new WeakMap<FixedWidthScene, Film>();

/** Two black bars narrow the screen, and the scene between them comes nearer. */
export function createFilmEffect(scene: FixedWidthScene, options: FilmOptions = {}): void {
  const { layerSizeKoef = 0.1, moveBy: shift = {}, silent, noControls, onClick, onComplete } = options;
  const [layerTimeout, seconds, scale] = [
    options.layerTimeout || 0.3,
    options.scaleTimeout || 1,
    options.scale || 1.3,
  ];
  const inner = scene.scene;
  inner.stopAllActions();
  const basePosition = inner.getPosition();
  const height = layerSizeKoef && inner.height * layerSizeKoef + EDGE;
  const [upper, lower] = [0, 1].map(() => new ColorLayer(BLACK, 255, inner.width, height)) as [
    ColorLayer,
    ColorLayer,
  ];
  const most = height + (inner.height * (scale - 1)) / 2;
  if (shift.y) shift.y = Math.min(Math.max(shift.y, -most), most);
  const target = { x: basePosition.x + (shift.x ?? 0), y: basePosition.y + (shift.y ?? 0) };
  scene.addChild(upper, FILM_ZORDER).setPosition(0, scene.height - height + 2);
  scene.addChild(lower, FILM_ZORDER).setPosition(0, -1);
  films.set(scene, { basePosition, upper, lower });
  if (!noControls) {
    listenTouch(upper, { swallow: true, onBegan: () => true, onEnded: () => onClick?.() });
    listenMouse(upper, {
      onScroll: (event) => event.stopPropagation(),
      onMove: (event) => event.stopPropagation(),
    });
  }
  if (silent) {
    inner.setScale(inner.resizeScale * scale);
    inner.setPosition(target);
    onComplete?.();
    return;
  }
  for (const layer of [upper, lower]) {
    layer.opacity = 0;
    layer.runAction(fadeIn(layerTimeout));
  }
  inner.runAction(
    sequence(
      delay(layerTimeout),
      parallel(moveTo(seconds, target.x, target.y), scaleTo(seconds, inner.resizeScale * scale)),
      call(() => onComplete?.()),
    ),
  );
}

/** The scene goes back to where it was, and the bars leave. */
export function removeFilmEffect(scene: FixedWidthScene, options: FilmEndOptions = {}): void {
  const film = films.get(scene);
  if (!film) return;
  films.delete(scene);
  const { scaleTimeout: seconds = 1, scaleLayerSameTime, layerSlide, onComplete } = options;
  const { basePosition, upper, lower } = film;
  const inner = scene.scene;
  inner.stopAllActions();
  inner.runAction(
    sequence(
      parallel(moveTo(seconds, basePosition.x, basePosition.y), scaleTo(seconds, inner.resizeScale)),
      call(() => onComplete?.()),
    ),
  );
  const layerTimeout = scaleLayerSameTime ? seconds : options.layerTimeout || 0.3;
  for (const layer of [upper, lower]) {
    const way = layer === upper ? layer.height : -layer.height;
    layer.stopAllActions();
    layer.runAction(
      sequence(
        delay(scaleLayerSameTime ? 0 : seconds),
        layerSlide ? moveBy(layerTimeout, 0, way) : fadeOut(layerTimeout),
        removeSelf(),
      ),
    );
  }
}
