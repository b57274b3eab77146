import {
  call,
  delay,
  fadeIn,
  fadeOut,
  moveBy,
  progress,
  removeSelf,
  sequence,
} from '../../engine/actions/index.ts';
import { Color } from '../../engine/Color.ts';
import { ColorLayer } from '../../engine/ColorLayer.ts';
import { type Point, rectGetCenter } from '../../engine/geometry.ts';
import { listenMouse, listenTouch } from '../../engine/input/dispatcher.ts';
import { getSafeArea } from '../../framework/ui/kit/scene.ts';
import type { FixedWidthScene } from '../../framework/ui/windows/FixedWidthScene.ts';
import { mirvane } from '../../mirvane.ts';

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

/** What is seen of it now. */
interface Film {
  upper: ColorLayer;
  lower: ColorLayer;
  /** The height of a bar, as a part of the scene's. */
  bar: number;
  scale: number;
  shift: Point;
  /** How near the scene has come, from 0 to 1. */
  nearness: number;
}

const films = new WeakMap<FixedWidthScene, Film>();

/** Brings the scene as near as it is, in a window of whatever size. */
function placeScene({ scene: inner }: FixedWidthScene, { scale, shift, nearness }: Film): void {
  const { x, y } = rectGetCenter(getSafeArea());
  inner.setScale(inner.resizeScale * (1 + (scale - 1) * nearness));
  inner.setPosition(x + shift.x * nearness, y + shift.y * nearness);
}

function placeBars(scene: FixedWidthScene, { upper, lower, bar }: Film): void {
  const height = bar && scene.scene.height * bar + EDGE;
  for (const layer of [upper, lower]) layer.setContentSize(scene.width, height);
  upper.setPosition(0, scene.height - height + 2);
  lower.setPosition(0, -1);
}

const approach = (scene: FixedWidthScene, film: Film, seconds: number, nearness: number) =>
  progress(seconds, film.nearness, nearness, (value) => {
    film.nearness = value;
    placeScene(scene, film);
  });

/** Two black bars narrow the screen, and the scene between them comes nearer. */
export function createFilmEffect(scene: FixedWidthScene, options: FilmOptions = {}): void {
  const { layerSizeKoef: bar = 0.1, moveBy: shift = {}, silent, noControls, onClick, onComplete } = options;
  const [layerTimeout, seconds, scale] = [
    options.layerTimeout || 0.3,
    options.scaleTimeout || 1,
    options.scale || 1.3,
  ];
  const inner = scene.scene;
  inner.stopAllActions();
  const [upper, lower] = [new ColorLayer(BLACK), new ColorLayer(BLACK)];
  const film = { upper, lower, bar, scale, shift: { x: shift.x ?? 0, y: 0 }, nearness: silent ? 1 : 0 };
  for (const layer of [upper, lower]) scene.addChild(layer, FILM_ZORDER);
  placeBars(scene, film);
  const most = upper.height + (inner.height * (scale - 1)) / 2;
  if (shift.y) shift.y = Math.min(Math.max(shift.y, -most), most);
  film.shift.y = shift.y ?? 0;
  films.set(scene, film);
  const follow = () => {
    if (films.has(scene)) placeBars(scene, film);
    placeScene(scene, film);
  };
  mirvane.eventBus.on('changeSceneSize', follow, upper);
  if (!noControls) {
    listenTouch(upper, { swallow: true, onBegan: () => true, onEnded: () => onClick?.() });
    listenMouse(upper, {
      onScroll: (event) => event.stopPropagation(),
      onMove: (event) => event.stopPropagation(),
    });
  }
  if (silent) {
    placeScene(scene, film);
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
      approach(scene, film, seconds, 1),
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
  const { upper, lower } = film;
  const inner = scene.scene;
  inner.stopAllActions();
  inner.runAction(
    sequence(
      approach(scene, film, seconds, 0),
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
