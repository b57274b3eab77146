/**
 * Gives types to three virtual modules that are imported by name, not by path. The types come
 * through inline import() forms, because a top-level import would turn these ambient declarations
 * into augmentations of existing modules.
 */
declare module 'virtual:sources' {
  const sources: import('./boot/resources/formats.ts').ContentSources;
  export default sources;
}
declare module 'virtual:manifest' {
  export const bundles: import('./boot/resources/briefBundles.ts').BriefBundles;
  export const buildConfig: import('./boot/resources/formats.ts').BuildConfig;
  export const unitAnchors: import('./boot/resources/briefAnchors.ts').BriefAnchors;
  /** Kilobytes of the files in the order of the bundles. */
  export const fileSizes: readonly number[];
}
declare module 'virtual:journeys' {
  export const bundles: import('./boot/resources/briefBundles.ts').BriefBundles;
  export const unitAnchors: import('./boot/resources/briefAnchors.ts').BriefAnchors;
}
