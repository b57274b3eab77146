/*
 * Gathers what a level has added to things that keep their own count: the primary mission, the
 * lantern, and the stars of the simple or home meta game. `listExtraPrizes` picks them from the
 * level's rewards and the global state, and `ofMission` decides how a mission is drawn and
 * counted. The result is plain data for a view to draw.
 */
import { json } from '../../boot/resources/links.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import { PassMissionLogic } from '../../features/missions/passes/PassMissionLogic.ts';
import { Metha } from '../../framework/core/Metha.ts';
import { type MissionType, missionTypes } from '../../framework/core/missionTypes.ts';
import { mirvane } from '../../mirvane.ts';
import type { LevelGame } from '../game/LevelGame.ts';
import { Lantern } from '../lantern/Lantern.ts';

/** What a level has brought to something that counts for itself. */
export interface ExtraPrize {
  /** A skeleton. With `open` it opens first; it rests in `idle`, for ever unless it plays once. */
  icon: { json: string | undefined; open?: string; idle: string; playsOnce?: true };
  /**
   * The count as it stands now, not what this level alone has added.
   */
  current: number;
  /** Where there is a goal. */
  total?: number;
}

const opening = (name: string) => ({ json: name, open: 'open', idle: 'idle' });
const STAR = opening(json('extra_prizes', 'star_json'));

/** What small games of missions are paid with. */
const CURRENCIES = new Map<MissionType, ExtraPrize['icon']>([
  [missionTypes.TYPE_TREASURE_SEARCH, opening(json('extra_prizes', 'shovel_json'))],
  [missionTypes.TYPE_SLOT_MACHINE, opening(json('extra_prizes', 'slot_machine_ticket_json'))],
  [missionTypes.TYPE_STICKERS_COLLECTION, opening(json('extra_prizes', 'sticker_json'))],
]);

/**
 * Passes come first and show progress towards the goal of their current level; then missions with
 * a currency of their own show its balance; the rest show their result.
 */
function ofMission({ currency, logic, record, result, type }: Mission): ExtraPrize {
  if (logic instanceof PassMissionLogic) {
    const { level, progress } = logic.progress;
    // When there is no entry for this level the goal is undefined, and the number is shown without
    // a total.
    return { icon: STAR, current: progress, total: logic.levels[level]?.goal };
  }
  const own = CURRENCIES.get(type);
  if (own) return { icon: own, current: currency ?? 0 };
  // An empty name becomes undefined too, so the view has one case of a missing icon to handle.
  const icon = { json: record.sideBarJson || undefined, idle: 'animation', playsOnce: true } as const;
  return { icon, current: result };
}

/** In the order in which they are shown. */
export function listExtraPrizes({ level, primaryMission, rewards }: LevelGame): ExtraPrize[] {
  const { mainObjects, meta } = mirvane;
  const prizes: ExtraPrize[] = [];
  // Clover of 0 brings no prize here, whereas for the lantern below it is enough that the reward
  // is defined, even as 0.
  if (primaryMission && rewards.background_clover) prizes.push(ofMission(primaryMission));
  if (rewards.lantern !== undefined)
    prizes.push({
      icon: { json: json('lantern', 'lantern_icon_json'), idle: 'animation', playsOnce: true },
      current: Lantern.GetStreak(level),
      total: Lantern.getMaxStreak(),
    });
  // Stars are for regular levels; others end with the mission and the lantern.
  if (!level.isRegular()) return prizes;
  const { home, simple } = mainObjects ?? {};
  // `mainObjects` may be missing, and then `simple` is undefined and the prize is left out.
  if (meta.getType() === Metha.SIMPLE && simple)
    prizes.push({ icon: STAR, current: simple.stars, total: simple.getRequiredStars() });
  if (meta.getType() === Metha.HOMEFIX && home) prizes.push({ icon: STAR, current: home.stars });
  return prizes;
}
