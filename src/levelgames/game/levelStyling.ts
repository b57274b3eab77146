import { bundles } from '../../boot/resources/bundles.ts';
import { frame, json, url } from '../../boot/resources/links.ts';
import { hasFrame, hasJson, hasSound } from '../../boot/resources/resolve.ts';
import type { BackgroundStyles } from '../../framework/ui/windows/FixedWidthScene.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';
import { backgroundBundleId, getConfigByEpisode } from '../bonusworld/BonusWorldConfig.ts';

/** What lies behind a level. */
export interface LevelStyling {
  /** Has the picture "background", and maybe something that moves on it. */
  bundle: string;
  skin?: string;
}

const REGULAR = 'game_background';
const HARD: LevelStyling = { bundle: 'game_background_hard', skin: 'gameBackground_hard' };
const BONUS: LevelStyling = { bundle: 'game_background_bonus' };

/** As many as there are, numbered from the second one on. */
function listRegular(): LevelStyling[] {
  const list: LevelStyling[] = [];
  for (let number = 1; ; number++) {
    const suffix = number > 1 ? `_${number}` : '';
    if (number > 1 && !bundles[REGULAR + suffix]) return list;
    list.push({ bundle: REGULAR + suffix, skin: `gameBackground${number > 1 ? number : ''}` });
  }
}

/** That of its episode, if it has one; else the levels take turns. */
export function chooseStyling(level: Level): LevelStyling {
  const world = getConfigByEpisode(level.episodeNo);
  if (world) return { bundle: backgroundBundleId(world) };
  const own = level.episode.bundleId();
  if (hasFrame(own, 'background')) return { bundle: own };
  if (level.episode.isBonusRound()) return BONUS;
  if (level.isHard() || mirvane.knockout?.isLastRound()) return HARD;
  const regular = listRegular();
  return regular[level.getHumanReadableNumber() % regular.length]!;
}

export function getBackground({ bundle, skin }: LevelStyling): BackgroundStyles | undefined {
  if (!hasFrame(bundle, 'background')) return undefined;
  const animation = hasJson(bundle, 'background_spine') ? json(bundle, 'background_spine') : undefined;
  return { background: frame(bundle, 'background'), animation, skin };
}

/** Some have music of their own. */
export const findMusic = ({ bundle }: LevelStyling): string | undefined =>
  hasSound(bundle, 'music') ? url(bundle, 'music') : undefined;
