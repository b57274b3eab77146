import { scaledTables } from '../../../boot/base/scaling.ts';
import type { BubblePosition } from '../../../framework/ui/dialogues/MinimalDialogue.ts';
import { EXPEDITION_SLOT2 } from '../../../levels/slots.ts';

import type { ForcedElement } from './Force.ts';

/** Points at nothing, and any touch ends it. */
export const NO_ELEMENT = 'emptyForceElement';

/** Where the finger points, from the middle of what it points at. */
export interface FingerPlace {
  x?: number;
  y?: number;
  /** It comes from so far above. */
  startY?: number;
  /** At the part of the element that is marked for it. */
  useForceTarget?: boolean;
  /** Where the screen is narrow. */
  mobile?: FingerPlace;
}

/** Points at something new once, and says what it is good for. */
export interface ForceConfig {
  /** Below 52, and permanent: the player's record names it. Without one it is shown every time. */
  id?: number;
  text?: string | ((config: ForceConfig, element: ForcedElement) => string | undefined);
  /** Else the bubble finds its place beside the element. */
  position?: BubblePosition | (() => BubblePosition | undefined);
  finger?: FingerPlace | false | (() => FingerPlace | false);
  person?: string;
  /** Any touch ends it. */
  closeByTouchInShadow?: boolean;
}

/** The numbers that are missing belong to other games of the family. */
export const FORCES = {
  DAILY_TASKS: { id: 10, text: 'Forces.DailyTasks', finger: { startY: 100 } },
  /** Only games with levels have it. */
  PERIODIC_BONUS: { id: 12, text: 'Forces.PeriodicBonus', finger: { startY: 100 } },
  PERIODIC_PACK: { id: 26, text: 'PeriodicPack.force' },
  /** Its text is that of the season. */
  BONUS_WORLD: { id: 33 },
  BUY_ENERGY_ICON: { id: 36, text: 'BuyEnergy.IconForce', finger: { useForceTarget: true } },
  /** Once, by the lesson around it. */
  BUY_ENERGY_SHOP: { finger: { useForceTarget: true } },
  UNITS_SHOP_ICON: { id: 37, text: 'UnitsShop.IconForce' },
  QUEST_ICON: { id: 39, text: 'Quest.IconForce' },
  /** Its text is that of the page. */
  TRAVEL_BOOK: { id: 40, person: 'king' },
  PERIODIC_SALE: { id: 41, text: 'PeriodicSale.force' },
  CLANS_ICON: { id: 42, text: 'Clans.force' },
  OFFER_ICON_SLOT1: { id: 43, text: 'Offer.IconForce' },
  OFFER_ICON_SLOT2: { id: 44, text: 'Offer.IconForce' },
  LEVELPASS: { id: 45, text: 'LevelPass.force' },
  /** Only remembered, never shown. */
  SECOND_LANDMARK: { id: 46 },
  LANDMARK_DONOR_SLOT1: { id: 47, text: 'Landmarks.force' },
  LANDMARK_DONOR_SLOT2: { id: 48, text: 'Landmarks.force' },
} as const satisfies Record<string, ForceConfig>;

for (const { finger } of Object.values<ForceConfig>(FORCES))
  if (typeof finger === 'object') scaledTables.push(finger);

export function findForce(id: number | undefined): ForceConfig | undefined {
  const forces: readonly ForceConfig[] = Object.values(FORCES);
  return id === undefined ? undefined : forces.find((force) => force.id === id);
}

/** Points at the heroes who bring landmarks, once in each journey of the slot. */
export const findDonorForce = (slot: string): number =>
  (slot === EXPEDITION_SLOT2 ? FORCES.LANDMARK_DONOR_SLOT2 : FORCES.LANDMARK_DONOR_SLOT1).id;
