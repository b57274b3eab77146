import { buildConfig, bundles, fileSizes, unitAnchors } from 'virtual:manifest';
import { deriveConfig } from './boot/config/Config.ts';
import type { PageConfig } from './boot/config/page.ts';
import { detectSystem } from './boot/native/system.ts';
import { useManifest } from './boot/resources/bundles.ts';
import { connectResources } from './boot/resources/connectResources.ts';
import { addStaticUrl } from './boot/resources/ResourceProcessor.ts';
import { loader } from './engine/Loader.ts';
import { installUnitStyles } from './expeditions/product/units.ts';
import { RewardsListComponent } from './framework/rewards/RewardsListComponent.ts';
import { Tooltip } from './framework/ui/views/Tooltip.ts';
import { installStyles } from './installStyles.ts';
import { mirvane } from './mirvane.ts';

/** What happens while the game script loads: everything is known afterwards, nothing has been made or fetched. */
export function configure(page: PageConfig): void {
  mirvane.config = deriveConfig(page, location);
  detectSystem(mirvane.config, location, navigator);
  useManifest(bundles, buildConfig);
  loader.sizes = fileSizes;
  addStaticUrl();
  connectResources();
  installStyles(mirvane.config.orientation);
  installUnitStyles(unitAnchors);
  Tooltip.createRewards = (rewards, look) => RewardsListComponent.create({ ...rewards }, look);
}
