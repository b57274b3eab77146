/** What people have written, such as their names. As a part of a text it is never looked up in the dictionary. */
export class PlainText {
  constructor(private readonly text: string) {}

  toString(): string {
    return this.text;
  }
}

/** Values for the placeholders "%{name}" of a text. One that is itself a key is looked up first. */
export type TextParameters = Record<string, string | number | PlainText>;
