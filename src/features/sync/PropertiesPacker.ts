/*
 * Shortens a joined list of unit texts by moving repeated properties into a bracketed dictionary
 * in front, and restores it. Both directions share one translation, with the map turned round, and
 * the caller's split must cut short and full forms alike.
 */
import { Base80 } from '../../framework/core/Base80.ts';

/** So many of them have a sign of their own. */
const DICTIONARY_SIZE = 80;
/** Column, row and stage. */
const HEAD = 3;

type Split = (list: string) => string[];

/** Writes what many units of a family have in common only once, in front of them. */
export const PropertiesPacker = {
  compactProperties(list: string, split: Split): string {
    const units = split(list);
    const counts = new Map<string, number>();
    for (const unit of units)
      for (const property of listProperties(unit)) counts.set(property, (counts.get(property) ?? 0) + 1);
    // A property used once stays written out, since a dictionary entry would only add length.
    const repeated = [...counts].filter(([, count]) => count > 1).sort((a, b) => b[1] - a[1]);
    const dictionary = repeated.slice(0, DICTIONARY_SIZE).map(([property]) => property);
    if (dictionary.length === 0) return list;
    const signs = new Map(dictionary.map((property, index) => [property, Base80.compactNumber(index)]));
    // With S for the sign of index 0, abc{p,q}abd{p} becomes [p]abc{S,q}abd{S}. Position alone
    // ties a sign to its property.
    return `[${dictionary.join(',')}]${translate(units, signs)}`;
  },

  expandProperties(text: string, split: Split): string {
    const end = text.indexOf(']');
    // Lists without repeats were stored with no dictionary, so they pass unchanged.
    if (!text.startsWith('[') || end < 0) return text;
    const dictionary = text.slice(1, end).split(',');
    const properties = new Map(dictionary.map((property, index) => [Base80.compactNumber(index), property]));
    return translate(split(text.slice(end + 1)), properties);
  },
};

function listProperties(unit: string): string[] {
  // Skips the head and both braces; a bare head has no properties.
  return unit.length > HEAD ? unit.slice(HEAD + 1, -1).split(',') : [];
}

function translate(units: readonly string[], words: ReadonlyMap<string, string>): string {
  const translated = units.map((unit) => {
    const properties = listProperties(unit).map((property) => words.get(property) ?? property);
    return unit.slice(0, HEAD) + (properties.length > 0 ? `{${properties.join(',')}}` : '');
  });
  return translated.join('');
}
