/*
 * Fills the table and expects exactly four names to lack an entry, so whoever adds one of these
 * windows must also shorten the list.
 */
import { expect, test } from 'vitest';
import { installPlacementWindows } from './installPlacementWindows.ts';
import { PLACEMENT_WINDOWS, placementWindows } from './levels/placements/placementWindows.ts';

test('every window of the bars and placements opens, but for those that are still to come', () => {
  installPlacementWindows();
  expect(PLACEMENT_WINDOWS.filter((name) => !placementWindows[name])).toEqual([
    'ClanCupGuideWindow',
    'ClansCupWindow',
    'FriendRequestsWindow',
    'LeadersWindow',
  ]);
});
