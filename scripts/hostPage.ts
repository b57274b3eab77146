import { runInNewContext } from 'node:vm';
import type { OperatorSettings } from '../src/boot/config/operator.ts';
import type { HostPageSettings } from '../src/boot/config/page.ts';

const SCRIPTS = /<script>([\s\S]*?)<\/script>/g;

/** Nothing in it can end a text or an attribute of a page, or a text of its scripts. */
export const escapeText = (text: string): string =>
  text.replace(/[&<>"'\\]/g, (character) => `&#${character.charCodeAt(0)};`);

function readSetting(settings: OperatorSettings, name: string): string {
  const value = name.split('.').reduce<unknown>((record, field) => Object(record)[field], settings);
  if (typeof value !== 'string') throw new Error(`No setting ${name}`);
  return escapeText(value);
}

/** Pages see no file of the operator: they name what they need of it, as in {{ios.id}}. */
export const fillSettings = (html: string, settings: OperatorSettings): string =>
  html.replace(/\{\{([\w.]+)\}\}/g, (_, name) => readSetting(settings, name));

/** What a page says of itself when nothing stands behind its address; nothing where no game is played. */
export function readHostPage(html: string): HostPageSettings | undefined {
  const script = [...html.matchAll(SCRIPTS)].find(([, code]) => /\bccConfig\s*=[^=]/.test(code!))?.[1];
  if (!script) return undefined;
  const page: { ccConfig?: HostPageSettings } = {};
  const browser = { location: new URL('https://page.test/'), window: page };
  try {
    runInNewContext(script, Object.assign(page, browser));
  } catch (cause) {
    // What the script does besides is the browser's business.
    if (!page.ccConfig) throw new Error("The build cannot read the page's ccConfig.", { cause });
  }
  return page.ccConfig;
}
