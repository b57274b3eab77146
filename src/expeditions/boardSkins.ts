/*
 * Builds the looks of the travel book's boards as tables of functions that are asked for one
 * detail at a time. A common builder gives each board its ground and water from its own tiles, and
 * the board's slots are laid over these. Boards that come in pairs share a builder that takes the
 * page, and the rapunzel pair also the hour. The keys have the form that `SkinManager.update`
 * makes from an expedition's id, so a board is found by its name alone. Most links are worked out
 * when a slot is asked, but the feast icons are worked out as soon as the module loads.
 */
import { styles } from '../boot/base/styles.ts';
import { bundles } from '../boot/resources/bundles.ts';
import { frame, json, url } from '../boot/resources/links.ts';
import { hasFrame } from '../boot/resources/resolve.ts';
import type { PositionSpec } from '../engine/position.ts';
import { getChildType, missionTypes } from '../framework/core/missionTypes.ts';
import { commonFrames, type TerrainConfig, type TerrainSkin } from '../map2d/view/terrainFrames.ts';
import type { PageId } from '../units/families/Family.ts';
import { christmas } from './christmas.ts';
import { unitsDressedAs } from './dressedUnits.ts';
import type { FogSkin, Skin, SkinAnswers, SkinSlots } from './SkinSlots.ts';
import { underseaTexts } from './underseaTexts.ts';
import { villageTexts } from './villageTexts.ts';

/**
 * Later entries win: frames passed in replace the common ones and the corner set here. An entry is
 * replaced whole, so its other anchors are not carried over.
 */
const tower = (frames: TerrainConfig['frames'] = {}): TerrainConfig => ({
  height: 2,
  frames: { ...commonFrames, level1_down_corner: { anchorY: 0.395 }, ...frames },
});

/**
 * Keeps the 0.395 of the lower corner from `tower` and adds two anchors of its own.
 */
const steepTower = tower({ level1_up_corner: { anchorY: 0.355 }, grow12_corner: { anchorY: 0.33 } });

const meadow: TerrainConfig = {
  height: 0,
  frames: {
    ...commonFrames,
    level1_up_left_only_last: { anchorX: 0 },
    level1_up_right_only_last: { anchorX: 1 },
  },
};

/**
 * Joins a board's terrain with its slots. A slot given by the board replaces the one made here, so
 * `water: () => false` switches off the lookup of a water picture.
 */
const skin = (page: PageId, terrain: Omit<TerrainSkin, 'page'>, slots: SkinAnswers = {}): Skin => {
  const own = { page, ...terrain };
  // Until they have been drawn, the ground and the sea of the island.
  const ground = () => (bundles[`tiles_${page}_${terrain.fallback}`] ? own : undefined);
  // Asked anew at each call, so a picture that is added to the bundle later is picked up. Without
  // one the answer is `undefined`, and the next skin or the default decides.
  const water = () => (hasFrame(`tiles_${page}`, 'water') ? frame(`tiles_${page}`, 'water') : undefined);
  // `slots` has to come last; before the other two it could not override them.
  return { slots: { terrain: ground, water, ...slots } };
};

/** No wind blows there, and sights stand in clearings of the fog. */
const stillFog = (bundle: string): FogSkin => {
  // Read at each call, not when the module loads.
  const { pointsOfInterest } = styles.FogTileView;
  // A copy, because the styles are shared by the other boards: setting the two switches on the
  // original would change their fog, too. The remaining settings must be copied along, since the
  // skin hands over `pointsOfInterest` as one value.
  const clearings = { ...pointsOfInterest, borders: false, center: false };
  return { bundle, isStill: true, styles: { pointsOfInterest: clearings } };
};

/**
 * These are made once and serve each call. The short text is put before a unit's code to find its
 * bundle: with "xm", the code `sacks` leads to `unit_xmsacks`.
 */
const seaUnits = unitsDressedAs('sea');
const winterUnits = unitsDressedAs('xm');
const farmUnits = unitsDressedAs('fm');
const towerUnits = unitsDressedAs('rp');

/** Points of a journey's feast. */
const feastIcon =
  (icon: string) =>
  ({ type }: Parameters<SkinSlots['missionTableRowIcon']>[0]) =>
    getChildType(type) === missionTypes.TYPE_EXPEDITION_FEAST ? icon : undefined;

/** Both boards share their worker and their signs; each has its own water, fog and music. */
const undersea = (page: 'undersea' | 'undersea2') =>
  skin(
    page,
    { fallback: 'green' },
    {
      highlightAnchor: () => ({ x: 0.52, y: 0.44 }),
      // `false` ends the search and draws nothing, whereas leaving the slot out would bring back
      // the lookup in the board's tiles.
      water: () => false,
      // The page gives the bundle's name, so `undersea2` takes its pictures from `game_undersea2`.
      sceneBg: () => ({
        background: frame(`game_${page}`, 'bg'),
        animation: json(`game_${page}`, 'bg_animation'),
        topAnimation: json(`game_${page}`, 'bg_animation_top'),
      }),
      gameAudio: () => url(`game_${page}`, 'music'),
      chestPlace: () => frame(`game_${page}`, 'chest_place'),
      localization: () => underseaTexts[page],
      // The bundles are not named alike: the second board has its clouds in its own game bundle,
      // the first in the bundle that both share.
      fog: () => stillFog(page === 'undersea2' ? 'game_undersea2' : 'undersea'),
      // From here on most links point to `undersea` whatever the page is, so a change to that
      // bundle shows on both boards.
      workerJson: () => json('undersea', 'worker_json'),
      workerSkin: () => 'undersea',
      bonusWorkerPersonSkin: () => 'undersea',
      bonusWorkerProductAnimation: () => 'animation2',
      avatarFramesBundle: () => 'undersea',
      unit: seaUnits,
      unitMoveAnimation: () => ({
        json: json('undersea', 'move_animation'),
        zOrder: -1,
        sound: url('undersea', 'move_animation_effect'),
      }),
      unitIcon: (code) => {
        const icon = `small_icon_family_${code}`;
        // For the code `sacks` the frame is `small_icon_family_sacks`. A family without such a
        // frame gets `undefined`, so the usual icon can still be found.
        return hasFrame('undersea', icon) ? frame('undersea', icon) : undefined;
      },
      missionTableRowIcon: feastIcon(frame('tablerow_icons', 'feast_pearl')),
      shop_energy_for_coins_png: () => frame('undersea', 'energy_for_coins_png'),
      shop_lives_for_video_png: () => frame('undersea', 'lives_for_video_png'),
      shop_shop_energy_png: () => frame('undersea', 'shop_energy_png'),
      energy_icon: () => frame('undersea', 'energy_icon'),
    },
  );

/**
 * One set of configs for both boards of the pair; a change here moves the tiles of both.
 */
const towers = { p: tower(), b: steepTower, g: meadow };
/** The worker stands on what he empties, whichever way he looks. */
const onUnit: PositionSpec = { x: { align: 'center', dx: 0 }, y: { align: 'center', dy: 0 } };

/** Both boards share their clouds, their music and their worker, who changes his clothes in the evening. */
const rapunzel = (page: PageId, hour: 'morning' | 'evening') =>
  skin(
    page,
    { fallback: 'purple', configs: towers },
    {
      fogBorders: () => true,
      // 0 is an answer of its own: the board stops at its edges. `undefined` would leave the
      // distance to the next skin.
      boardPull: () => 0,
      water: () => false,
      // The hour picks both the picture and the skin of the clouds' animation: `morning` gives
      // `bg_morning`. The bundle needs both for each hour used below.
      sceneBg: () => ({
        background: frame('game_rapunzel', `bg_${hour}`),
        animation: json('game_rapunzel', 'clouds'),
        skin: hour,
        // The player climbs up through the clouds.
        reach: { x: 0.1, y: 0.9 },
      }),
      gameAudio: () => url('game_rapunzel', 'music'),
      unit: towerUnits,
      chestPlace: () => frame('game_rapunzel', `chest_place_${hour}`),
      // Only the pictures are replaced; `isStill` is left out, so light and wind stay as usual,
      // unlike in `stillFog`.
      fog: () => ({ bundle: 'game_rapunzel' }),
      workerJson: () => json('game_rapunzel', 'worker_json'),
      workerSkin: () => hour,
      workerSound: () => url('game_rapunzel', 'worker_sound'),
      workerCutTime: () => 500,
      // Both sides get the same place, so it makes no difference which one there is room for.
      workerMiningAnimationStyles: () => ({ right: onUnit, left: onUnit }),
      // The key on the left is the one the game asks for, the key on the right the text shown in
      // its place. Texts not named here keep their usual wording.
      localization: () => ({
        'Fog.clear.notEnoughWands': 'Rapunzel.Fog.clear.notEnoughWands',
        'DailyTask.33.Title': 'Rapunzel.DailyTask.33.Title',
        'DailyTask.28.Title': 'Rapunzel.DailyTask.28.Title',
        'DailyTask.43.Title': 'Rapunzel.DailyTask.43.Title',
        'Quest.build.title': 'Rapunzel.Quest.build.title',
        'InstantWorkerGuideWindow.thirdStage': 'Rapunzel.InstantWorkerGuideWindow.thirdStage',
      }),
      shop_energy_for_coins_png: () => frame('game_rapunzel', 'energy_for_coins_png'),
      shop_lives_for_video_png: () => frame('game_rapunzel', 'lives_for_video_png'),
      shop_shop_energy_png: () => frame('game_rapunzel', 'shop_energy_png'),
      energy_icon: () => frame('game_rapunzel', 'energy_icon'),
    },
  );

/** What differs between the boards of the travel book. */
export const boardSkins: Readonly<Record<`${Exclude<PageId, 'main'>}_expedition`, Skin>> = {
  dragonia_expedition: skin(
    'dragonia',
    { fallback: 'green' },
    {
      // Only the worker's skin is named, so his animation is left to the other skins or the
      // default.
      workerSkin: () => 'dragonia',
      // One picture of the sea lies behind the whole board.
      water: () => false,
      sceneBg: () => ({ background: frame('game_dragonia', 'bg'), horizontalPattern: true }),
      gameAudio: () => url('game_dragonia', 'music'),
      chestPlace: () => frame('game_dragonia', 'chest_place'),
      localization: () => ({
        'Fog.clear.notEnoughWands': 'Dragonia.Fog.clear.notEnoughWands',
        'ExpeditionPassRulesWindow.secondStage': 'Dragonia.ExpeditionPassRulesWindow.secondStage',
        'Battle.notEnoughWands': 'Dragonia.Battle.notEnoughWands',
      }),
      missionTableRowIcon: feastIcon(frame('tablerow_icons', 'feast_leaf')),
    },
  ),
  dragonia2_expedition: skin(
    'dragonia2',
    { fallback: 'green' },
    {
      // This board has no `water` slot, so the one from `skin` stays and looks for a picture in
      // `tiles_dragonia2`.
      gameAudio: () => url('game_dragonia2', 'music'),
      localization: () => ({
        'Fog.clear.notEnoughWands': 'Dragonia2.Fog.clear.notEnoughWands',
        'Battle.notEnoughWands': 'Dragonia2.Battle.notEnoughWands',
      }),
      missionTableRowIcon: feastIcon(frame('tablerow_icons', 'feast_leaf')),
      unitIcon: (code) => {
        const icon = `small_icon_family_${code}`;
        // Checks the frame before linking to it, so that a family missing from this bundle falls
        // through to the next skin.
        return hasFrame('unit_icons_dragonia2', icon) ? frame('unit_icons_dragonia2', icon) : undefined;
      },
    },
  ),
  xmas_expedition: skin(
    'xmas',
    { fallback: 'ice' },
    {
      fogBorders: () => true,
      windowDecors: christmas.slots.windowDecors,
      // Adds the sound and the delay for ruins to whatever the winter look says. If there is no
      // winter look, spreading `undefined` adds nothing and ruins still get these two values;
      // other units then get no answer and keep their usual look.
      unit(unit) {
        const look = winterUnits(unit);
        return unit.code === 'ruins'
          ? { ...look, ruins_explode: url('game_xmas', 'ruins_explode'), rewardsDelay: 0 }
          : look;
      },
      // One picture of the frozen sea lies behind the whole board.
      water: () => false,
      sceneBg: () => ({ background: frame('game_xmas', 'bg'), horizontalPattern: true }),
      gameAudio: () => url('game_xmas', 'music'),
      chestPlace: () => frame('game_xmas', 'chest_place'),
      localization: () => villageTexts.xmas,
      // The frozen board has its own clouds, but they are not still, so the wind can take them
      // away.
      fog: () => ({ bundle: 'game_xmas' }),
      // A bare name, not a link made by `frame` or `url` as in the slots around it.
      special_offer: () => 'special_offer_xmas',
      ruinsWindow: () => ({
        bundle: 'ruinswindow_xmas',
        dictionaryKey: 'RuinsWindow.xmax.',
        person: { role: 'worker' },
      }),
      missionTableRowIcon: feastIcon(frame('tablerow_icons', 'feast_snowflake')),
    },
  ),
  farm_expedition: skin(
    'farm',
    { fallback: 'green' },
    { localization: () => ({}), basicZoom: (zoom) => zoom + 0.5, unit: farmUnits },
  ),
  halloween_expedition: skin(
    'halloween',
    { fallback: 'purple' },
    {
      // One picture of the dark water lies behind the whole board.
      water: () => false,
      sceneBg: () => ({ background: frame('game_halloween', 'bg'), horizontalPattern: true }),
      gameAudio: () => url('game_halloween', 'music'),
      chestPlace: () => frame('game_halloween', 'chest_place'),
      localization: () => villageTexts.halloween,
      infoWorker: () => 'game_halloween',
      workerSound: () => url('game_halloween', 'worker_sound'),
      bonusWorkerWindowSkin: () => 'halloween',
      // A copy with `collect` replaced as a whole; the shared pixel styles stay as they are for
      // other boards.
      pixelView: () => ({ ...styles.PixelView, collect: { x: 0, y: 0, delay: 150 } }),
      // The same kind of fog as in the undersea boards, with this board's own pictures.
      fog: () => stillFog('game_halloween'),
      workerJson: () => json('game_halloween', 'worker_json'),
      workerSkin: () => 'halloween',
      special_offer: () => 'special_offer_hall',
      missionTableRowIcon: feastIcon(frame('tablerow_icons', 'feast_leaf')),
      // These four pictures come from the board's game bundle, so it has to contain all of them;
      // unlike `unitIcon` elsewhere, nothing here checks for the frame first.
      shop_energy_for_coins_png: () => frame('game_halloween', 'energy_for_coins_png'),
      shop_lives_for_video_png: () => frame('game_halloween', 'lives_for_video_png'),
      shop_shop_energy_png: () => frame('game_halloween', 'shop_energy_png'),
      energy_icon: () => frame('game_halloween', 'energy_icon'),
    },
  ),
  undersea_expedition: undersea('undersea'),
  undersea2_expedition: undersea('undersea2'),
  rapunzel_expedition: rapunzel('rapunzel', 'morning'),
  rapunzel2_expedition: rapunzel('rapunzel2', 'evening'),
};
