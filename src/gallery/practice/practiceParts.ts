/*
 * Builds the parts through which boosters act on a practised level; most of their actions change
 * nothing and just report a sentence through game.tell. createPracticeParts picks one factory by
 * the configured game type, and the factory's result becomes the single key of the returned
 * LevelGameParts. Scores, stars and the emptiness of the log are worked out from the game's moves
 * at the time of the call, so they follow the game without being stored here. The words part also
 * keeps a hint counter of its own, which lives as long as that part.
 */
import { EventEmitter } from '../../engine/EventEmitter.ts';
import type { Card, FieldCell, LevelGameParts } from '../../levelgames/game/LevelGameParts.ts';
import { mirvane } from '../../mirvane.ts';
import type { PracticeGame } from './PracticeGame.ts';

const SIZE = 5;
const COLORS = ['red', 'blue', 'green'];
const WORDS = ['LANTERN', 'LEARN', 'RENTAL', 'TREE', 'NEAR'];

/**
 * The sentence is fixed when the callback is made, while game.tell is looked up at each call. The
 * callback takes no arguments, so whatever a booster passes is dropped.
 */
const tellOf = (game: PracticeGame) => (what: string) => () => game.tell(what);

function createMatch3(game: PracticeGame): LevelGameParts['match3'] {
  const tell = tellOf(game);
  // Rows come first, so a cell is found as cells[y][x]. The colour index moves by 1 along x and by
  // 2 along y, modulo 3, so side-by-side cells differ: (0, 0) is red, (1, 0) blue and (0, 1)
  // green.
  const cells = Array.from({ length: SIZE }, (_, y) =>
    Array.from(
      { length: SIZE },
      (_, x): FieldCell => ({
        ...{ x, y, hurtable: true, alive: true, color: COLORS[(x + 2 * y) % COLORS.length] },
        hover() {},
        hurt: tell(`Cell ${x}, ${y} is hit`),
        onBeforeHurtViaBooster() {},
        select() {},
      }),
    ),
  );
  return {
    ...{ cells, floor: [] },
    addRandomCombo(amount) {
      game.tell(`${amount} combos fall onto the field`);
      return amount;
    },
    addRandomMulticolor(amount) {
      game.tell('A cell of all colours');
      return amount;
    },
    // One star from the start and one more for every 7 moves, up to 3: 6 moves give 1, 7 give 2,
    // 14 or more give 3.
    getStars: () => Math.min(3, 1 + Math.floor(game.moves / 7)),
    getScore: () => 100 * game.moves,
    shakeField() {},
    onExecuteBooster() {},
    setTimeout: (callback, milliseconds) => game.counter.setTimeout(callback, milliseconds),
  };
}

function createWords(game: PracticeGame): LevelGameParts['words'] {
  const tell = tellOf(game);
  let shown = 0;
  return {
    ...{ events: new EventEmitter(), words: WORDS, base: WORDS[0] },
    countDiscoveredWords: () => 1,
    addHint: (row, column) => game.tell(`The letter ${WORDS[row]?.[column]} is shown`),
    selectHintPosition() {
      const row = shown % WORDS.length;
      // The row is read before shown grows, so both come from the same count. Hints take the first
      // letter of all five words, then the second letters: call 6 gives row 0, column 1. Short
      // words wrap: at shown = 23 the row is 3 (TREE) and the column is 4 % 4 = 0.
      const column = Math.floor(shown++ / WORDS.length) % WORDS[row]!.length;
      const letter = { animate() {}, getPlaceInWord: () => ({ row, column }) };
      return { row, column, letter };
    },
    shuffle: tell('The letters are shuffled'),
    addMagnifiers: (amount) => game.tell(`${amount} magnifiers`),
    showMagnifiers() {},
    highlight: tell('The next letters shine'),
    resetKeypad() {},
  };
}

function createCards(game: PracticeGame): LevelGameParts['cards'] {
  const tell = tellOf(game);
  const card = (x: number, isOpen: boolean): Card => ({ x, y: 0, rotation: 0, value: Math.abs(x), isOpen });
  const table = [card(-100, false), card(-50, true), card(50, true), card(100, false)];
  const open: Card[] = [card(0, true)];
  const log = Object.assign(new EventEmitter<{ change: [] }>(), {
    // No entries are kept: the log is empty exactly while the moves equal the number the game
    // began with.
    isEmpty: () => game.moves === game.beginMoves,
    executeUndo: tell('The last move is taken back'),
  });
  return {
    ...{ open, log, table: new EventEmitter(), cardWidth: 100, combo: { level: 2, prizeLevel: 3 } },
    ...{ beginCards: table.length, cardsInHand: 5 },
    listMissed: () => [],
    // Both lists hand out the same array, so a caller that alters one alters the other.
    listReplaceable: () => table,
    listWithRoomBelow: () => table,
    replaceCard: tell('A magnet lies on the table'),
    insertBeforeCard: tell('A joker lies on the table'),
    addToHand: (amount) => game.tell(`${amount} more cards to draw`),
    flip() {},
    shuffle: tell('The tiles are shuffled'),
    isTeaching: () => false,
    shiftWildcard: tell('A wild card is played'),
    push3CardsToStack: tell('Three tiles go back'),
    rollDice() {
      game.tell('The dice show 4');
      return 4;
    },
  };
}

function createDifferences(game: PracticeGame): LevelGameParts['differences'] {
  return {
    ...{ onMistakeBoosterListeners: new Map(), inflamer: { value: 2, stage: 0 } },
    showPaint: () => game.tell('A part of the picture is coloured'),
    discover: () => game.tell('A difference is shown'),
  };
}

/** What boosters ask of the game, answered with a word about what would happen. */
export function createPracticeParts(game: PracticeGame): LevelGameParts {
  switch (mirvane.config.type) {
    case 'match3':
      return { match3: createMatch3(game) };
    case 'board':
      return { words: createWords(game) };
    case 'differences':
      return { differences: createDifferences(game) };
    // Types without a case of their own end here, among them 'solitaire' and 'tile3' from the
    // practice types.
    default:
      return { cards: createCards(game) };
  }
}
