import { frame, url } from '../boot/resources/links.ts';
import { hasFrame } from '../boot/resources/resolve.ts';
import { getChildType, missionTypes } from '../framework/core/missionTypes.ts';
import { commonFrames, type TerrainConfig, type TerrainSkin } from '../map2d/view/terrainFrames.ts';
import type { PageId } from '../units/families/Family.ts';
import type { Skin, SkinAnswers } from './SkinSlots.ts';

const tower = (frames: TerrainConfig['frames'] = {}): TerrainConfig => ({
  height: 2,
  frames: { ...commonFrames, level1_down_corner: { anchorY: 0.395 }, ...frames },
});

const steepTower = tower({ level1_up_corner: { anchorY: 0.355 }, grow12_corner: { anchorY: 0.33 } });

const meadow: TerrainConfig = {
  height: 0,
  frames: {
    ...commonFrames,
    level1_up_left_only_last: { anchorX: 0 },
    level1_up_right_only_last: { anchorX: 1 },
  },
};

const skin = (page: PageId, terrain: Omit<TerrainSkin, 'page'>, slots: SkinAnswers = {}): Skin => {
  const ground = { page, ...terrain };
  // Until it has been drawn, the sea of the island.
  const water = () => (hasFrame(`tiles_${page}`, 'water') ? frame(`tiles_${page}`, 'water') : undefined);
  return { slots: { terrain: () => ground, water, ...slots } };
};

const undersea = (page: PageId) =>
  skin(page, { fallback: 'green' }, { highlightAnchor: () => ({ x: 0.52, y: 0.44 }) });

const towers = { p: tower(), b: steepTower, g: meadow };
const rapunzel = (page: PageId) =>
  skin(page, { fallback: 'purple', configs: towers }, { fogBorders: () => true, boardPull: () => 0 });

/** What differs between the boards of the travel book. */
export const boardSkins: Readonly<Record<string, Skin>> = {
  dragonia_expedition: skin(
    'dragonia',
    { fallback: 'green' },
    {
      workerSkin: () => 'dragonia',
      // One picture of the sea lies behind the whole board.
      water: () => false,
      sceneBg: () => ({ background: frame('game_dragonia', 'bg'), horizontalPattern: true }),
      gameAudio: () => url('game_dragonia', 'music'),
      localization: () => ({
        'Fog.clear.notEnoughWands': 'Dragonia.Fog.clear.notEnoughWands',
        'Battle.notEnoughWands': 'Dragonia.Battle.notEnoughWands',
      }),
      missionTableRowIcon: ({ type }) =>
        getChildType(type) === missionTypes.TYPE_EXPEDITION_FEAST
          ? frame('tablerow_icons', 'feast_leaf')
          : undefined,
    },
  ),
  dragonia2_expedition: skin('dragonia2', { fallback: 'green' }),
  xmas_expedition: skin('xmas', { fallback: 'ice' }, { fogBorders: () => true }),
  farm_expedition: skin('farm', { fallback: 'green' }),
  halloween_expedition: skin('halloween', { fallback: 'purple' }),
  undersea_expedition: undersea('undersea'),
  undersea2_expedition: undersea('undersea2'),
  rapunzel_expedition: rapunzel('rapunzel'),
  rapunzel2_expedition: rapunzel('rapunzel2'),
};
