import { reportMissing } from '../../boot/resources/names.ts';
import { engineHooks } from '../../engine/hooks.ts';
import { loader } from '../../engine/Loader.ts';
import type { TextParameters } from '../../engine/text/PlainText.ts';
import { typefaces } from '../../engine/text/typefaces.ts';
import { mirvane } from '../../mirvane.ts';
import { Settings } from './Settings.ts';

export type Text = string | string[];
export type Dictionary = Record<string, Text>;

const FACEBOOK = 'facebook';

/** Social networks that share one name. */
const NETWORK_NAMES: Record<string, string> = {
  mobile_ok: 'ok',
  web_ok: 'ok',
  mobile_vk: 'vk',
  web_vk: 'vk',
  sp_mbga: 'mbga',
};

function placeholder(name: string): string {
  return `%{${name}}`;
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** The texts of the current language. */
export const Messages = {
  /** Unset until the first language has been loaded. */
  dictionary: undefined as Map<string, Text> | undefined,
  /** Run by their names after every load of a language. */
  onInitializedListeners: new Map<string, () => void>(),
  /** The key of the last text found; the developer tools link a shown text to its key. */
  debugTextCode: undefined as string | undefined,
  /** For developers: what the language was read from. */
  debugData: undefined as { bundle: string; dictionaries: readonly Dictionary[] } | undefined,

  /**
   * Loads a language and makes it the current one. Until then the old one stays. Who can go on without it says how;
   * for all others a failure is the end of the game.
   */
  preload(language: string, callback: () => void, onFailure?: () => void): void {
    const name = `language_${language}`;
    mirvane.bundleLoader.loadBundle(name, {
      blocked: !onFailure,
      onFailure,
      onSuccess: ({ jsons }) => {
        const paths = Object.keys(mirvane.config.dictionaries).map((id) => jsons[id]);
        const dictionaries = paths.map((path) => (path && loader.get<Dictionary>(path)) || {});
        mirvane.bundleLoader.deleteBundle(name);
        if (mirvane.config.debugMode) Messages.debugData = { bundle: name, dictionaries };
        typefaces.setLanguage(language);
        Messages.setDictionaries(dictionaries);
        callback();
      },
    });
  },

  /** Takes the texts of one language, lowest priority first. */
  setDictionaries(dictionaries: readonly Dictionary[]): void {
    Messages.dictionary = new Map(dictionaries.flatMap((dictionary) => Object.entries(dictionary)));
    for (const listener of [...Messages.onInitializedListeners.values()]) listener();
  },

  isInitialized(): boolean {
    return Messages.dictionary !== undefined;
  },

  /**
   * The text of a key, or the key itself where there is none. Some keys hold a list of texts: the caller says so
   * by asking for `string[]`.
   */
  get<T extends Text = string>(key: string | undefined, parameters?: TextParameters): T {
    if (!Messages.dictionary || !key) return '' as T;
    const redirected = mirvane.skins?.getSlot('localization') ?? {};
    const code = Object.hasOwn(redirected, key) ? redirected[key]! : key;
    const entry = Messages.has(code);
    if (!entry) {
      reportUnknown(code);
      return code as T;
    }
    Messages.debugTextCode = key;
    const fill = (text: string) => Messages.replace(text, parameters);
    return (Array.isArray(entry) ? entry.map(fill) : fill(entry)) as T;
  },

  /** The plain entry of the dictionary, when there is one that says something. Skins do not redirect it. */
  has(key: string): Text | undefined {
    return Messages.dictionary?.get(key) || undefined;
  },

  /** Fills in the placeholders. */
  replace<T>(text: T, parameters: TextParameters = {}): T | string {
    if (typeof text !== 'string') return text;
    if (text.includes(placeholder(FACEBOOK))) parameters[FACEBOOK] = socialName();
    let filled: string = text;
    for (const [name, value] of Object.entries(parameters)) {
      const shown = typeof value === 'string' ? Messages.get(value) : String(value);
      filled = filled.split(placeholder(name)).join(shown);
    }
    return filled;
  },

  /** The value with every text in it localised. A record by language codes stands for its entry of this language. */
  getLocalized(value: unknown, parameters?: TextParameters): unknown {
    if (typeof value === 'string') return Messages.get<Text>(value, parameters);
    if (Array.isArray(value)) return value.map((item) => Messages.getLocalized(item, parameters));
    if (!isRecord(value)) return value;
    if (Settings.getAvailableLanguages().some((language) => Object.hasOwn(value, language)))
      return Messages.getLocalized(value[mirvane.settings.language] ?? value.en, parameters);
    return Object.fromEntries(
      Object.entries(value).map(([name, member]) => [name, Messages.getLocalized(member, parameters)]),
    );
  },
};

/** Short texts, those without a dot and whole sentences are no keys. */
function reportUnknown(key: string): void {
  if (mirvane.allInitialized && key.length > 10 && /^\S+\.\S+$/.test(key))
    reportMissing(`Non-existent key: ${key}`);
}

function socialName(): string {
  const code = mirvane.social.getCode();
  const name = NETWORK_NAMES[code] ?? code;
  return Messages.get(Messages.has(name) ? name : FACEBOOK);
}

/** Before the first dictionary is there, labels show what they were given: the game may have to say that it failed. */
engineHooks.localize = (key, parameters) => (Messages.isInitialized() ? Messages.get(key, parameters) : key);
