/** Stands in a text for the digits of a file. */
export const MARK = '!';
/** Of a file's digits; each stands for two of them. */
const BYTES = 5;

/** Digits are as good as random: all of one text together, and not between words, are packed best. */
export function fillDigits(text: string, digits: string): string {
  const bytes = atob(digits);
  let at = 0;
  return text.replaceAll(MARK, () => {
    let file = '';
    for (const end = at + BYTES; at < end; at++) file += bytes.charCodeAt(at).toString(16).padStart(2, '0');
    return file;
  });
}
