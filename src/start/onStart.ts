import { setupResolution } from '../boot/base/resolution.ts';
import { checkWebpSupport } from '../boot/base/webp.ts';
import { mark } from '../boot/mark.ts';
import { isAppleApp, system } from '../boot/native/system.ts';
import { webkitMessage } from '../boot/native/webkitMessage.ts';
import { offerReload } from '../boot/pageNotice.ts';
import { Bundle } from '../boot/resources/Bundle.ts';
import { resolutions } from '../boot/resources/bundles.ts';
import { loadingHooks } from '../boot/resources/loadingHooks.ts';
import { calcAlwaysNeed, calcProbablyNeed } from '../boot/resources/ResourceProcessor.ts';
import { director } from '../engine/Director.ts';
import { host, type TimerId } from '../engine/host.ts';
import { once, wait } from '../engine/util/callbacks.ts';
import { throwAsync } from '../engine/util/throwAsync.ts';
import { Plot } from '../features/hud/Plot.ts';
import { SocialManager } from '../features/social/SocialManager.ts';
import { Messages } from '../framework/core/Messages.ts';
import { Settings } from '../framework/core/Settings.ts';
import { Spine } from '../framework/ui/views/Spine.ts';
import { initialize } from '../levels/initialize.ts';
import { mirvane } from '../mirvane.ts';
import { createGlobalObjects, type ServiceRow } from './createGlobalObjects.ts';
import { LoaderScene } from './LoaderScene.ts';

/** How long the first synchronisation may take, from when platform and social network have answered. */
const SYNC_LIMIT = 3000;
/** A player who has signed in on a new device waits longer for what was played on another. */
const SYNC_LIMIT_OF_NEW_DEVICE = 10_000;

/** The host page measures how long the player has waited. */
interface StartPage {
  logTimeStart?: { save(seconds?: number): void };
  logTimeStartTimeout?: TimerId;
}

const initializedQueue: (() => void)[] = [];

export function whenAllInitialized(callback: () => void): void {
  if (mirvane.allInitialized) callback();
  else initializedQueue.push(callback);
}

export function afterAllLoadingFinish(): void {
  mirvane.allInitialized = true;
  for (const callback of initializedQueue.splice(0))
    try {
      callback();
    } catch (error) {
      throwAsync(error);
    }
}

/** A step that the loader calls back: without it the player would look at the loading picture for ever. */
function orOfferReload(step: () => void): () => void {
  return () => {
    try {
      step();
    } catch (error) {
      offerReload();
      throw error;
    }
  };
}

/**
 * From the loaded game script to the first scene. Over when the first files have been asked for; answers whether
 * there will be anything to see.
 */
export async function onStart(services: readonly ServiceRow[]): Promise<boolean> {
  document.title = mirvane.config.title ?? '';
  mirvane.allInitialized = false;
  mirvane.whenAllInitialized = whenAllInitialized;
  mirvane.loaderScene = LoaderScene;
  loadingHooks.firstSceneBundles = () => [...Plot.firstScene().listBundles()];
  const isNewPlayer = createGlobalObjects(services);
  mark('services');
  if (isAppleApp()) webkitMessage('viewController', { action: 'askPermissions' });

  // The first synchronisation, the platform with the social network, and the files may come in any order.
  const ready = wait(
    3,
    orOfferReload(() => loadTexts(isNewPlayer)),
  );
  const synchronized = once(ready);
  if (mirvane.flags.norest || !mirvane.synchronizer) synchronized();
  else mirvane.synchronizer._onceFirstSyncCompletedListener = synchronized;

  const answered = wait(
    2,
    orOfferReload(() => {
      onPlatformsAnswered(synchronized);
      ready();
    }),
  );
  mirvane.platform.initialize(answered);
  mirvane.social.initialize(answered);

  await Promise.all([new Promise(checkWebpSupport), loadingHooks.prepareFirstScene()]);
  setupResolution();
  mirvane.wideMode.refresh();
  if (!canShowPictures()) {
    offerReload('noPictures');
    return false;
  }
  Spine.prepare();
  const urls = calcProbablyNeed().flatMap((name) => new Bundle(name).listUrls());
  const loadBundles = orOfferReload(() => loadNeededBundles(ready));
  LoaderScene.keepCanvasHidden();
  director.runSceneNow(new LoaderScene(urls, loadBundles).start());
  return true;
}

/** An app brings pictures of one kind only. */
function canShowPictures(): boolean {
  const resolution = resolutions[mirvane.settings.calcResolution() ?? ''];
  return !system.isNative || mirvane.config.webpSupport !== false || !resolution?.webp;
}

function loadNeededBundles(onDone: () => void): void {
  mark('files');
  mirvane.bundleLoader.loadBundles(calcAlwaysNeed(), {
    waitNoSounds: true,
    onSuccess: () => {
      mark('bundles');
      reportStartTime();
      onDone();
    },
    onFailure: () => offerReload(),
  });
}

function reportStartTime(): void {
  const page = globalThis as StartPage;
  if (system.isNative || !page.logTimeStart) return;
  host.clearTimeout(page.logTimeStartTimeout);
  page.logTimeStart.save();
}

function onPlatformsAnswered(synchronized: () => void): void {
  const { config, social, platform, user, synchronizer, versionChecker } = mirvane;
  const isLoggedIn = social.isInitialized() && social.isLoggedIn();
  if (!config.importMode) {
    const isNewDevice = isLoggedIn && user.level === 0 && user.episode === 0;
    host.setTimeout(synchronized, isNewDevice ? SYNC_LIMIT_OF_NEW_DEVICE : SYNC_LIMIT);
  }
  mirvane.channel.sides?.createLikeButtons();
  versionChecker.check();
  if (isLoggedIn && SocialManager.onLogin()) return;
  // A network that kept silent for too long may know the player after all.
  if (!social.isInitialized())
    social.whenInitialized('start', () => {
      if (mirvane.social.isLoggedIn()) SocialManager.onLogin();
    });
  const deviceId = platform.getDeviceId();
  if (deviceId) user.setId(deviceId);
  synchronizer?.syncWhenReady();
}

function loadTexts(isNewPlayer: boolean): void {
  const { settings, config, channel } = mirvane;
  channel.sides?.createLinks();
  const language = Settings.getDefaultLanguage();
  if (isNewPlayer && settings.language !== language && !config.importMode) settings.setLanguage(language);
  Messages.preload(settings.language, orOfferReload(afterResourceLoaded));
}

export function afterResourceLoaded(): void {
  mark('texts');
  document.title = Messages.get(mirvane.config.title);
  initialize();
  mirvane.meta.distract({
    focus: 'afterAllLoadingFinish',
    actions: [
      (done) => {
        mirvane.meta.onFlowFailed = () => offerReload();
        LoaderScene.showCanvas();
        afterAllLoadingFinish();
        // An account that is to be deleted goes no further.
        mirvane.userDelete.checkDeletion(done);
      },
      (done) => Plot.onStartup(done),
    ],
  });
}
