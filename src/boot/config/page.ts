import { projectDefaults } from './projectDefaults.ts';
import { type ImageFontEntry, type ProjectSettings, projects } from './projects.ts';

/** The object `ccConfig` that a host page defines before any script of the game runs. */
export interface PageConfig extends ProjectSettings {
  projectName: string;
  version: string;
  /** Where the game is published: decides the platform, native or not, and whether there is a server. */
  source: string;
  /** Developer tools, failures that throw, shortened periods. */
  debugMode: number | boolean;
  /** The frames that are drawn each second stand in a corner. */
  showFPS: boolean;
  /** Frames a second. From 60 on each frame of the screen is one of the game. */
  frameRate: number;
  /** Requests go past any cache. */
  noCache: boolean;
  /** Id of the canvas element. */
  id: string;
  /** 1 takes the first generation of WebGL, as old devices have it; otherwise the best one that is there. */
  renderMode: number;
  jsModules?: string[];
  dictionaries?: Record<string, string>;
  restApiURL?: string;
  fonts?: ImageFontEntry[];
  useStandAppId?: boolean;
  androidStaging?: string;
  myTarget?: { rewarded: number };
  /** Starts the kit of the page's own portal. The build knows nothing of it: no other page may hold it. */
  privateKey?: string;
  /** The operator's account for adverts in web pages. */
  adBreaksClient?: string;
  /** Changes of the product table; false removes a product. */
  products?: Record<string, Record<string, unknown> | false>;
  importMode?: boolean;
  editorMode?: boolean;
  adminMode?: boolean;
  wysiwygMode?: boolean;
  /** The travel book offers every page. */
  demoMode?: boolean;
  nologin?: boolean;
  /** Pictures are taken of the page: no store links stand beside the game. */
  screenshotsMode?: boolean;
  /** The page is a task of a worker on this machine, who learns from its first error that it is over. */
  workerTaskId?: string;
}

/** Each release has its own: the first start of another one sends the player's whole game. */
export const VERSION = '1.315.6';

export function pageConfig(projectName: string, source: string, own: Partial<PageConfig> = {}): PageConfig {
  const project = projects[projectName];
  if (!project) throw new Error(`No project ${projectName}`);
  const { features: _, ...settings } = project.basic;
  const { languages, leagues, jsModules, dictionaries } = projectDefaults(project);
  return {
    version: VERSION,
    projectName,
    debugMode: 0,
    showFPS: false,
    frameRate: 60,
    noCache: false,
    id: 'gameCanvas',
    renderMode: 0,
    ...settings,
    languages,
    leagues,
    jsModules,
    dictionaries,
    restApiURL: `/${projectName}-rest`,
    source,
    ...own,
  };
}

/** What a host page says of itself before any script runs. */
export type HostPageSettings = Pick<PageConfig, 'projectName' | 'source'> & Partial<PageConfig>;

/** The page's own object, with all that it leaves out. */
export function readHostPage(): PageConfig {
  const { projectName, source, ...own } = (globalThis as unknown as { ccConfig: HostPageSettings }).ccConfig;
  return pageConfig(projectName, source, own);
}

/** The product: an app of the Android family, without a server. */
export const productPage = () => pageConfig('zelvora', 'ravave');
