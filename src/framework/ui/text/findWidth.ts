import { splitWords, wrapText } from '../../../engine/text/wrapText.ts';

/** Close enough for a width that is searched for. */
const PRECISION = 1;

/** The least width at which a text takes no more lines than these; its words stay whole. */
export function findWidth(text: string, lines: number, measure: (part: string) => number): number {
  const written = text.split('\n');
  let least = Math.max(0, ...splitWords(text).map(measure));
  let most = Math.max(least, ...written.map(measure));
  const count = (width: number) => written.flatMap((line) => wrapText(line, width, measure)).length;
  if (count(least) <= lines) return least;
  while (most - least > PRECISION) {
    const middle = (least + most) / 2;
    if (count(middle) <= lines) most = middle;
    else least = middle;
  }
  return most;
}
