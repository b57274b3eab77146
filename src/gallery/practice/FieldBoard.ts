/*
 * Builds a board of coloured tiles from the field's cells, with a row of field boosters beneath
 * it. Building also rewires each cell: its select and hurt now animate the tile, so the game's own
 * calls on a cell show up here. The chosen booster is the state that choosing and aiming share. A
 * tap on a tile does nothing until a booster is chosen, and the booster takes effect only when its
 * rocket arrives.
 */
import { frame } from '../../boot/resources/links.ts';
import { scaleTo, sequence } from '../../engine/actions/index.ts';
import { Color } from '../../engine/Color.ts';
import { ColorLayer } from '../../engine/ColorLayer.ts';
import { onClick } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { Button } from '../../framework/ui/Button.ts';
import { HORIZONTAL } from '../../framework/ui/kit/constants.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { BoosterAmountView } from '../../levelgames/boosters/BoosterAmountView.ts';
import { FieldBooster } from '../../levelgames/boosters/fields/FieldBooster.ts';
import { Rocket, type RocketCell } from '../../levelgames/effects/Rocket.ts';
import type { FieldCell, Match3Game } from '../../levelgames/game/LevelGameParts.ts';
import { mirvane } from '../../mirvane.ts';

/**
 * Side of a cell's square. Tiles are drawn 8 smaller, which leaves a gap between neighbours.
 */
const SIZE = 96;
const COLORS: Record<string, Color> = {
  red: new Color(226, 88, 76),
  blue: new Color(84, 156, 220),
  green: new Color(122, 184, 76),
};
/**
 * Used both for the pulse of a selected tile and for the button of the chosen booster.
 */
const CHOSEN = 1.15;

/** Cells to aim at: first a booster is chosen, then a cell is tapped, and a rocket flies there. */
export class FieldBoard extends Node {
  /**
   * Undefined while nothing is chosen; each launch uses up the choice.
   */
  private booster: FieldBooster | undefined;
  private readonly buttons = new Map<FieldBooster, Button>();

  constructor(private readonly field: Match3Game) {
    super();
    this.setAnchorPoint(0.5, 0.5);
  }

  override build(): void {
    const { cells } = this.field;
    const rows = cells.length;
    // Two rows more than the field has, to make room for the boosters: 5 rows give a height of 96
    // * 7 = 672, and the lowest 192 are free of tiles.
    this.setContentSize(SIZE * cells[0]!.length, SIZE * (rows + 2));
    for (const cell of cells.flat()) if (cell) this.addCell(cell);
    const boosters = mirvane.boosters!.listBoosters().filter((each) => each instanceof FieldBooster);
    const row = Layout.create(
      boosters.map((booster) => this.createButton(booster)),
      {
        direction: HORIZONTAL,
        margin: 16,
        y: 0,
      },
    );
    this.addChild(row).setPosition(this.width / 2, SIZE * 0.8);
  }

  /**
   * Centre of a cell. Rows count downwards while y grows upwards, hence the subtraction: at a
   * height of 672, the cell 0, 0 lies at 48, 624.
   */
  private placeOf({ x, y }: FieldCell) {
    return { x: SIZE * (x + 0.5), y: this.height - SIZE * (y + 0.5) };
  }

  private addCell(cell: FieldCell): void {
    const tile = this.addChild(new Node());
    tile.setContentSize(SIZE - 8, SIZE - 8);
    tile.setAnchorPoint(0.5, 0.5);
    tile.setPosition(this.placeOf(cell));
    tile.addChild(new ColorLayer(COLORS[cell.color!]!, 255, tile.width, tile.height));
    const pulse = (scale: number) => tile.runAction(sequence(scaleTo(0.12, scale), scaleTo(0.2, 1)));
    // The cell's earlier hurt is kept, because the new one has to pass the options on to it after
    // starting the pulse.
    const { hurt } = cell;
    cell.select = () => pulse(CHOSEN);
    cell.hurt = (options) => {
      pulse(0.4);
      hurt(options);
    };
    onClick(tile, () => this.aim(cell));
  }

  private createButton(booster: FieldBooster): Button {
    const button = Button.create({
      ...{ width: 130, height: 130, content: new Sprite(booster.settings.icon) },
      onClicked: () => this.choose(booster),
    });
    const amount = button.addChild(BoosterAmountView.create(booster.getAmount()), 2);
    amount.setPosition(button.width, 10);
    booster.on('changeAmount', () => amount.setAmount(booster.getAmount()), amount);
    this.buttons.set(booster, button);
    return button;
  }

  private choose(booster: FieldBooster): void {
    // A booster that can't be executed has to be bought first; when buying gives nothing, the
    // earlier choice stays as it was.
    if (!booster.canExecute() && !booster.buy()) return;
    this.booster = booster;
    for (const [each, button] of this.buttons) button.setScale(each === booster ? CHOSEN : 1);
  }

  private aim(cell: FieldCell): void {
    const { booster } = this;
    if (!booster) return;
    // Cleared before the rocket starts, so another tap during the flight launches nothing.
    this.booster = undefined;
    for (const button of this.buttons.values()) button.setScale(1);
    // Flies from the first cell of the last row. Column and row go along with the place in this
    // node's own coordinates.
    const end = (of: FieldCell): RocketCell => ({ column: of.x, row: of.y, place: this.placeOf(of) });
    const rocket = Rocket.create(end(this.field.cells.at(-1)![0]!), end(cell), {
      ...{ rocket: frame('level_game', 'rocket_png'), cellSize: SIZE, columns: this.field.cells[0]!.length },
      ...{ delay: 0, duration: 0.8 },
      onArrive(done) {
        booster.onFieldTouchEnded(cell);
        done();
      },
    });
    this.addChild(rocket, 5);
  }
}
