import { styles } from '../../../boot/base/styles.ts';
import { bundles } from '../../../boot/resources/bundles.ts';
import { json } from '../../../boot/resources/links.ts';
import { mirvane } from '../../../mirvane.ts';
import { Spine } from '../views/Spine.ts';

export interface PersonEntry {
  name: string;
  json: string;
}

declare module '../../../boot/base/styles.ts' {
  interface Styles {
    /** The characters by their roles. */
    PersonsLibrary: Record<string, PersonEntry>;
  }
}

/** Who plays which role in the game. */
export const PersonsLibrary = {
  initialize(): void {
    const { persons } = mirvane.config;
    const missing = Object.keys(persons).filter((role) => !bundles[`person_${role}`]);
    if (missing.length > 0) console.log(`No bundles of the persons ${missing.join(', ')}`);
    for (const [role, name] of Object.entries(persons)) {
      const entry = { name, json: json(`person_${role}`, `${role}_json`) };
      styles.PersonsLibrary[role] = Object.assign(styles.PersonsLibrary[role] ?? {}, entry);
    }
  },

  hasRole(role: string): boolean {
    return Object.hasOwn(mirvane.config.persons, role);
  },

  /** Nothing for a role that nobody plays, or whose pictures are missing. */
  getPerson(role: string): PersonEntry | undefined {
    return bundles[`person_${role}`] && styles.PersonsLibrary[role];
  },

  /** The small figure that gives hints, in the clothes of the board. */
  createMinimal(role: string): Spine | undefined {
    if (!bundles[`person_minimal_${role}`]) return undefined;
    const figure = new Spine(json(`person_minimal_${role}`, `${role}_minimal_json`));
    const skin = mirvane.skins.getSlot(`${role}_minimal`);
    if (skin) figure.setSkin(skin);
    return figure;
  },
};
