declare module 'virtual:sources' {
  const sources: import('./boot/resources/formats.ts').ContentSources;
  export default sources;
}
declare module 'virtual:manifest' {
  export const bundles: import('./boot/resources/formats.ts').PackedManifest;
  export const buildConfig: import('./boot/resources/formats.ts').BuildConfig;
  export const unitAnchors: import('./boot/resources/formats.ts').UnitAnchors;
  /** Bytes by the names of the files. */
  export const fileSizes: Record<string, number>;
}
