/*
 * Times the list of levels of a growth fund, first building it and then scrolling it. prepareFund
 * sets up font, services, pictures and the parts of mirvane listed there, and returns a fund whose
 * info has been updated. One fund serves all frames of an entry; when opening is timed, only the
 * view is made again.
 */
import { useManifest } from '../../src/boot/resources/bundles.ts';
import { director } from '../../src/engine/Director.ts';
import { EventEmitter } from '../../src/engine/EventEmitter.ts';
import { Scene } from '../../src/engine/Scene.ts';
import { GrowthFund } from '../../src/features/shop/fund/GrowthFund.ts';
import { GrowthFundLevels } from '../../src/features/shop/fund/GrowthFundLevels.ts';
import { TooltipManager } from '../../src/framework/ui/views/TooltipManager.ts';
import { WideMode } from '../../src/framework/ui/WideMode.ts';
import { type Mirvane, mirvane } from '../../src/mirvane.ts';
import type { BenchEntry } from './entries.ts';
import { prepareServices } from './island.ts';
import { loadFont } from './labels.ts';
import { openAgain } from './openAgain.ts';
import { makeBundles } from './pictures.ts';
import { swipe } from './swipe.ts';

const HEIGHT = 880;
const PICTURES = {
  growth_fund: ['lvl_bg', 'lvl_icon_bg', 'rubies_heap', 'checkmark', 'lock'],
  reward_icons: ['shop_gold_png'],
  buttons: [
    ...['small_button', 'small_button_on', 'small_button_off', 'small_blue_button', 'small_blue_button_on'],
    'gold_icon',
  ],
};

/** Half of the levels are reached, and some were claimed. */
async function prepareFund(): Promise<GrowthFund> {
  await loadFont();
  prepareServices();
  useManifest(makeBundles('fund', PICTURES), { resolutions: {} } as never);
  Object.assign(mirvane, {
    eventBus: new EventEmitter(),
    tooltipManager: new TooltipManager(),
    user: Object.assign(new EventEmitter(), { getVirtualLevel: () => 26 }),
    wideMode: new WideMode(),
  } as unknown as Partial<Mirvane>);
  const fund = new GrowthFund();
  fund.updateInfo(10);
  return fund;
}

export const fundEntries: BenchEntry[] = [
  {
    name: 'opening a growth fund of 49 levels',
    budget: { milliseconds: 60 },
    async prepare() {
      const fund = await prepareFund();
      return openAgain((scene) => scene.addChild(GrowthFundLevels.create(fund, HEIGHT)));
    },
  },
  {
    name: 'scrolling a growth fund of 49 levels',
    budget: { milliseconds: 1 },
    async prepare() {
      const scene = new Scene();
      // The fund is awaited before create is called, so the view finds the services in place. The
      // scene has to be running before the swipe starts.
      const { scroll } = scene.addChild(GrowthFundLevels.create(await prepareFund(), HEIGHT));
      director.runSceneNow(scene);
      return swipe(scroll, 'y');
    },
  },
];
