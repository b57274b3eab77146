/**
 * A port of this checkout's own, so that several can be tested beside one another. The system hands out those from
 * 32768 on to whoever asks for any.
 */
export function portOf(folder) {
  let hash = 0;
  for (const character of folder) hash = (hash * 31 + character.codePointAt(0)) % 2000;
  return 22000 + hash;
}
