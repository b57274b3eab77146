/** Phones write these by themselves. */
const PLAIN: Readonly<Record<string, string>> = {
  '\u2018': "'",
  '\u2019': "'",
  '\u201c': '"',
  '\u201d': '"',
  '\u2013': '-',
  '\u2014': '-',
  '\u2026': '...',
  '\u20ac': 'EUR',
};

/** Signs and little pictures that the help desk cannot read. */
const UNREADABLE =
  /[\u2011-\u27bf\ue000-\uf8ff]|\ud83c[\udc00-\udfff]|\ud83d[\udc00-\udfff]|\ud83e[\udd10-\uddff]/g;

/** What the player has typed, as it is sent. */
export function cleanText(text: string): string {
  return text
    .trim()
    .replace(/\r\n|\r|\n/g, '')
    .replace(/[\u2018\u2019\u201c\u201d\u2013\u2014\u2026\u20ac]/g, (sign) => PLAIN[sign]!)
    .replace(UNREADABLE, '\ufffd');
}
