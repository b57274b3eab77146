import { json } from '../../boot/resources/links.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import type { FogBlock } from './FogBlock.ts';

const BALLOONS = json('merge', 'fog_balloon_json');

/** Balloons over an island for sale, in its own colours. */
export function makeBalloons({ options }: FogBlock): Spine {
  const balloons = new Spine(BALLOONS);
  const skins = Spine.getSkins(BALLOONS);
  balloons.setSkin(skins[options.id % skins.length]!);
  return balloons;
}
