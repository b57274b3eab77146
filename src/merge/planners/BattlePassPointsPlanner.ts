import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { getChildType, missionTypes } from '../../framework/core/missionTypes.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { loadPastTime } from '../../framework/core/storage/loadPastTime.ts';
import { mirvane } from '../../mirvane.ts';
import { SpecialOffer } from '../components/SpecialOffer.ts';
import type { Merge } from '../game/Merge.ts';

/** What carries the points of each kind of pass. */
const UNITS: Readonly<Record<number, string>> = {
  [missionTypes.TYPE_BUILDPASS]: 'bppointsstar',
  [missionTypes.TYPE_EXPEDITION_PASS]: 'bppointsstar',
  [missionTypes.TYPE_SALEPASS]: 'bppointscrystal',
};

const { TYPE_PASS_POINTS } = SpecialOffer;
const OFFER_CHANCE = 0.5;
const OFFER_DELAY = 1000;
const REFRESH_DELAY = 500;
const getCooldown = () => parseInterval(mirvane.config.debugMode ? '30 seconds' : '30 minutes');

/** Looks after the points that lie on the board for the running pass. */
export class BattlePassPointsPlanner {
  constructor(private readonly game: Merge) {}

  start(): void {
    this.removeWrongPoints();
  }

  /** A pass has begun or ended: shops show what it collects. */
  refreshShops(): void {
    const { game } = this;
    game.setTimeout(() => {
      for (const unit of game.map.listAvailableUnits()) unit.findComponent('UnitsShopComponent')?.refresh();
    }, REFRESH_DELAY);
  }

  getCurrentPoints(): string | undefined {
    const pass = mirvane.missionManager.findLocalPass();
    return pass && UNITS[getChildType(pass.type)];
  }

  /** Those of other passes are worth nothing any more. */
  removeWrongPoints(): void {
    this.keepOnly(this.getCurrentPoints());
  }

  /** All other points go, and whatever offers some. */
  keepOnly(current?: string): void {
    for (const unit of this.game.map.listAvailableUnits()) {
      const offer = unit.findComponent('SpecialOffer');
      const code = offer?.type === TYPE_PASS_POINTS ? offer.prize.code : unit.code;
      if (code === current || mirvane.families.get(code)?.type !== 'battlepasspoints') continue;
      unit.remove(true);
      unit.onDestruction();
    }
  }

  /** Whoever has claimed points may find more of them in the middle of the screen, for an advert. */
  spawnOfferUnit(): void {
    const code = this.getCurrentPoints();
    const last = loadPastTime(DataLoaderTypes.BATTLE_PASS_POINTS_SPAWN);
    if (!code || last + getCooldown() > host.now() || !SpecialOffer.IsAvailable(TYPE_PASS_POINTS)) return;
    if (host.random() > OFFER_CHANCE) return;
    const { map, specialOfferPlanner } = this.game;
    const center = map.getScreenCenterCell() ?? map.getMapCenterCell();
    const cell = map.findEmptySlot(center.x, center.y);
    if (!cell) return;
    const target = { code, stage: 0, ...cell };
    specialOfferPlanner.planNext({ type: TYPE_PASS_POINTS, delay: OFFER_DELAY, target });
    DataLoader.save(DataLoaderTypes.BATTLE_PASS_POINTS_SPAWN, host.now());
  }
}
