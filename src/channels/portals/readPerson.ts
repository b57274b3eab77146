import type { SocialUser } from '../../features/social/Social.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';

/** The names under which a network tells of a person. */
export interface PersonFields {
  id: string;
  /** In the order in which they are written. */
  names: readonly string[];
  firstName?: string;
  picture: string;
  /** Part of the address of the picture that stands for none. */
  noPicture?: RegExp;
}

/** Turns people of a network into those of the game. Before their ids the game may need a sign of its own. */
export function createPersonReader(
  { id, names, firstName = names[0]!, picture, noPicture }: PersonFields,
  prefix = '',
): (person: unknown) => SocialUser {
  return (person) => {
    const fields = new RecordFields(isRecord(person) ? person : {});
    const url = fields.text(picture);
    const key = fields.text(id);
    return {
      id: key ? prefix + key : '',
      name: names.flatMap((name) => fields.text(name) ?? []).join(' '),
      first_name: fields.text(firstName),
      picture: { data: { url: url && noPicture?.test(url) ? undefined : url } },
    };
  };
}

/** What a network calls a list may be anything. */
export const listOf = (answer: unknown): unknown[] => (Array.isArray(answer) ? answer : []);
