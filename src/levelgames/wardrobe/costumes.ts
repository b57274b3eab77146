import { frame } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { mirvane } from '../../mirvane.ts';

/** Points that each costume takes, and what it costs to have it at once. */
export const stages: readonly number[] = [1, 2, 3, 4, 5, 5, 5, 5, 5, 5, 5, 5];
export const prices: readonly number[] = [
  ...[100, 150, 300, 350, 650, 1000],
  ...[1250, 1500, 2000, 2500, 3000, 3500],
];
/** By the number of costumes that are finished. */
export const prizes: Readonly<Record<number, { prize: { gold: number }; skin: 'pink' | 'blue' | 'green' }>> =
  {
    4: { prize: { gold: 100 }, skin: 'pink' },
    8: { prize: { gold: 300 }, skin: 'blue' },
    12: { prize: { gold: 500 }, skin: 'green' },
  };

/** All gifts between two costumes; the first one is not counted. */
export function listGifts(from: number, to: number): RewardMap | undefined {
  const gold = Object.entries(prizes).reduce(
    (sum, [stage, { prize }]) => sum + (Number(stage) > from && Number(stage) <= to ? prize.gold : 0),
    0,
  );
  return gold ? { gold } : undefined;
}

const BUNDLE = 'wardrobe_window';
const icon = composed(
  [BUNDLE, 'valentines', 'memorial'].flatMap((bundle) =>
    stages.map((_, index) => ({ bundle, number: index + 1 })),
  ),
  ({ bundle, number }) => frame(bundle, `stage${number}_icon`),
);

/** Of the piece that the costume adds. */
export const costumeIcon = (stage: number): string =>
  icon({ bundle: mirvane.skins.getSlot('wardrobeBundle') ?? BUNDLE, number: stage + 1 });
