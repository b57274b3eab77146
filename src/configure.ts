import { bundles as briefBundles, buildConfig, fileSizes, unitAnchors } from 'virtual:manifest';
import { deriveConfig } from './boot/config/Config.ts';
import type { PageConfig } from './boot/config/page.ts';
import { detectSystem } from './boot/native/system.ts';
import { readAnchors } from './boot/resources/briefAnchors.ts';
import { readBundles } from './boot/resources/briefBundles.ts';
import { readSizes } from './boot/resources/briefSizes.ts';
import { bundles, useBundles } from './boot/resources/bundles.ts';
import { connectResources } from './boot/resources/connectResources.ts';
import { installImports } from './boot/resources/importScript.ts';
import { loadingHooks } from './boot/resources/loadingHooks.ts';
import { addStaticUrl } from './boot/resources/ResourceProcessor.ts';
import { loader } from './engine/Loader.ts';
import { installUnitStyles } from './expeditions/product/units.ts';
import { installStyles } from './installStyles.ts';
import { areJourneysNear, fetchJourneyFiles } from './journeyFiles.ts';
import { mirvane } from './mirvane.ts';

async function prepareLateScripts(): Promise<void> {
  const [{ installLateStyles }, { installLateWidgets }] = await Promise.all([
    import('./installLateStyles.ts'),
    import('./installLateWidgets.ts'),
    fetchJourneyFiles(),
  ]);
  installLateStyles();
  installLateWidgets();
}

/** What happens while the game script loads: everything is known afterwards, nothing has been made or fetched. */
export function configure(page: PageConfig): void {
  installImports();
  mirvane.config = deriveConfig(page, location);
  detectSystem(mirvane.config, location, navigator);
  useBundles(readBundles(briefBundles), buildConfig);
  loader.sizes = readSizes(fileSizes, bundles);
  addStaticUrl();
  connectResources();
  loadingHooks.prepareFirstScene = async () => {
    if (areJourneysNear()) await fetchJourneyFiles();
  };
  loadingHooks.prepareLateScripts = prepareLateScripts;
  installStyles(mirvane.config.orientation);
  installUnitStyles(readAnchors(unitAnchors));
}
