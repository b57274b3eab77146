/**
 * The pictures of a terrain by the names under which the board asks for them. In the bundle "tiles_" + terrain
 * (green, ice, purple, sand, blue) each carries its terrain at the end: "level1_up_both_sand".
 *
 * Ground pictures are centred on their cell of 174 × 100. All others stand in a cell of water beside the land, or in
 * the slope: by default the middle of their upper edge lies one point above the cell's top corner. "down" pictures
 * stand on the cell's lower edge instead, "inner" ones are centred in height, and a "level1_…_corner" of the left or
 * right side begins at that corner; `commonFrames` has the exact anchors.
 *
 * Names read: the level of the land; where it lies as seen from the cell; "both" cells of that side, "only" one of
 * them, "inner" all along the side, or only a "corner". With "_last" a run of land ends there.
 */
export const TERRAIN_FRAMES = [
  // Cells whose x + y is odd, and even.
  'green_ground_1',
  'green_ground_2',

  // The slope from raised ground down to this cell: from above its top corner, both upper edges or one of them.
  'grow12_corner',
  'grow12_both',
  'grow12_left',
  'grow12_right',

  'level1_up_corner',
  'level1_up_both',
  'level2_up_corner',
  'level2_up_both',

  'level1_down_both',
  'level1_down_corner',
  'level1_down_left_only',
  'level1_down_right_only',

  'level1_left_inner',
  'level1_left_inner_last',
  'level2_left_inner',
  'level2_left_inner_last',
  'level1_up_left_only',
  'level1_up_left_only_last',
  'level2_up_left_only',
  'level2_up_left_only_last',
  'level1_left_corner',

  'level1_right_inner',
  'level1_right_inner_last',
  'level2_right_inner',
  'level2_right_inner_last',
  'level1_up_right_only',
  'level1_up_right_only_last',
  'level2_up_right_only',
  'level2_up_right_only_last',
  'level1_right_corner',
] as const;

/**
 * A terrain that has these needs none of the shores and slopes above. They are strips that are bent along the edges of
 * its land: the side towards the sea, that of raised land, what hangs over both, and where other ground begins.
 */
export const LAND_FRAMES = ['cliff', 'wall', 'rim', 'fringe'] as const;

export type TerrainFrame = (typeof TERRAIN_FRAMES)[number];
