import { readdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { build, defineConfig, type Plugin } from 'vite';
import { channelFiles } from './scripts/channelFiles.ts';
import { directImports } from './scripts/directImports.ts';
import { manifestPlugin } from './scripts/manifestPlugin.ts';
import { defineSettings, ownSettings } from './scripts/operatorSettings.ts';
import { pageParts } from './scripts/pageParts.ts';
import { portOf } from './scripts/port.mjs';
import { getServerAddress } from './scripts/server/address.ts';
import { sourcesPlugin } from './scripts/sourcesPlugin.ts';
import { unusedParts } from './scripts/unusedParts.ts';
import { completeSettings } from './src/boot/config/operator.ts';
import { pageConfig, VERSION } from './src/boot/config/page.ts';

const path = (name: string) => fileURLToPath(new URL(name, import.meta.url));
const pages = readdirSync(path('pages'), { recursive: true, encoding: 'utf8' }).filter((name) =>
  name.endsWith('.html'),
);
const port = portOf(path('.'));

/** Outside of its root the server watches single files, and loses each that git replaces. */
const watchSources: Plugin = {
  name: 'watch-sources',
  configureServer: ({ watcher }) => void watcher.add(path('src')),
};

/** Players open no other page. */
const isForPlayers = (page: string) => page === 'index.html';
const DEVELOPERS = 'developers';

/** Builds the other pages by themselves, or players would bring along what only these use. */
const developersPages: Plugin = {
  name: 'developers-pages',
  apply: (_, { command, mode }) => command === 'build' && mode !== DEVELOPERS,
  async closeBundle() {
    const { outDir } = this.environment.config.build;
    const configFile = path('vite.config.ts');
    await build({
      ...{ configFile, mode: DEVELOPERS, logLevel: 'warn' },
      build: { outDir, emptyOutDir: false, copyPublicDir: false },
    });
  },
};

/** By it an open page learns that a newer game lies beside it. */
const versionFile: Plugin = {
  name: 'version-file',
  generateBundle() {
    this.emitFile({ type: 'asset', fileName: 'version.json', source: JSON.stringify({ version: VERSION }) });
  },
};

const settings = completeSettings(ownSettings);

export default defineConfig(({ mode }) => ({
  plugins: [
    watchSources,
    unusedParts(),
    directImports,
    developersPages,
    versionFile,
    manifestPlugin(path('generated')),
    sourcesPlugin(path('.cache/content/sources.json')),
    pageParts(path('pages'), path('generated'), settings),
    mode !== DEVELOPERS && channelFiles(path('pages'), path('generated'), settings),
  ],
  define: defineSettings(ownSettings),
  root: path('pages'),
  base: './',
  publicDir: path('generated'),
  cacheDir: path('.cache/vite'),
  server: {
    port,
    host: 'localhost',
    fs: { allow: [path('.')] },
    // "npm run server" answers there.
    proxy: {
      [pageConfig('zelvora', '').restApiURL!]: getServerAddress().origin,
      '/log/': getServerAddress().origin,
      '/timestart/': getServerAddress().origin,
    },
  },
  preview: { port, strictPort: true, host: 'localhost' },
  build: {
    outDir: path('dist'),
    emptyOutDir: true,
    // Phones that are no longer updated stay at these.
    target: ['safari15.4', 'chrome94', 'firefox93'],
    chunkSizeWarningLimit: 4000,
    // The page names the scripts of the start. A list of what each later one needs would make them larger.
    modulePreload: {
      polyfill: false,
      resolveDependencies: (_file, files, { hostType }) => (hostType === 'html' ? files : []),
    },
    rolldownOptions: {
      // Fields that old browsers cannot have are set, which is shorter and much quicker than defining them.
      transform: { assumptions: { setPublicClassFields: true } },
      input: pages
        .filter((name) => isForPlayers(name) === (mode !== DEVELOPERS))
        .map((name) => path(`pages/${name}`)),
      output: {
        // Nearly half of their functions run before the first board stands. Browsers that know this line compile them
        // while the scripts are on their way, side by side, and not one by one when the game calls them.
        postBanner: ({ name }) => (/^(framework|start)$/.test(name) ? '//# allFunctionsCalledOnLoad' : ''),
        codeSplitting: {
          groups: [
            {
              name: 'framework',
              tags: ['$initial'],
              test: /node_modules|src[\\/](engine|boot|framework)[\\/]/,
              priority: 1,
            },
            { name: 'start', tags: ['$initial'], test: (id) => !id.startsWith(path('pages')) },
            // Apps and pages of networks need some of them before the first board.
            { name: 'widgets', test: /src[\\/](framework|features[\\/]social[\\/]FbButton)/ },
            { name: 'late', test: /src[\\/](features[\\/](?!clans|monetisation|social|sync)|merge)/ },
          ],
        },
      },
    },
  },
}));
