import { pageLimits } from '../../boot/base/pageLayout.ts';
import { portals as settings } from '../../boot/config/portals.ts';
import { page } from '../../boot/platform/kits.ts';
import { PlatformManager } from '../../boot/platform/PlatformManager.ts';
import { loadChannel, loadOwnChannel } from '../../channels/loadChannel.ts';
import { kitScripts } from '../../channels/loadKit.ts';
import { askServer } from '../../channels/testPortals/askServer.ts';
import { KIT_HOST } from '../../channels/testPortals/gamePortals.ts';
import { playScript } from '../../channels/testPortals/playScript.ts';
import type { TestPortal } from '../../channels/testPortals/TestPortal.ts';
import { type PortalSource, testPortals } from '../../channels/testPortals/testPortals.ts';
import { host } from '../../engine/host.ts';
import { callFunc, wait } from '../../engine/util/callbacks.ts';
import { PaymentsManager } from '../../features/monetisation/payments/PaymentsManager.ts';
import { mirvane } from '../../mirvane.ts';

/** There the player can sign in while he plays. */
const WITH_SIGN_IN: readonly PortalSource[] = ['sp_mbga', 'kongregate', 'yandex', 'xsolla'];
/** Their pages have the kit already. */
const WITHOUT_SCRIPT: readonly PortalSource[] = ['web_ok', 'instant', 'mbga', 'mygames', 'xsolla'];
/** The server of this machine knows what was paid. */
const PAYMENTS = /^\/(payments|yandexpayments|instantpayments)\//;
/** Milliseconds. */
const ANSWER = 200;

let limits: typeof pageLimits | undefined;

/** Portals put bars above and below the game. */
export function removeBars(): void {
  const bars = document.querySelectorAll('.portal-bar');
  for (const bar of bars) bar.remove();
  if (bars.length > 0) Object.assign(pageLimits, limits);
}

/** Gives page and game back as they were. */
export let leavePortal = (): void => {};

/** Whatever the adapters of portals ask of page and game belongs to the test portal until it is left. */
function borrowGame(): void {
  const { channel, config, payments, platform, social, restClient, user, loaderScene } = mirvane;
  const { products } = config;
  const { id } = user;
  const { search } = location;
  const { load } = kitScripts;
  const { open } = window;
  leavePortal = () => {
    Object.assign(mirvane, { channel, payments, platform, social, restClient, loaderScene });
    config.products = products;
    delete config.privateKey;
    user.id = id;
    kitScripts.load = load;
    window.open = open;
    for (const name of ['FAPI', 'FBInstant', 'opensocial'] as const) delete page[name];
    history.replaceState(history.state, '', (search || '?') + location.hash);
    leavePortal = () => {};
  };
}

function useSettings(): void {
  for (const section of Object.values(settings)) if ('kit' in section) section.kit = 'test';
  settings.plinga.messages = 'test';
  settings.spMbga.sandboxKit = 'test';
  settings.fotostrana.kitHosts = [KIT_HOST];
  settings.xsolla.payStation = '/pay-station.html#';
  settings.draugiem.services = { gold500: 1, gold1800: 2 };
  settings.vk.attachment = 'photo-1_2';
  mirvane.config.privateKey = 'test';
}

/** The page becomes one of the portal, with a stand-in for its kit. Answers when the game would have gone on. */
export async function visitPortal(source: PortalSource): Promise<{ started: Promise<void> }> {
  leavePortal();
  borrowGame();
  useSettings();
  limits ??= { ...pageLimits };
  const portal: TestPortal = testPortals[source];
  const script = { ...playScript(), isKnown: !WITH_SIGN_IN.includes(source) };
  const query = new URLSearchParams(portal.address?.(script));
  history.replaceState(history.state, '', `?${query}${location.hash}`);
  kitScripts.load = (_url, { onSuccess } = {}) => {
    portal.install?.(script);
    onSuccess?.();
  };
  if (WITHOUT_SCRIPT.includes(source)) portal.install?.(script);

  const answer: typeof mirvane.restClient.get = (path, data = {}, onSuccess, onFailure) =>
    void host.setTimeout(() => {
      const question = { ...data };
      if (PAYMENTS.test(path)) askServer(path, question).then(onSuccess, onFailure as () => void);
      else onSuccess?.(portal.serve?.(script, path, question));
    }, ANSWER);
  const { config } = mirvane;
  const { source: own } = config;
  config.source = source;
  Object.assign(mirvane, {
    restClient: { getBase: () => '', sendRaw() {}, get: answer, post: answer },
    platform: PlatformManager.create(),
    loaderScene: { whenLoaded: callFunc },
  });
  config.source = own;
  // Whoever has no account yet gets that of the portal.
  mirvane.user.id = '__gallery';
  const { social } = await loadChannel(source);
  mirvane.social = social!()!;
  mirvane.channel = await loadOwnChannel(source);
  mirvane.payments = PaymentsManager.init();
  const started = new Promise<void>((done) => {
    const goOn = wait(2, done);
    mirvane.platform.initialize(goOn);
    mirvane.social.initialize(goOn);
    mirvane.payments!.initialize();
  });
  return { started };
}
