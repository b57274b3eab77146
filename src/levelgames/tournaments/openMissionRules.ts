import type { Mission } from '../../features/missions/Mission.ts';
import { GuideWindow } from '../../merge/ui/guides/GuideWindow.ts';

/** Three pictures tell how to win. */
export const openMissionRules = ({ name }: Mission) => new GuideWindow({ name: `${name}GuideWindow` }).open();
