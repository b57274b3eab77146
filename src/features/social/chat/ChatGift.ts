/*
 * Reads a help desk message as a gift and tells whether it can be taken now. readGift parses the
 * JSON text and lets the first truthy field decide the kind, in the order presents, progress,
 * restoreProgressId, metha, harvested. Its helpers return undefined for what they reject, and
 * readGift turns that into the one shared unknown gift, so a caller gets a ChatGift even for
 * broken text. Reading gives nothing to the player. isApplicable and isOfFinishedExpedition look
 * at the current units and missions on each call, so their answer can change while the gift stays
 * the same.
 */
import type { GiftOfProgress } from '../../../framework/core/mainObject.ts';
import { type MissionType, missionTypes } from '../../../framework/core/missionTypes.ts';
import { isRecord } from '../../../framework/core/storage/RecordFields.ts';
import { toAmount } from '../../../framework/core/user/readAmount.ts';
import { mirvane } from '../../../mirvane.ts';

/** What the help desk can give. */
export type ChatGift =
  | { kind: 'presents'; reward: Record<string, unknown>; expedition?: string; expeditionType?: MissionType }
  | { kind: 'progress'; level: number; episode: number }
  | { kind: 'restore'; id: string }
  /** Ingredients by their codes. */
  | { kind: 'harvested'; amounts: Record<string, number> }
  /** For what is around the levels of other games. */
  | ({ kind: 'metha' } & GiftOfProgress)
  /** Nothing that this game can read. */
  | { kind: 'unknown' };

const PLAIN = [
  ...['gold', 'stars', 'exp', 'wardrobe', 'lives', 'coins', 'wands'],
  ...['growthFund', 'unlimitedLives', 'worker'],
];

/** Their boards have an energy of their own. */
const WITH_OWN_LIVES = [
  missionTypes.TYPE_UNDERSEA2_EXPEDITION,
  missionTypes.TYPE_RAPUNZEL_EXPEDITION,
  missionTypes.TYPE_RAPUNZEL2_EXPEDITION,
];

const unknown: ChatGift = { kind: 'unknown' };

/** The text comes from outside: whatever could not be given is no gift. */
export function readGift(text: string): ChatGift {
  let body: unknown;
  try {
    body = JSON.parse(text);
  } catch {
    return unknown;
  }
  if (!isRecord(body)) return unknown;
  const { presents, progress, restoreProgressId, metha, harvested } = body;
  // The whole body goes in, because the expedition and its type stand beside the presents. An
  // empty presents list is still truthy: it ends as unknown here even when the body also holds a
  // valid progress.
  if (presents) return readPresents(body) ?? unknown;
  if (progress) return readProgress(progress) ?? unknown;
  if (restoreProgressId) return { kind: 'restore', id: String(restoreProgressId) };
  if (metha) {
    // A metha that is no record gives false and a game without readGift gives undefined; both end
    // as unknown below.
    const gift = isRecord(metha) && mirvane.meta.getMainObject().readGift?.(metha);
    return gift ? { kind: 'metha', ...gift } : unknown;
  }
  if (!isRecord(harvested)) return unknown;
  // Entries without a positive amount drop out singly, and the gift is unknown only when none is
  // left.
  const amounts = Object.entries(harvested).flatMap(([code, value]) => {
    const amount = readPositive(value);
    return amount ? [[code, amount] as const] : [];
  });
  return amounts.length > 0 ? { kind: 'harvested', amounts: Object.fromEntries(amounts) } : unknown;
}

function readPositive(value: unknown): number | undefined {
  const amount = toAmount(value);
  return amount !== undefined && amount > 0 ? amount : undefined;
}

function readProgress(progress: unknown): ChatGift | undefined {
  if (!isRecord(progress)) return undefined;
  const level = toAmount(progress.level);
  const episode = toAmount(progress.episode ?? 0);
  // Zero is a valid place, unlike in readPositive. A missing level fails here, which is what makes
  // the non-null assertions below hold, while a missing episode has already become 0.
  const isPlace = (value: number | undefined) => Number.isInteger(value) && value! >= 0;
  return isPlace(level) && isPlace(episode)
    ? { kind: 'progress', level: level!, episode: episode! }
    : undefined;
}

function readPresents({
  presents,
  expedition,
  expeditionType,
}: Record<string, unknown>): ChatGift | undefined {
  // Types repeated in the list overwrite one another here and in boosters, whereas units and
  // herolevels pile up. An unlimitedLives of 2 is written as the text "2 hour", not as a number.
  const reward: Record<string, unknown> = {};
  // Keyed by what follows the prefix: type "booster3" with amount 2 becomes { "3": 2 }.
  const boosters: Record<string, number> = {};
  const herolevels: [string, number][] = [];
  const units: object[] = [];
  // Settled before any present is read: a journey that cannot be matched rejects the whole gift.
  let place = readPlace(expedition, expeditionType);
  if (!place) return undefined;
  for (const present of Array.isArray(presents) ? presents.filter(isRecord) : []) {
    const type = String(present.type);
    const amount = readPositive(present.amount);
    if (type === 'unit') {
      const unit = { code: String(present.code), stage: Number(present.stage) };
      // A unit without a positive amount counts as one; other types are skipped in that case. The
      // code and stage must exist in the families.
      if (mirvane.families.getStage(unit.code, unit.stage)) units.push({ ...unit, amount: amount ?? 1 });
    } else if (amount === undefined) continue;
    else if (type === 'lives2') {
      reward.lives = amount;
      // There is one place for the whole gift, so this moves the other presents to that board too.
      // With no such board running, the place read above stays.
      place = findBoardWithLives() ?? place;
    } else if (type.startsWith('booster')) boosters[type.slice('booster'.length)] = amount;
    else if (type.startsWith('hl')) herolevels.push([type.slice('hl'.length), amount]);
    else if (type === 'unlimitedLives' || type === 'worker') reward[type] = `${amount} hour`;
    else if (PLAIN.includes(type)) reward[type] = amount;
  }
  if (units.length > 0) reward.unit = units;
  if (Object.keys(boosters).length > 0) reward.boosters = boosters;
  if (herolevels.length > 0) reward.herolevels = herolevels;
  // Presents for home spread an empty place, so expeditionType stays undefined, and
  // isOfFinishedExpedition relies on that.
  return Object.keys(reward).length > 0 ? { kind: 'presents', reward, ...place } : undefined;
}

interface Place {
  expedition?: string;
  expeditionType?: MissionType;
}

/** Where the presents are given: at home, or on a journey that this game knows. */
function readPlace(expedition: unknown, expeditionType: unknown): Place | undefined {
  // An empty object means home; undefined means a journey that could not be matched.
  if (!expedition && !expeditionType) return {};
  const page = mirvane.travelBook.getPageById(String(expedition));
  const type = Object.values(missionTypes).find((known) => known === toAmount(expeditionType));
  return page && type !== undefined ? { expedition: page.id, expeditionType: type } : undefined;
}

function findBoardWithLives(): Place | undefined {
  const running = WITH_OWN_LIVES.map((type) => mirvane.missionManager.findByType(type)).filter((mission) =>
    mission?.isRunning(),
  );
  // When several boards run, the one latest in WITH_OWN_LIVES wins; with none the result is
  // undefined.
  const mission = running.at(-1);
  return mission && { expedition: mission.record.id, expeditionType: mission.type };
}

/** Whether the player could take it now. */
export function isApplicable(gift: ChatGift): boolean {
  if (gift.kind === 'unknown') return false;
  if (gift.kind === 'harvested') {
    const known = mirvane.unitsLibrary.listAvailableByType('fruit');
    // One known ingredient is enough, even if the other codes are not available.
    return Object.keys(gift.amounts).some((code) => known.includes(code));
  }
  return !isOfFinishedExpedition(gift);
}

export function isOfFinishedExpedition(gift: ChatGift): boolean {
  if (gift.kind !== 'presents' || gift.expeditionType === undefined) return false;
  // An expedition without a mission counts as finished as well.
  return !mirvane.missionManager.findByType(gift.expeditionType)?.isRunning();
}
