import { host } from '../../../engine/host.ts';
import { mirvane } from '../../../mirvane.ts';

/** What a report says in one line: when, where in the game, on what, and then its own parts. */
export function formatMessage(parts: readonly string[]): string {
  const line = [String(new Date(host.now())), ...tryToDescribe(), globalThis.navigator?.userAgent ?? '???'];
  const text = `${[...line, ...parts].join(' - ').replace(/\r\n|\r|\n/g, ' - ')} `;
  const folder = mirvane.config?.staticUrl;
  return folder ? text.replaceAll(folder, '') : text;
}

/** The very service that has failed may be asked. */
function tryToDescribe(): string[] {
  try {
    return describeGame();
  } catch (error) {
    return [`No description: ${error}`];
  }
}

/** An early error knows little of this: services come one after another. */
function describeGame(): string[] {
  const { environment, platform, config, user, paymentsHistory, settings, meta }: Partial<typeof mirvane> =
    mirvane;
  const level = config?.type === 'merge' ? user?.level : user?.episode;
  return [
    environment && `Screen: ${environment.getScreen()}`,
    platform && `Source: ${platform.source}`,
    config && `Name: ${config.name}`,
    config && `Title: ${config.title}`,
    config && `Version: ${config.version}`,
    config && `WebpSupport: ${config.webpSupport}`,
    environment && user && `Episode: ${environment.episodeNo}`,
    environment && user && `Level: ${environment.levelNo}`,
    user && `User Level: ${level}`,
    user && `User id: ${user.id}`,
    paymentsHistory && `Payer: ${paymentsHistory.classify()}`,
    settings && `Language: ${settings.language}`,
    meta && `Focus: ${meta.focus}`,
  ].filter((part) => part !== undefined);
}
