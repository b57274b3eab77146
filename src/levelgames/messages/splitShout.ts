const LONGEST_LINE = 16;
const SHORT_LINE = 6;
const SINGLE = 3;

/** Two lines at most: the first one ends with a word where it can. */
export function splitTextToLines(text: string): string[] {
  if (!text) return [];
  if (text.length <= LONGEST_LINE || !text.includes(' ')) return [text];
  const last = text.slice(0, LONGEST_LINE).lastIndexOf(' ');
  const end = last > 0 ? last : text.indexOf(' ');
  return [text.slice(0, end), text.slice(end).trim()];
}

/** What moves by itself: single letters at the ends, and whatever lies between them. */
export function splitLineToBlocks(line: string): string[] {
  const letters = [...line];
  if (letters.length <= SHORT_LINE) return letters;
  const middle = letters.slice(SINGLE, -SINGLE).join('');
  return [...letters.slice(0, SINGLE), middle, ...letters.slice(-SINGLE)];
}
