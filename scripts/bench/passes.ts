/*
 * Offers two bench entries, one for building the view of a mission pass and one for swiping
 * through it sideways. Both start from `preparePass`, which fills the loader, the bundles and the
 * shared `mirvane`, then returns the logic of a finished pass. The first hands `openAgain` a
 * callback that builds the view; the second puts one view into a running scene and gives its
 * scroll to `swipe`.
 */
import { useManifest } from '../../src/boot/resources/bundles.ts';
import type { PackedManifest } from '../../src/boot/resources/formats.ts';
import { director } from '../../src/engine/Director.ts';
import { EventEmitter } from '../../src/engine/EventEmitter.ts';
import { loader } from '../../src/engine/Loader.ts';
import { Scene } from '../../src/engine/Scene.ts';
import type { Mission } from '../../src/features/missions/Mission.ts';
import { PassMissionLogic } from '../../src/features/missions/passes/PassMissionLogic.ts';
import { PassProgress } from '../../src/features/missions/passes/PassProgress.ts';
import { Spine } from '../../src/framework/ui/views/Spine.ts';
import { TooltipManager } from '../../src/framework/ui/views/TooltipManager.ts';
import { makeUnitImage } from '../../src/map2d/view/unitPictures.ts';
import { type Mirvane, mirvane } from '../../src/mirvane.ts';
import type { BenchEntry } from './entries.ts';
import { prepareServices } from './island.ts';
import { loadFont } from './labels.ts';
import { openAgain } from './openAgain.ts';
import { listUnitPictures, makeBundles } from './pictures.ts';
import { makeFile } from './skeletons.ts';
import { swipe } from './swipe.ts';

const WIDTH = 1500;
const PICTURES: Record<string, readonly string[]> = {
  passprogress: ['prize_bg_blue', 'prize_bg_orange', 'task_point', 'task_point_completed'],
  progress_bar: ['bar_passprogress', 'bg_passprogress'],
  buttons: ['small_button', 'small_button_on', 'small_button_off'],
};

/** The light behind each reward moves. */
function listBundles(): PackedManifest {
  // Needs `game.atlas` in the loader already. Its text is stored again under the name that the
  // `main` bundle points to in `jsons`.
  loader.put('main.atlas', loader.get<string>('game.atlas')!);
  loader.put('reward_shine_json.json', makeFile());
  const main = { urls: {}, jsons: { atlas: 'main.atlas', reward_shine_json: 'reward_shine_json.json' } };
  return { ...makeBundles('pass', { ...PICTURES, ...listUnitPictures() }), main };
}

/** Every level is reached, the ticket is bought, and all fifty rewards wait. */
async function preparePass(): Promise<PassMissionLogic> {
  await loadFont();
  prepareServices();
  useManifest(listBundles(), { resolutions: {} } as never);
  Spine.prepare();
  // Assigned after `prepareServices`, so these three replace fields of the same name. The cast
  // hides what is missing: a service that the view newly needs fails only when the bench runs.
  Object.assign(mirvane, {
    eventBus: new EventEmitter(),
    tooltipManager: new TooltipManager(),
    boardRewards: { makeUnitPicture: (unit: never) => makeUnitImage(unit, { preferStatic: true }) },
  } as unknown as Partial<Mirvane>);
  // Twenty-five ones in binary, 33554431, a bit for each level. The same mask in `rewards` and
  // `premiumRewards` makes two times 25.
  const all = 2 ** 25 - 1;
  const details = { premium: 1, rewards: all, premiumRewards: all, progress: 1e9 };
  const record = { type: '44_40', parentType: 40, collectItemName: 'star' };
  return new PassMissionLogic({ type: record.type, record, details } as unknown as Mission);
}

export const passEntries: BenchEntry[] = [
  {
    name: 'opening a pass of 25 levels',
    budget: { milliseconds: 80 },
    async prepare() {
      // Made once, outside the callback, so that the callback only builds the view.
      const logic = await preparePass();
      return openAgain((scene) => scene.addChild(PassProgress.create(logic, WIDTH)));
    },
  },
  {
    name: 'scrolling a pass of 25 levels',
    budget: { milliseconds: 2 },
    async prepare() {
      const scene = new Scene();
      const { scroll } = scene.addChild(PassProgress.create(await preparePass(), WIDTH));
      director.runSceneNow(scene);
      return swipe(scroll, 'x');
    },
  },
];
