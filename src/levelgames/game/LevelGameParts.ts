import type { EventEmitter } from '../../engine/EventEmitter.ts';
import type { Point } from '../../engine/geometry.ts';

/**
 * What boosters and their kind ask of a game, by its type. Games bring what they have, and nobody else needs to know them.
 */
export interface LevelGameParts {
  match3?: Match3Game;
  words?: WordGame;
  cards?: CardGame;
  differences?: DifferencesGame;
}

// ---- three of a kind

export interface FieldCell {
  x: number;
  y: number;
  /** Boosters do something to it. */
  hurtable: boolean;
  alive: boolean;
  /** Nobody else may touch it any more. */
  willBurn?: boolean;
  /** None where it matches nothing. */
  color?: string;
  hover(on: boolean): void;
  hurt(options: { id: number; groupSize: number; boosterId: number }): void;
  onBeforeHurtViaBooster(cells: readonly FieldCell[]): void;
  /** Shows that it is one of many. */
  select(): void;
}

export interface FloorTile {
  hurtViaBooster(boosterId: number): void;
}

export interface PlaceOptions {
  boosterBefore?: boolean;
  /** Milliseconds for each of them. */
  delays?: readonly number[];
}

/** Those whom the player wins by their colours. */
export interface Heroes {
  /** The colour whose first heroes could join him now. */
  readyToOpen(): string | undefined;
  setLevel(color: string, level: number): void;
}

export interface Match3Game {
  /** By rows from the top, then by columns. */
  cells: readonly (readonly (FieldCell | undefined)[])[];
  floor: readonly (readonly (FloorTile | undefined)[])[];
  /** Shows the player where boosters help. */
  boosterAdvice?: { disable(): void };
  /** Answer how many have found a place. */
  addRandomCombo(amount: number, options: PlaceOptions): number;
  addRandomMulticolor(amount: number, options: PlaceOptions): number;
  /** From 0 to 3. */
  getStars(): number;
  getScore(): number;
  shakeField(power?: number): void;
  onExecuteBooster(): void;
  /** Where the game has some. */
  heroes?: Heroes;
  /** In the time of the field, which rests while something falls. */
  setTimeout(callback: () => void, milliseconds: number): unknown;
}

// ---- words

/** A letter that the player can be shown. */
export interface HintPosition {
  row: number;
  column: number;
  /** It lies among the player's own letters, and leaves them with a movement. */
  letter?: { animate(seconds: number): void; getPlaceInWord(): { row: number; column: number } };
}

export interface WordGame {
  events: EventEmitter<{ WrongWord_Booster: []; DiscoveredWord: [] }>;
  words: readonly string[];
  /** The letters that the player has make this word. */
  base?: string;
  countDiscoveredWords(): number;
  addHint(row: number, column: number): void;
  /** On the board, or among the letters of the player; nothing when all are known. */
  selectHintPosition(): HintPosition | undefined;
  shuffle(): void;
  addMagnifiers(amount: number): void;
  showMagnifiers(): void;
  highlight(): void;
  resetKeypad(): void;
  /** The level is won: what it brings may depend on how. */
  updateRewards?(): void;
}

// ---- cards and tiles

export interface Card {
  x: number;
  y: number;
  rotation: number;
  /** Equal ones go together. */
  value?: number;
  owner?: unknown;
  isOpen: boolean;
  feature?: 'magnet' | 'wild';
  /** Whether the feature is seen. */
  isFeatureShown?: boolean;
}

interface TableEvents {
  replaceCardWithAnother: [old: Card, card: Card];
  demonstrateBoosterBefore: [card: Card, done: () => void];
  /** It flies in from so far away. */
  insertCard: [card: Card, offset: Point];
}

export interface CardGame {
  /** Those that the player has played; the last one counts. */
  open: readonly Card[];
  /** How many there were, and how many the player has left to draw. */
  beginCards?: number;
  cardsInHand?: number;
  /** Cards of the table that the player could have played. */
  listMissed(card: Card | undefined): readonly Card[];
  listReplaceable(): readonly Card[];
  /** Below which there is room for one more. */
  listWithRoomBelow(): readonly Card[];
  table: EventEmitter<TableEvents>;
  replaceCard(old: Card, card: Card): void;
  insertBeforeCard(card: Card, next: Card): void;
  /** Plain ones join those that the player has left to draw. */
  addToHand(amount: number): void;
  flip(card: Card): void;
  shuffle(): void;
  /** In a row without a mistake, and how many bring a prize. */
  combo: { level: number; prizeLevel: number };
  isTeaching(): boolean;
  log: EventEmitter<{ change: [] }> & { isEmpty(): boolean; executeUndo(): void };
  shiftWildcard(card: Card): void;
  push3CardsToStack(): void;
  /** Answers what it shows. */
  rollDice(): number;
  cardWidth: number;
}

// ---- differences between two pictures

export interface DifferencesGame {
  /** Called when the player taps a wrong place. */
  readonly onMistakeBoosterListeners: Map<string, () => void>;
  /** How much the player has been mistaken. */
  inflamer: { value: number; stage: number };
  showPaint(): void;
  discover(target?: unknown): void;
}
