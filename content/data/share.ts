/*
 * Builds the share records by occasion, expanding short names into text keys and picture paths:
 * `text('reward')` gives "Share.reward.name" and "Share.reward.description", while
 * `picture('treasure')` gives "/res/share/treasure.png".
 */
import type { ShareRecords } from '../../src/features/social/sharing/Share.ts';

export const bundle = 'share';

const text = (name: string) => ({ name: `Share.${name}.name`, description: `Share.${name}.description` });
const picture = (name: string) => `/res/share/${name}.png`;

/** What players post, by the occasion. */
const share_json: ShareRecords = {
  default: { en: [picture('island')], texts: [text('default')], vk: [] },
  reward: { en: [picture('treasure')], texts: [text('reward')] },
  achievement: { en: [picture('achievement')], texts: [text('achievement')] },
  tournament: { en: [picture('tournament')], texts: [text('tournament')] },
  bonus_world: { en: [picture('journey')], texts: [text('journey')] },
};
export const jsons = { share_json };
