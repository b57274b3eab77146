import { getRequestParameters } from '../../engine/util/page.ts';
import type { ProductTable } from '../../features/shop/ProductRecord.ts';
import { type NetworkSettings, networkSettings } from './networks.ts';
import type { PageConfig } from './page.ts';
import { projectDefaults } from './projectDefaults.ts';
import { type ImageFontEntry, projects } from './projects.ts';

/** The configuration of the running game: the host page's object, completed. */
export interface Config extends Omit<PageConfig, keyof NetworkSettings | 'products'>, NetworkSettings {
  /** The project's key; records in the storage begin with it. */
  name: string;
  prefix: string;
  restApiURL: string;
  staticUrl: string;
  languages: string[];
  leagues: (number | false)[];
  /** Developers see its leaders. */
  developmentServer?: string;
  dictionaries: Record<string, string>;
  fonts: ImageFontEntry[];
  /** What is sold for money; the page's changes of it until payments have started. */
  products: ProductTable;
  /** The source in the page's address; stands in where the page names none. */
  requestParamSource?: string;
  /** What the kit of Instant Games calls the platform it runs on. */
  platform?: string;
  /** Known once the page has been asked whether it shows such pictures. */
  webpSupport?: boolean;
}

/** The parts of the page's address that the configuration reads. */
export interface PageAddress {
  search: string;
  hash: string;
}

/** Completes the host page's own object in place. */
export function deriveConfig(page: PageConfig, address: PageAddress): Config {
  const key = page.projectName;
  const project = projects[key];
  if (!project) throw new Error(`No project ${key}`);
  const defaults = projectDefaults(project);
  const config = Object.assign(page, {
    name: key,
    prefix: key,
    restApiURL: `/${key}-rest`,
    staticUrl: page.staticUrl ?? '',
    languages: page.languages ?? defaults.languages,
    leagues: page.leagues ?? defaults.leagues,
    dictionaries: page.dictionaries ?? defaults.dictionaries,
    fonts: page.fonts ?? defaults.fonts,
    products: page.products ?? {},
    ...networkSettings(project, Boolean(page.debugMode), page.useStandAppId),
  }) as Config;
  if (config.debugMode && 'dropDebugMode' in getRequestParameters(address.hash)) config.debugMode = false;
  config.requestParamSource = getRequestParameters(address.search).source;
  return config;
}

export function effectiveSource(config: Config): string {
  return config.source || config.requestParamSource || '';
}
