/*
 * Runs a digging game on a grid whose state lives in the mission's details, so that it outlasts
 * the window. The field is read from there, or drawn by lot and saved at once. A dig changes its
 * cell, pays, counts a treasure, and then tells listeners; a finish is reported after that. The
 * logic class at the end judges by the mission's result alone, so it works without a field.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import { Random } from '../../framework/core/Random.ts';
import { mirvane } from '../../mirvane.ts';
import { MissionGame } from './MissionGame.ts';
import { MissionGameLogic } from './MissionGameLogic.ts';

/** Covered, with nothing below or with a treasure; dug, with nothing or with a treasure found. */
const ELEMENT_EMPTY = 'e';
const ELEMENT_GEM = 'g';
const ELEMENT_OPENED = 'o';
const ELEMENT_FOUND = 'f';
/**
 * These letters are what is saved with the mission. A field with any other letter is refused by
 * readField and drawn anew.
 */
const ELEMENTS: readonly unknown[] = [ELEMENT_EMPTY, ELEMENT_GEM, ELEMENT_OPENED, ELEMENT_FOUND];

/** Milliseconds in which the player looks at what he has dug out. */
const PAUSE = { found: 3000, empty: 1000 };

/** Projects that tell when somebody has found all. */
const REPORTING = ['varnoth', 'sornel'];
const TREASURE_THEMES: readonly string[] = ['quendal', 'wooden'];

/**
 * Rows first, then columns, while the methods take col before row.
 */
type Field = string[][];

/** Four treasures lie below twenty cells. Each dig costs a shovel. */
export class TreasureSearch extends MissionGame<{
  noCurrency: [];
  open: [cell: { row: number; col: number }];
}> {
  static readonly WIDTH = 5;
  static readonly HEIGHT = 4;
  static readonly GEMS = 4;
  /** What is found fills a chest, or stands in glasses above a garden. */
  static readonly TYPE_TREASURE = 0;
  static readonly TYPE_GARDEN = 1;

  readonly type = TREASURE_THEMES.includes(mirvane.config.ui)
    ? TreasureSearch.TYPE_TREASURE
    : TreasureSearch.TYPE_GARDEN;
  readonly width = TreasureSearch.WIDTH;
  readonly height = TreasureSearch.HEIGHT;
  private readonly field: Field;

  constructor(mission: Mission) {
    super(mission);
    this.field = readField(mission.details.field) ?? this.createField();
  }

  private createField(): Field {
    const { width, height } = this;
    // Each number stands for one cell: 13 is row 2, column 3, as 2 * 5 + 3 = 13. The first four
    // after shuffling get the treasures, so no cell can be drawn twice.
    const cells = Random.shuffle(Array.from({ length: width * height }, (_, index) => index));
    const gems = cells.slice(0, TreasureSearch.GEMS);
    const field = Array.from({ length: height }, (_, row) =>
      Array.from({ length: width }, (_, col) =>
        gems.includes(row * width + col) ? ELEMENT_GEM : ELEMENT_EMPTY,
      ),
    );
    // The mission holds the very array that the game goes on changing. Saving right away keeps the
    // treasures in their places when the game is opened again.
    this.mission.details = { field };
    mirvane.missionManager.save();
    return field;
  }

  isOpened(col: number, row: number): boolean {
    return [ELEMENT_OPENED, ELEMENT_FOUND].includes(this.field[row]![col]!);
  }

  isFound(col: number, row: number): boolean {
    return this.field[row]![col] === ELEMENT_FOUND;
  }

  canTakeCurrency(): boolean {
    return this.mission.canPlayMinigame();
  }

  open(col: number, row: number): void {
    const { field, mission } = this;
    // An opened cell or a finished game costs nothing, and this comes before the check of the
    // currency, so no lack of shovels is reported there.
    if (this.isOpened(col, row) || this.isFinished()) return;
    if (!this.canTakeCurrency()) {
      this.trigger('noCurrency');
      return;
    }
    // Has to be read before the next line overwrites the cell.
    const isTreasure = field[row]![col] === ELEMENT_GEM;
    field[row]![col] = isTreasure ? ELEMENT_FOUND : ELEMENT_OPENED;
    // The changed field goes along with the payment. Price and result are settled before 'open' is
    // triggered, so listeners read the new numbers.
    mission.updateCurrency(-mission.record.minigame!.price, { field });
    if (isTreasure) mission.update(1);
    this.pause();
    this.trigger('open', { row, col });
    mirvane.timeouts.setTimeout(() => this.resume(), isTreasure ? PAUSE.found : PAUSE.empty);
    // Comes after 'open', so a listener shows the last find before it hears of the finish. The
    // game is finished while its pause is still running.
    if (this.isFinished()) this.finish();
  }

  override finish(): void {
    // Asks for running itself, since the base class guards only its own part; without it a
    // repeated finish would be logged again.
    if (this.running && REPORTING.includes(mirvane.config.name)) logEvent(EVENTS.TREASURE_SEARCH_FINISH);
    super.finish();
  }

  /**
   * Either count is enough: the mission's result, or the treasures found in the field.
   */
  isFinished(): boolean {
    return (
      this.getResult() >= TreasureSearch.GEMS ||
      this.field.flat().filter((element) => element === ELEMENT_FOUND).length >= TreasureSearch.GEMS
    );
  }
}

/** One that this game cannot have made is made anew. */
function readField(value: unknown): Field | undefined {
  // The details have no known type, so the shape is checked in full: 4 rows of 5 cells, each one
  // of the four letters.
  const isRow = (row: unknown) =>
    Array.isArray(row) && row.length === TreasureSearch.WIDTH && row.every((cell) => ELEMENTS.includes(cell));
  return Array.isArray(value) && value.length === TreasureSearch.HEIGHT && value.every(isRow)
    ? (value as Field)
    : undefined;
}

/** Won levels bring shovels. */
export class TreasureSearchMissionLogic extends MissionGameLogic {
  isFinished(): boolean {
    return this.mission.result >= TreasureSearch.GEMS;
  }
}
