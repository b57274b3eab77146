import { styles } from '../../boot/base/styles.ts';
import { bundles } from '../../boot/resources/bundles.ts';
import { frame, isLink, parseLink } from '../../boot/resources/links.ts';
import { host } from '../../engine/host.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { LateImage } from '../../framework/ui/views/LateImage.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { GetKey } from '../unitKeys.ts';
import { makeOrReport } from './effects.ts';

/** A unit, or whatever is shown like one. */
export interface PicturedUnit extends Readonly<UnitReference> {
  /** The player has not met it yet. */
  unknown?: boolean;
  animateOutOfSync?(): boolean;
}

export interface UnitImageOptions {
  /** A still picture where there is one. */
  preferStatic?: boolean;
  /** Nothing moves, also where there is only a skeleton or it is preferred. */
  still?: boolean;
  /** Looped instead of the resting animation, by units that have it. */
  defaultAnimation?: string;
  /** Anchored as in the units library, at the unit's own anchors, or else in the middle. */
  useLibraryAnchors?: boolean;
  alignAnchorX?: boolean;
  alignAnchorY?: boolean;
}

export interface UnitStyles {
  anchorX: number;
  anchorY: number;
  libraryAnchorX?: number;
  libraryAnchorY?: number;
}

interface AnchorEntry {
  anchorX?: number;
  anchorY?: number;
  library?: { anchorX?: number; anchorY?: number };
  /** Of the whole picture. */
  width?: number;
  height?: number;
}

/** By code, then by "stage" and the stage's number from 1. */
type ByStage<T> = Record<string, Record<string, T>>;

declare module '../../boot/base/styles.ts' {
  interface Styles {
    /** Where a unit's picture touches the ground, in fractions from its lower left corner. */
    UnitAnchors: ByStage<AnchorEntry>;
    /** How often a resting unit plays which animation. */
    UnitAnimations: ByStage<Record<string, number>>;
  }
}

const stageKey = ({ stage }: PicturedUnit) => `stage${stage + 1}`;

/** A skin's picture takes the place of the unit's own, the moving and the still one alike. */
function findPictures(unit: PicturedUnit): { frame?: string; json?: string } {
  const skin = mirvane.skins.getSlot('unit', unit);
  if (skin?.frame || skin?.json) return skin;
  const bundle = bundles[`unit_${unit.code}`];
  const id = `unit_${unit.code}${unit.stage + 1}`;
  return { frame: bundle?.frames[id] ?? bundle?.frames[`${id}_frame`], json: bundle?.jsons[id] };
}

export function UnitIconFrame(unit: PicturedUnit): string | undefined {
  return findPictures(unit).frame;
}

export function UnitIconJson(unit: PicturedUnit): string | undefined {
  return findPictures(unit).json;
}

/** The bundle that brings the unit's picture; nothing when it is there. */
export function findMissingBundle(unit: PicturedUnit): string | undefined {
  const { frame, json } = findPictures(unit);
  const picture = json ?? frame;
  if (!picture) return undefined;
  const name = isLink(picture)
    ? parseLink(picture).bundle
    : (Spine.jsonToBundle[picture] ?? picture.slice(1).split('-')[0]!);
  const carriers = bundles[name]?.injectTo ?? [name];
  return carriers.some((each) => mirvane.bundleLoader.isLoaded(each)) ? undefined : carriers[0];
}

/** A new picture of the unit; one that is still under way fades in when it comes. Throws when there is none. */
export function getUnitImage(unit: PicturedUnit, options: UnitImageOptions = {}): Sprite | Spine {
  const { code, stage } = unit;
  if (!bundles[`unit_${code}`]) throw new Error(`Not found bundle unit_${code}`);
  const image = unit.unknown ? getUnitUnknownImage() : makeImage(unit, options);
  if (!image) throw new Error(`Not found frame unit_${code}${stage + 1}`);

  const { anchorX, anchorY, libraryAnchorX, libraryAnchorY } = getUnitStyles(unit);
  if (options.useLibraryAnchors) image.setAnchorPoint(libraryAnchorX ?? anchorX, libraryAnchorY ?? 0.5);
  else
    image.setAnchorPoint((options.alignAnchorX && anchorX) || 0.5, (options.alignAnchorY && anchorY) || 0.5);
  return image;
}

/** For a game under way, which must not stop: a unit without a picture is reported, once, and shown as unknown. */
export function makeUnitImage(unit: PicturedUnit, options?: UnitImageOptions): Sprite | Spine {
  return makeOrReport(GetKey(unit), () => getUnitImage(unit, options)) ?? getUnitUnknownImage();
}

function makeImage(unit: PicturedUnit, options: UnitImageOptions): Sprite | Spine | undefined {
  const bundle = findMissingBundle(unit);
  if (!bundle) return makeLoadedImage(unit, options);
  const own = styles.UnitAnchors[unit.code]?.[stageKey(unit)];
  // A skin may show another family.
  const shown = styles.UnitAnchors[bundle.replace('unit_', '')]?.[stageKey(unit)] ?? own;
  const size = {
    ...styles.UnitView.minimalSize,
    ...(shown?.width && { width: shown.width, height: shown.height }),
  };
  // When it comes, the player may have gone to another board with another skin.
  const pictures = findPictures(unit);
  return LateImage.create(size, bundle, () =>
    makeOrReport(GetKey(unit), () => makeLoadedImage(unit, options, pictures)),
  );
}

function makeLoadedImage(
  unit: PicturedUnit,
  options: UnitImageOptions,
  { frame, json } = findPictures(unit),
): Sprite | Spine | undefined {
  if (!json || (frame && options.preferStatic)) return frame ? new Sprite(frame) : undefined;
  const spine = new Spine(json);
  const { defaultAnimation } = options;
  if (defaultAnimation && spine.hasAnimation(defaultAnimation)) spine.setAnimation(0, defaultAnimation, true);
  else applyDefaultAnimation(spine, unit);
  if (options.preferStatic || options.still) spine.clearTrack(0);
  return spine;
}

/** What has a lid, without it, and the lid: both as large as the whole picture. */
export function findOpenedPictures(unit: PicturedUnit): { open: string; lid: string } | undefined {
  const frames = bundles[`unit_${unit.code}`]?.frames;
  const id = `unit_${unit.code}${unit.stage + 1}`;
  const [open, lid] = [frames?.[`${id}_open`], frames?.[`${id}_lid`]];
  const isShown = !mirvane.skins.getSlot('unit', unit) && !findMissingBundle(unit);
  return open && lid && isShown ? { open, lid } : undefined;
}

export function getUnitUnknownImage(): Sprite {
  return new Sprite(frame('merge', 'unit_unknown'));
}

export function getUnitStyles(unit: PicturedUnit): UnitStyles {
  const entry = styles.UnitAnchors[unit.code]?.[stageKey(unit)];
  const skin = mirvane.skins.getSlot('unit', unit)?.anchor;
  return {
    anchorX: skin?.anchorX ?? entry?.anchorX ?? 0.5,
    anchorY: skin?.anchorY ?? entry?.anchorY ?? 0.5,
    libraryAnchorX: entry?.library?.anchorX,
    libraryAnchorY: entry?.library?.anchorY,
  };
}

export function getUnitAnimations(unit: PicturedUnit): Record<string, number> | undefined {
  return styles.UnitAnimations[unit.code]?.[stageKey(unit)];
}

/** What a unit's skeleton plays at rest. */
export function applyDefaultAnimation(spine: Spine, unit: PicturedUnit): void {
  const idleSet = getUnitAnimations(unit);
  if (idleSet) spine.setIdleSet(idleSet);
  else spine.setAnimation(0, spine.hasAnimation('idle') ? 'idle' : 'animation', true);
  if (unit.animateOutOfSync?.() && spine.getTimeScale() === 1) spine.setTimeScale(0.9 + 0.3 * host.random());
}
