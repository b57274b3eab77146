/*
 * Puts prefixes before the manifest's paths and names the bundles to keep loaded or to fetch
 * early. addStaticUrl() changes the given entries in place, so later readers get the finished
 * addresses. calcProbablyNeed() builds on calcAlwaysNeed() and keeps only names that the manifest
 * knows.
 */
import { unique } from '../../engine/util/collections.ts';
import { mirvane } from '../../mirvane.ts';
import { system } from '../native/system.ts';
import { isPlayableAdvert } from '../shortcuts.ts';
import { bundles } from './bundles.ts';
import type { UrlValue } from './formats.ts';
import { isLink } from './links.ts';
import { loadingHooks } from './loadingHooks.ts';

function extensionOf(path: string): string {
  return /\.\w+$/.exec(path)?.[0] ?? '';
}

/**
 * A path that already contains the prefix stays as it is, so a second run does not double it.
 */
function addPrefix(prefix: string, path: string): string {
  if (isLink(path)) return path;
  return path.includes(prefix) ? path : prefix + path;
}

/**
 * A music value is replaced by a new object, while a list of sources is changed within the given
 * one.
 */
function withPrefix(prefix: string, value: UrlValue): UrlValue {
  if (typeof value === 'string') return addPrefix(prefix, value);
  if ('music' in value) return { music: addPrefix(prefix, value.music) };
  value.srcs = value.srcs.map((source) => addPrefix(prefix, source));
  return value;
}

/** Turns the manifest's paths into addresses: those of the content server on the web, relative ones in an app. */
export function addStaticUrl(staticUrl = mirvane.config.staticUrl, entries = bundles): void {
  const isPackaged = system.isNative && !system.isNativeFlight;
  const web = isPackaged ? '' : staticUrl;
  // Large pictures may be left out of an app's package.
  const external = isPackaged
    ? staticUrl.replace('html5-staging', 'external-staging').replace('html5', 'external')
    : '';
  for (const { urls, jsons, external: isExternal } of Object.values(entries)) {
    for (const [id, value] of web || external ? Object.entries(urls) : []) {
      const isPicture = typeof value === 'string' && ['.png', '.jpg', '.webp'].includes(extensionOf(value));
      // In a package web is empty: external pictures get the external address, and all other paths
      // stay relative. Elsewhere external is empty, so everything gets web.
      const prefix = (isExternal && isPicture && external) || web;
      if (prefix) urls[id] = withPrefix(prefix, value);
    }
    if (web)
      for (const [id, path] of Object.entries(jsons)) {
        const extension = extensionOf(path);
        // Other .json paths keep their form; levels counts as a file only if urls has an entry of
        // that name too.
        const isFile =
          extension === '.plist' ||
          extension === '.atlas' ||
          (extension === '.json' && id === 'levels' && urls.levels !== undefined);
        if (isFile) jsons[id] = addPrefix(web, path);
      }
    // Has to follow the loop over urls, so that jsons receives the paths with their prefixes. An
    // entry of the same id in jsons is overwritten.
    for (const [id, value] of Object.entries(urls))
      if (typeof value === 'string' && (value.endsWith('.plist') || value.endsWith('.atlas')))
        jsons[id] = value;
  }
}

/** The bundles that stay loaded for the whole run. */
export function calcAlwaysNeed(): string[] {
  const names = ['main'];
  if (mirvane.settings) names.push(`language_${mirvane.settings.language}`);
  if (mirvane.config.debugMode) names.push('dev_resources');
  return names;
}

/** The bundles whose files are worth fetching behind the loader scene. */
export function calcProbablyNeed(): string[] {
  if (isPlayableAdvert()) return [];
  const names = [
    ...calcAlwaysNeed(),
    ...loadingHooks.firstSceneBundles(),
    ...(mirvane.skins?.getBundles() ?? []),
  ];
  // Names may come from several sources, hence unique().
  return unique(names).filter((name) => bundles[name] && !bundles[name].noCache);
}
