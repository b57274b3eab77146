/*
 * Turns a project's basic choices into the lists the game needs: languages, leagues, script
 * modules, dictionaries and fonts. The choices become an ordered list of feature keys, the keys
 * become features, and the features supply modules and dictionaries. The order matters, because a
 * later feature can take over a dictionary key from an earlier one. A project's own languages and
 * leagues replace the derived ones, while its own fonts are added to them.
 */
import { type DictionaryEntry, type Feature, type FontFolder, features } from './features.ts';
import type { ImageFontEntry, Project } from './projects.ts';

/** What follows from a project's features. The host page may name lists of its own instead. */
export interface ProjectDefaults {
  languages: string[];
  leagues: (number | false)[];
  jsModules: string[];
  /** Paths of the dictionaries by key; a later one wins where two hold the same text. */
  dictionaries: Record<string, string>;
  fonts: ImageFontEntry[];
}

const basicFonts = [
  { name: 'nostroke', bundle: 'digits', size: 56 },
  { name: 'default', bundle: 'digits', size: 41 },
  { name: 'default', bundle: 'digits', size: 56 },
  { name: 'default', bundle: 'big_digits', size: 72 },
  { name: 'default', bundle: 'big_digits', size: 97 },
  { name: 'formal', bundle: 'admin', size: 21 },
  { name: 'custom_digits', bundle: 'custom_digits', size: 38 },
];

export function projectDefaults({ basic }: Project): ProjectDefaults {
  const own = featureKeys(basic).map((key) => {
    const feature = features[key];
    // A mistyped feature name stops here instead of quietly leaving its content out.
    if (!feature) throw new Error(`No feature ${key}`);
    return feature;
  });
  // These three lookups cannot fail, because the loop above has already thrown for an unknown key.
  const common = features.common!;
  const type = features[`type_${basic.type}`]!;
  const theme = features[`ui_${basic.ui}`]!;
  return {
    languages: basic.languages ?? type.languages ?? common.languages!,
    leagues: basic.leagues ?? common.leagues!,
    jsModules: own.flatMap((feature) => feature.jsModules ?? []),
    dictionaries: generateDictionaries(own),
    fonts: [...generateBasicFonts({ ...common.imgFonts, ...theme.imgFonts }), ...(basic.fonts ?? [])],
  };
}

function featureKeys(basic: Project['basic']): string[] {
  const keys = ['common'];
  if (basic.lives) keys.push('lives');
  keys.push(`type_${basic.type}`);
  if (basic.meta !== 'none') keys.push(`meta_${basic.meta}`);
  if (basic.regime) keys.push(`regime_${basic.regime}`);
  keys.push('skin_xmas', `ui_${basic.ui}`);
  if (basic.rpg) keys.push('match3_rpg');
  return [...keys, ...basic.features];
}

export function generateDictionaries(own: Feature[]): Record<string, string> {
  const held = new Map<string, DictionaryEntry>();
  let counter = 0;
  for (const feature of own)
    for (const [key, value] of Object.entries(feature.dictionaries ?? {})) {
      // Plain paths get priorities by turn: -1000, then -999, then -998. An entry with a priority
      // of its own, such as 0, thus comes after the first thousand of them.
      const entry = typeof value === 'string' ? { path: value, priority: counter++ - 1000 } : value;
      const previous = held.get(key);
      // With equal priorities the later feature takes the key.
      if (!previous || previous.priority <= entry.priority) held.set(key, entry);
    }
  const ordered = [...held].sort(([, a], [, b]) => a.priority - b.priority);
  return Object.fromEntries(ordered.map(([key, entry]) => [key, entry.path]));
}

function generateBasicFonts(folders: Record<string, FontFolder>): ImageFontEntry[] {
  return basicFonts.map((font) => {
    const place = folders[font.name];
    if (!place) throw new Error(`No letters for the font ${font.name}`);
    // Rounded up, so that no letter is cut: size 41 with a share of 0.2 gives 8.2, hence 9.
    return { ...font, folder: place.folder, descent: Math.ceil(font.size * place.descent) };
  });
}
