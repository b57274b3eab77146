/** Splits a text in two at the blank nearest to its middle. */
export function splitHalfByWord(text: string): string[] {
  const middle = Math.floor(text.length / 2);
  for (let distance = 0; distance <= text.length - middle; distance++)
    for (const at of [middle - distance, middle + distance])
      if (text[at] === ' ') return [text.slice(0, at), text.slice(at + 1)];
  return [text];
}
