/*
 * Adds to a build the files that social networks fetch from the game's server. The plugin reads
 * the finished host page, and its source decides what is emitted. For Facebook, productPages
 * merges the page's settings into the product catalogue and writes one HTML page per language and
 * sold product, with texts from the packed content. For Fotostrana, files already generated are
 * copied under another folder. The content build must therefore have run before.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';
import { override } from '../src/boot/base/overriding.ts';
import type { OperatorSettings } from '../src/boot/config/operator.ts';
import { type HostPageSettings, pageConfig } from '../src/boot/config/page.ts';
import { createProducts } from '../src/features/shop/catalogue.ts';
import type { ProductRecord } from '../src/features/shop/ProductRecord.ts';
import { facebookPage } from '../src/features/shop/storeIds.ts';
import { escapeText, fillSettings, readHostPage } from './hostPage.ts';

type Texts = Readonly<Record<string, string | string[]>>;

/** The texts of a language, as the content build has packed them. */
function readTexts(generated: string, language: string): Texts {
  const folder = join(generated, `res/packed/language_${language}/high`);
  // The file is found by its ending, so its name may vary. A missing folder and a folder without
  // such a file end in the same error.
  const file = existsSync(folder) && readdirSync(folder).find((name) => name.endsWith('.json'));
  if (!file) throw new Error(`There are no texts in "${language}": run "npm run content".`);
  return JSON.parse(readFileSync(join(folder, file), 'utf8')).common_json;
}

/** What the network shows of a product before it is paid for. */
function writeProductPage(
  { title = '', description = '', image = '', price = 0 }: ProductRecord,
  { address, language, server, texts }: { address: string; language: string; server: string; texts: Texts },
): string {
  // A key without a text is shown as it is. Soft hyphens are dropped, and escaping comes last, so
  // the result can go into both attributes and elements.
  const say = (key: string) => escapeText(String(texts[key] ?? key).replaceAll('\u00ad', ''));
  const picture = escapeText(server + image);
  // These values are written into the tags unchanged, so whatever is added here must be escaped
  // already.
  const facts = {
    'og:type': 'og:product',
    'og:url': escapeText(server + address),
    'og:title': say(title),
    'og:description': say(description),
    'og:image': picture,
    'product:price:amount': price.toFixed(2),
    'product:price:currency': 'USD',
  };
  return `<!doctype html>
<html lang="${language}" prefix="og: http://ogp.me/ns# product: http://ogp.me/ns/product#">
  <head>
    <meta charset="utf-8" />
    <title>${say(title)}</title>
${Object.entries(facts)
  .map(([name, value]) => `    <meta property="${name}" content="${value}" />`)
  .join('\n')}
  </head>
  <body>
    <h1>${say(title)}</h1>
    <img alt="" src="${picture}" />
    <p>${say(description)}</p>
  </body>
</html>
`;
}

/** By their paths: a page for each language of each thing that Facebook sells. */
export function productPages(
  page: HostPageSettings,
  textsOf: (language: string) => Texts,
): Record<string, string> {
  const { projectName, source, ...own } = page;
  const config = pageConfig(projectName, source, own);
  // Without languages no page is made. Without a deployment the addresses in the pages start at
  // the path, with no server before it.
  const { debugMode, deployment: server = '', languages = [], products: changes = {} } = config;
  const products = override(createProducts({ ...config, name: projectName }), changes as object);
  const isSold = ({ projects }: ProductRecord) => !projects || projects.includes(projectName);
  // Withdrawn products are false and drop out here, before their fields are read. A product that
  // lists no projects is sold in all of them.
  const sold = Object.values(products).filter((product) => product && isSold(product));
  return Object.fromEntries(
    languages.flatMap((language) => {
      const texts = textsOf(language);
      return sold.flatMap((product) => {
        if (!product.id?.facebook) return [];
        // The address starts with a slash, which og:url needs after the server's name. The slash
        // is cut off for the key, because names of emitted files are relative: "/res/x.html"
        // becomes "res/x.html".
        const address = facebookPage(product.id.facebook, language, debugMode);
        return [[address.slice(1), writeProductPage(product, { address, language, server, texts })]];
      });
    }),
  );
}

/**
 * What a network reads from the game's server, beside the game: only a build for its pages has it. A page without a
 * source may be opened by any of them.
 */
export function channelFiles(pages: string, generated: string, settings: OperatorSettings): Plugin {
  return {
    name: 'channel-files',
    apply: 'build',
    generateBundle() {
      const page = readHostPage(fillSettings(readFileSync(join(pages, 'index.html'), 'utf8'), settings));
      // An empty source matches every network, so such a build gets the files of both. If no host
      // page could be read, nothing matches, which is why page! is sound below.
      const isFor = (source: string) => page && ['', source].includes(page.source);
      if (isFor('facebook')) {
        // This is a warning and no error: the pages are still emitted.
        if (!page!.deployment) this.warn('Facebook sells nothing while operator.json names no "deployment".');
        const files = productPages(page!, (language) => readTexts(generated, language));
        for (const [fileName, source] of Object.entries(files))
          this.emitFile({ type: 'asset', fileName, source });
      }
      if (isFor('fotostrana')) {
        // Reading fails when this folder does not exist, and each entry in it must be a file, not
        // a folder.
        const folder = join(generated, 'res/fbproducts');
        for (const name of readdirSync(folder))
          this.emitFile({
            type: 'asset',
            fileName: `res/fsproducts/${name}`,
            source: readFileSync(join(folder, name)),
          });
      }
    },
  };
}
