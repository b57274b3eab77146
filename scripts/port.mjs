/** A port of this checkout's own, so that several can be tested beside one another. */
export function portOf(folder) {
  let hash = 0;
  for (const character of folder) hash = (hash * 31 + character.codePointAt(0)) % 2000;
  return 42000 + hash;
}
