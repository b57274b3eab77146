/*
 * Turns the ids in a project's network sections into page addresses and into the settings that the
 * network adapters read. Both generators walk the networks that listNetworks lets through and
 * choose between production and staging ids by the same rule, isStaging. networkSettings calls
 * generateNetworkLinks first and copies most of its addresses from there. A network that neither
 * switch knows is passed over silently.
 */
import type { AdjustSettings } from './operator.ts';
import type { NetworkSection, Project } from './projects.ts';

/**
 * The keys are platform sources rather than network names: ok, vk, mm and mbga each give two
 * links. Networks without a published application have no key, whereas xsolla is there in every
 * case, if need be as an empty string.
 */
export type NetworkLinks = Partial<
  Record<
    | 'facebook'
    | 'android'
    | 'amazon'
    | 'ios'
    | 'instant'
    | 'web_ok'
    | 'mobile_ok'
    | 'web_vk'
    | 'mobile_vk'
    | 'web_mm'
    | 'mobile_mm'
    | 'mbga'
    | 'sp_mbga'
    | 'draugiem'
    | 'fotostrana'
    | 'yandex'
    | 'gdcom'
    | 'plng'
    | 'xsolla',
    string
  >
>;

/** What the adapters of the networks read from the configuration. */
export interface NetworkSettings {
  /** Addresses for rating the game, by the platform's source. */
  rate: { urls: Record<string, string> };
  /** The product's community pages, by the platform's source, with "default" for all others. */
  helpURL: Record<string, string>;
  plugin?: { facebook: { status: true; version: string; appId: string } };
  facebook?: { url: string };
  android?: { url: string; unityGameId?: string; myTarget?: { rewarded: number } };
  amazon?: { url: string; adjust?: Partial<AdjustSettings> };
  ios?: { url: string };
  instantAds?: { rewarded: string; interstitial: string };
  instant?: { appId: string };
  mobile_ok?: { url: string; appId: string };
  web_ok?: { url: string };
  /**
   * The group at ok; the other networks' groups appear only inside the addresses of helpURL.
   */
  groupId?: string;
  vk?: { url: string; appId: string };
  myMailRu?: { url: string; appId: string };
  mbga?: { url: string };
  sp_mbga?: { url: string };
  draugiem?: { url: string };
  gdcom?: { appId: string };
  fotostrana?: { url: string; appId: string };
  yandex?: { appId: string };
  mygames?: { appId: string; gcId?: string };
}

const hosts = {
  facebook: 'https://www.facebook.com',
  facebookApps: 'https://apps.facebook.com',
  ok: 'https://ok.ru',
  okMobile: 'https://m.ok.ru',
  vk: 'https://vk.com',
  vkMobile: 'https://m.vk.com',
  mm: 'https://my.mail.ru',
  mmMobile: 'https://m.my.mail.ru',
  mbga: 'http://mbga.jp',
  mbgaSandbox: 'http://sb.mbga.jp',
  mbgaPhone: 'http://sp.mbga.jp',
  draugiem: 'https://www.draugiem.lv',
  fotostrana: 'https://fotostrana.ru',
  yandex: 'https://yandex.com',
  gameDistribution: 'https://revision.gamedistribution.com',
};

/**
 * The app stores know a game by these fields; every other network goes by appId.
 */
const identifyingFields: Record<string, 'package' | 'id'> = { android: 'package', ios: 'id', amazon: 'id' };

/** The networks on which a project is published. */
export function listNetworks(project: Project): string[] {
  // An empty id counts as unpublished, like a missing one. So a section can stay in the project
  // with its id left blank, and no link or setting comes of it.
  return Object.keys(project.networks).filter(
    (name) => project.networks[name]![identifyingFields[name] ?? 'appId'],
  );
}

function isStaging(name: string, section: NetworkSection, staging: boolean): boolean {
  // mbga has a sandbox host instead of a second application, so it needs no staging id. Any other
  // network stays in production until its section names one, even in debug mode.
  return staging && (name === 'mbga' || Boolean(section.stand?.appId));
}

/** The addresses of a project's pages on all its networks. */
export function generateNetworkLinks(project: Project, staging: boolean): NetworkLinks {
  // Only a missing address becomes the empty string here.
  const links: NetworkLinks = {
    xsolla: (staging ? project.basic.stand?.staticUrl : project.basic.staticUrl) ?? '',
  };
  for (const name of listNetworks(project)) {
    const section = project.networks[name]!;
    const inStaging = isStaging(name, section, staging);
    const production = section.appId ?? '';
    // For mbga in staging there may be no staging id, and the production id is used. With ids 11
    // and 22, facebook gets 22 in staging and 11 otherwise.
    const appId = (inStaging && section.stand?.appId) || production;
    switch (name) {
      case 'facebook':
        // The shortname belongs to the production application, so staging has to link by id. In
        // production an empty shortname falls back to the id.
        links.facebook = `${hosts.facebookApps}/${inStaging ? appId : section.shortname || appId}`;
        break;
      case 'android':
        links.android = `https://play.google.com/store/apps/details?id=${section.package}`;
        break;
      case 'amazon':
        links.amazon = `https://www.amazon.com/dp/${section.id}`;
        break;
      case 'ios':
        links.ios = `https://apps.apple.com/app/id${section.id}`;
        break;
      case 'instant':
        links.instant = appId;
        break;
      case 'ok': {
        const path = `/game/${inStaging ? appId : section.shortname}`;
        links.web_ok = hosts.ok + path;
        links.mobile_ok = hosts.okMobile + path;
        break;
      }
      case 'vk': {
        // Staging gives "/app" and the id, production the shortname alone: "/game" for the
        // shortname "game".
        const path = inStaging ? `/app${appId}` : `/${section.shortname}`;
        links.web_vk = hosts.vk + path;
        links.mobile_vk = `vk://vk.com${path}`;
        break;
      }
      case 'mm':
        links.web_mm = `${hosts.mm}/apps/${appId}`;
        links.mobile_mm = `${hosts.mmMobile}/apps/${appId}`;
        break;
      case 'mbga':
        // Staging changes the host alone; the game's id is the same in the sandbox.
        links.mbga = `${inStaging ? hosts.mbgaSandbox : hosts.mbga}/game/${production}/play`;
        links.sp_mbga = `${hosts.mbgaPhone}/_pf_install?game_id=${production}`;
        break;
      case 'draugiem':
        // Ids that begin with a number other than 0 lie below "applications/", names directly
        // below the host: "11" gives "/applications/11", "word" gives "/word". A name that starts
        // with such a digit would count as a number.
        links.draugiem = `${hosts.draugiem}/${Number.parseInt(appId, 10) ? 'applications/' : ''}${appId}`;
        break;
      case 'fotostrana':
        links.fotostrana = `${hosts.fotostrana}/app/${appId}`;
        break;
      case 'yandex':
        links.yandex = `${hosts.yandex}/games/play/${appId}`;
        break;
      case 'gdcom':
      case 'plng':
        // Both networks share one form of address, and their names serve as the keys.
        links[name] = `${hosts.gameDistribution}/${appId}`;
        break;
    }
  }
  return links;
}

/** The settings of every network on which the project is published; staging applications in debug mode. */
export function networkSettings(project: Project, debug: boolean, useStandAppId = false): NetworkSettings {
  const settings: NetworkSettings = { rate: { urls: {} }, helpURL: {} };
  // The same objects as in `settings`, so what the cases below write to them is part of the
  // result.
  const { rate, helpURL } = settings;
  // Made with the same `debug`, so addresses and ids agree on staging. Each `!` on a link below
  // relies on both loops walking the same list of networks: a case that reads a link needs its
  // counterpart in generateNetworkLinks.
  const links = generateNetworkLinks(project, debug);
  for (const name of listNetworks(project)) {
    const section = project.networks[name]!;
    // Undefined outside staging, which makes the next id the production one.
    const stand = isStaging(name, section, debug) ? section.stand : undefined;
    const production = section.appId ?? '';
    const appId = stand?.appId || production;
    const { groupId } = section;
    switch (name) {
      case 'facebook':
        // useStandAppId reaches this id alone: with debug off the plugin gets 22 while the address
        // of the game still leads to the production application.
        settings.plugin = {
          facebook: {
            status: true,
            version: 'v3.3',
            appId: (useStandAppId && section.stand?.appId) || appId,
          },
        };
        settings.facebook = { url: links.facebook! };
        // Fills the entry for sources without a community page of their own, so a project without
        // facebook has no such fallback.
        helpURL.default = `${hosts.facebook}/${groupId}`;
        break;
      case 'android':
        settings.android = {
          url: links.android!,
          unityGameId: section.unityGameId,
          myTarget: section.myTarget,
        };
        rate.urls.android = `market://details?id=${section.package}`;
        break;
      case 'amazon':
        settings.amazon = { url: links.amazon!, adjust: section.adjust };
        // The store's app finds the game by its package, while the web link above goes by its id.
        rate.urls.amazon = `amzn://apps/android?p=${section.package}`;
        break;
      case 'ios':
        settings.ios = { url: links.ios! };
        rate.urls.ios = `itms-apps://itunes.apple.com/app/id${section.id}`;
        break;
      case 'instant':
        // The placements carry the production id as their prefix in staging too, although
        // `instant` below then holds the staging id.
        settings.instantAds = {
          rewarded: `${production}_${section.rewarded}`,
          interstitial: `${production}_${section.interstitial}`,
        };
        settings.instant = { appId };
        helpURL.instant = `${hosts.facebook}/${groupId}`;
        break;
      case 'ok':
        settings.mobile_ok = { url: links.mobile_ok!, appId };
        settings.web_ok = { url: links.web_ok! };
        // Stands at the top level of the settings, not inside the ok entries.
        settings.groupId = groupId;
        // The like buttons take the group's id back out of this address.
        helpURL.web_ok = `${hosts.ok}/group/${groupId}`;
        helpURL.mobile_ok = `${hosts.okMobile}/group/${groupId}`;
        break;
      case 'vk':
        settings.vk = { url: links.web_vk!, appId };
        helpURL.web_vk = `${hosts.vk}/${groupId}`;
        helpURL.mobile_vk = `${hosts.vkMobile}/${groupId}`;
        break;
      case 'mm':
        settings.myMailRu = { url: links.web_mm!, appId };
        helpURL.web_mm = `${hosts.mm}/community/${groupId}`;
        helpURL.mobile_mm = `${hosts.mmMobile}/community/${groupId}`;
        break;
      case 'mbga':
        settings.mbga = { url: links.mbga! };
        settings.sp_mbga = { url: `${production}-4` };
        helpURL.mbga = `${hosts.mbga}/group/${groupId}`;
        helpURL.sp_mbga = `${hosts.mbgaPhone}/_grp_view?g=${groupId}`;
        break;
      case 'draugiem':
        settings.draugiem = { url: links.draugiem! };
        helpURL.draugiem = `${hosts.draugiem}/${groupId}`;
        break;
      case 'gdcom':
        // The production id in debug mode as well, as for yandex and mygames below.
        settings.gdcom = { appId: production };
        break;
      case 'fotostrana':
        settings.fotostrana = { url: links.fotostrana!, appId };
        helpURL.fotostrana = `${hosts.fotostrana}/public/${groupId}`;
        break;
      case 'yandex':
        settings.yandex = { appId: production };
        break;
      case 'mygames':
        // This network has no link and no community page; its adapter gets nothing but the two
        // ids.
        settings.mygames = { appId: production, gcId: section.gcId };
        break;
    }
  }
  return settings;
}
