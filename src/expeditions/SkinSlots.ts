import type { FontStyle } from '../boot/base/fonts.ts';
import type { Styles } from '../boot/base/styles.ts';
import type { Picture } from '../engine/FramedNode.ts';
import type { Point } from '../engine/geometry.ts';
import type { Coordinate, PositionSpec } from '../engine/position.ts';
import type { BackgroundStyles } from '../framework/ui/windows/FixedWidthScene.ts';
import type { Window } from '../framework/ui/windows/Window.ts';
import type { TerrainSkin } from '../map2d/view/terrainFrames.ts';
import type { PixelViewStyles } from '../merge/pixels/styles.ts';

/** A picture or a looped animation that decorates a view. */
export interface SceneDecor {
  image?: string;
  json?: string;
  animation?: string;
  x?: Coordinate;
  y?: Coordinate;
  zOrder?: number;
  /** A negative x mirrors. */
  scale?: number | Point;
}

export type SceneDecors = SceneDecor | SceneDecor[];

/** What a board's fog looks like. */
export interface FogSkin {
  /** Has the clouds, their borders and the wind that takes them away, by their usual names. */
  bundle?: string;
  /** No light shines in at its borders, and no wind takes it away. */
  isStill?: boolean;
  /** Pictures in place of the usual ones: of the clouds, and of their borders. */
  images?: readonly Picture[];
  borders?: Partial<Record<FogSide, Picture>>;
  /** The animation of the wind, from the middle of the cell. */
  whirlwind?: Point & { animation: string; timeScale?: number };
  styles?: Partial<Styles['FogTileView']>;
}

export type FogSide = 'down_left' | 'down_right' | 'up_left' | 'up_right';

/** What one kind of unit looks and sounds like on a board. */
export interface UnitSkin {
  anchor?: { anchorX?: number; anchorY?: number };
  frame?: string;
  json?: string;
  name?: string;
  ruins_explode?: string;
  rewardsDelay?: number;
}

interface UnitOfSkin {
  code: string;
  stage: number;
}

/**
 * The questions that views and models ask the active skins, each with its argument. A slot that answers nothing
 * leaves the answer to the next skin, and in the end to whoever asks.
 */
export interface SkinSlots {
  // Windows and texts.
  /** The ornaments of a window, by name; true switches one on. */
  windowDecors(options: {
    decors?: Record<string, boolean>;
    window?: Window;
    level?: unknown;
  }): Record<string, boolean>;
  windowBg(options: { image: string; level?: unknown }): string;
  windowTitle(options: { image: string }): string;
  /** The animation that is played in place of another one. */
  spine(options: { json: string }): string;
  /** Keys of texts, and the keys that replace them. */
  localization(): Record<string, string>;
  missionWindowTitleFont(): FontStyle;
  missionWindowDecors(): SceneDecors;
  wardrobeBundle(): string;
  wardrobeWindowBanner(): string;
  ruinsWindow(): { bundle: string; dictionaryKey: string; person: { role: string; skin?: string } };
  special_offer(): string;
  /** Where a chest stands while the player is asked. */
  chestPlace(): string;
  energy_icon(): string;
  shop_energy_for_coins_png(): string;
  shop_lives_for_video_png(): string;
  shop_shop_energy_png(): string;

  // Scenes, bars and controls.
  sceneBg(): BackgroundStyles;
  gameSceneBg(): BackgroundStyles;
  gameAudio(): string;
  menuBarItem(options: { name: string }): SceneDecors;
  menuBarLevelItem(): SceneDecors;
  sidebarBg(): string;
  sidebarIcon(): SceneDecors;
  toolbarDecors(): SceneDecors;
  /** Its button, by name. */
  sceneControlButton(options: { target: { name: string } }): SceneDecors;
  progressViewDecor(): SceneDecors;
  avatarFramesBundle(): string;
  infoWorker(): string;

  // Missions.
  missionIcon(options: { type: string }): string;
  missionMarkIcon(options: { type: string }): string;
  missionRulesWindow(options: { bundle: string; type: string }): string;
  /** What a level brings for a mission. */
  missionStar(options: { type: string }): string;
  missionWindowHero(): string;
  tulpanScale(): number;
  cardMarkSpine(options: { json: string; type: string }): string;
  missionTableRowIcon(options: { type: string }): string;
  removeMissions(): string[];

  // Board, units and workers.
  /** False draws no water. */
  water(): string | false;
  fog(): FogSkin;
  /** Whether every tile of fog keeps its border. */
  fogBorders(): boolean;
  terrain(): TerrainSkin;
  /** The light under a unit that is dragged. */
  highlightAnchor(): Point;
  /** How far the board can be pulled beyond its edges, in parts of the screen. */
  boardPull(): number;
  unit(unit: UnitOfSkin): UnitSkin;
  unitIcon(code: string): string;
  unitMoveAnimation(): { json: string; zOrder?: number; sound?: string };
  basicZoom(zoom: number): number;
  pixelView(): PixelViewStyles;
  ruinsViewSkin(): string;
  workerJson(): string;
  workerSkin(): string;
  /** Where he stands, on the right and, when there is no room, on the left. */
  workerMiningAnimationStyles(): { right: PositionSpec; left: PositionSpec };
  workerSound(): string;
  workerCutTime(): number;
  bonusWorkerPersonSkin(): string;
  bonusWorkerProductAnimation(): string;
  bonusWorkerWindowSkin(): string;

  // Persons: a role's replacement, and the skin of its small animation.
  [minimal: `${string}_minimal`]: () => string;
  king(): string;
  hero(options: { color: string }): string;
}

/** Any slot may answer nothing. */
export type SkinAnswers = {
  [Name in keyof SkinSlots]?: (
    ...argument: Parameters<SkinSlots[Name]>
  ) => ReturnType<SkinSlots[Name]> | undefined;
};

export interface Skin {
  /** Loaded with every scene and window while the skin is active. */
  bundle?: string;
  slots: SkinAnswers;
}
