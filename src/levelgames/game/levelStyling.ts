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
  /** Projects in which the picture is a pattern. */
  pattern?: readonly string[];
}

const REGULAR = 'game_background';
const PATTERN = ['lumiset', 'varnoth', 'plenwick'];
const HARD: LevelStyling = {
  ...{ bundle: 'game_background_hard', skin: 'gameBackground_hard', pattern: PATTERN },
};
const BONUS: LevelStyling = { bundle: 'game_background_bonus', pattern: ['plenwick', 'varnoth', 'dustane'] };

/** As many as there are, numbered from the second one on. */
function listRegular(): LevelStyling[] {
  const list: LevelStyling[] = [];
  for (let number = 1; ; number++) {
    const suffix = number > 1 ? `_${number}` : '';
    if (number > 1 && !bundles[REGULAR + suffix]) return list;
    const skin = `gameBackground${number > 1 ? number : ''}`;
    list.push({ bundle: REGULAR + suffix, skin, pattern: PATTERN });
  }
}

/** That of its episode, if it has one; else the levels take turns. */
export function chooseStyling(level: Level): LevelStyling {
  const world = getConfigByEpisode(level.episodeNo);
  if (world) return { bundle: backgroundBundleId(world) };
  const own = level.episode.bundleId();
  if (hasFrame(own, 'background')) return { bundle: own };
  if (level.episode.isBonusRound()) return BONUS;
  if (level.isHard() || (level.isRegular() && mirvane.knockout?.isLastRound())) return HARD;
  const regular = listRegular();
  return regular[level.getHumanReadableNumber() % regular.length]!;
}

export function getBackground({ bundle, skin, pattern }: LevelStyling): BackgroundStyles | undefined {
  if (!hasFrame(bundle, 'background')) return undefined;
  const background = frame(bundle, 'background');
  const animation = hasJson(bundle, 'background_spine') ? json(bundle, 'background_spine') : undefined;
  const isPattern = pattern?.includes(mirvane.config.name);
  return { background, animation, skin, ...(isPattern && { pattern: background }) };
}

/** Some have music of their own. */
export const findMusic = ({ bundle }: LevelStyling): string | undefined =>
  hasSound(bundle, 'music') ? url(bundle, 'music') : undefined;
