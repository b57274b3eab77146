/*
 * Paints a long table of unit families on one canvas, which scrolls by wheel or by drag. The rows
 * are worked out once, when the table is shown, by asking the families, chests and mines what they
 * give; scrolling only paints the prepared rows again. Those calls take no player, so the sample
 * player's state is laid over the shared mirvane object while the rows are listed, and the earlier
 * library and progress are put back right after.
 */
import { texts as boardTexts } from '../../content/texts/en/units-boards.ts';
import { texts as mainTexts } from '../../content/texts/en/units-main.ts';
import { texts as unseenTexts } from '../../content/texts/en/units-unseen.ts';
import { CanvasNode } from '../engine/CanvasNode.ts';
import { listenMouse, listenTouch } from '../engine/input/dispatcher.ts';
import type { Node } from '../engine/Node.ts';
import { mirvane } from '../mirvane.ts';
import type { Family } from '../units/families/Family.ts';
import type { StageRecord } from '../units/families/StageRecord.ts';
import { ListPrizeProb } from '../units/prizes/chests/chestPrizes.ts';
import { Mines } from '../units/prizes/mines/Mines.ts';
import type { PrizeSpec } from '../units/prizes/PrizeSpec.ts';
import { type Prize, Prizes } from '../units/prizes/Prizes.ts';
import { advancedPlayer, newPlayer } from '../units/samplePlayers.ts';

/**
 * Where a key is in more than one of them, the later spread wins: unseen over boards, boards over
 * main.
 */
const texts: Record<string, string> = { ...mainTexts, ...boardTexts, ...unseenTexts };

const LINE = 30;
const MARGIN = 30;
/** Where the columns of a stage begin: name, price, times, prizes. */
const columns = [MARGIN + 30, 560, 680, 1120];
/**
 * A guess at the width of one character in the 22px font, so that lines can be broken without a
 * canvas to measure on. A width of 440 takes 38 characters (437).
 */
const CHARACTER = 11.5;

interface Row {
  isFamily: boolean;
  /** One text for each column; the last one runs over several lines. */
  cells: readonly string[];
  /**
   * The prizes, already wrapped. Their number sets the height of the row, so there is at least one
   * line, even if it is blank.
   */
  lines: readonly string[];
}

function describe(prize: Prize): string {
  if ('resource' in prize) return `${prize.amount} ${prize.resource}`;
  // Stages count from 0 in the data but from 1 in the text keys: stage 2 looks for "stage3.name".
  // Without such a text the code and the raw stage are shown.
  return texts[`Units.${prize.code}.stage${prize.stage + 1}.name`] ?? `${prize.code} ${prize.stage}`;
}

function describeSpec(spec: PrizeSpec): string[] {
  return Prizes.Generate(spec, { listOnly: true }).map(describe);
}

/** Everything that a unit can yield, each once. */
function listYield(family: Family, stage: number): string[] {
  // The stage has to be an index into the family's units. A chest returns early with its chances,
  // so the other sources are not looked at for it.
  const { chest, mineable = [], fruit, cup } = family.units[stage]!;
  if (chest) {
    return ListPrizeProb({ code: family.code, stage }).types.map((type) => `${type.prob}% ${describe(type)}`);
  }
  const mine = Mines.get(family.type ?? '');
  // A mine is asked once for each step of mineable, with this bare object in place of a unit on a
  // board. Without a mine the step adds no prizes.
  const unit = { code: family.code, stage, isGrounded: () => false };
  return [
    ...mineable.flatMap((_, step) => describeSpec(mine?.(step, unit) ?? [])),
    ...describeSpec(fruit?.prize ?? []),
    ...describeSpec(cup ? [{ units: cup.units }] : []),
  ];
}

function listTimes({ buildable, fruit, mineable = [] }: StageRecord): string {
  // Times that begin with "0" are dropped here, but their tasks still count in the total below:
  // "0:10" and "1:30" would give "2 tasks, 1:30".
  const longTasks = mineable.flatMap(({ time }) => (time && !time.startsWith('0') ? [time] : []));
  return [
    buildable && !buildable.startsWith('0') && `build ${buildable}`,
    fruit && `ripe in ${fruit.duration}`,
    mineable.length && `${mineable.length} tasks${longTasks.length ? `, ${longTasks.join(', ')}` : ''}`,
  ]
    .filter(Boolean)
    .join('; ');
}

/**
 * Fills lines greedily. With a width of 200, "5 coins" and "1 wood" share a line (15 characters,
 * 172.5); with 100 they take two. A word that is too wide alone still gets its own line, and an
 * empty list gives one blank line.
 */
function wrap(words: readonly string[], width: number): string[] {
  const lines: string[] = [];
  for (const word of words) {
    const longer = lines.length ? `${lines.at(-1)}, ${word}` : word;
    if (lines.length && longer.length * CHARACTER <= width) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines.length ? lines : [''];
}

function listRows(width: number): Row[] {
  return mirvane.families.codes.flatMap((code) => {
    const family = mirvane.families.get(code)!;
    const title = `${texts[`Units.${code}.name`]}   ${code}, ${family.type ?? 'no type'}: ${family.expeditions.join(', ')}`;
    // Equal descriptions are merged before wrapping. A stage 1920 wide leaves 770 for the prizes,
    // about 66 characters a line.
    return [
      { isFamily: true, cells: [title], lines: [''] },
      ...family.units.map((unit, stage) => ({
        isFamily: false,
        cells: [
          `${stage + 1} ${texts[`Units.${code}.stage${stage + 1}.name`]}${unit.deleted ? ' (retired)' : ''}`,
          String(unit.price ?? ''),
          listTimes(unit),
        ],
        lines: wrap([...new Set(listYield(family, stage))], width - columns[3]! - MARGIN),
      })),
    ];
  });
}

function paintRow(context: CanvasRenderingContext2D, { isFamily, cells, lines }: Row, y: number): void {
  context.font = `${isFamily ? 'bold ' : ''}22px sans-serif`;
  context.fillStyle = isFamily ? '#ffd97a' : '#f4efe2';
  cells.forEach((text, index) => {
    context.fillText(text, isFamily ? MARGIN : columns[index]!, y);
  });
  context.fillStyle = '#b9d8a8';
  lines.forEach((line, index) => {
    context.fillText(line, columns[3]!, y + index * LINE);
  });
}

/** One long table; only the rows in sight are painted. */
function showTable(stage: Node, player: typeof newPlayer): void {
  const { unitsLibrary, progress } = mirvane;
  // A board that was shown before may still ask for its own player.
  Object.assign(mirvane, player(mirvane.families));
  // Has to run between the two assignments: what is listed depends on the player who is in place
  // at that moment.
  const rows = listRows(stage.width);
  Object.assign(mirvane, { unitsLibrary, progress });
  // The first family adds 15 to the margin of 60, so its top is 75 and its first unit's is 105. If
  // that unit has two lines of prizes, the next one begins at 165.
  const tops: number[] = [];
  let height = 2 * MARGIN;
  for (const { lines, isFamily } of rows) {
    if (isFamily) height += LINE / 2;
    tops.push(height);
    height += lines.length * LINE;
  }

  const table = new CanvasNode(stage.width, stage.height);
  table.setAnchorPoint(0, 0);
  stage.addChild(table);
  let top = 0;
  const scroll = (by: number) => {
    // The outer max wins when the table is shorter than the stage: 500 on a stage of 900 would
    // give -400, and stays at 0.
    top = Math.max(0, Math.min(height - stage.height, top + by));
    table.draw((context) => {
      context.fillStyle = '#2d3a33';
      context.fillRect(0, 0, stage.width, stage.height);
      rows.forEach((row, index) => {
        const y = tops[index]! - top;
        // Text stands on its baseline y. A row is therefore painted until its last line has left
        // the top, and already when its baseline is less than a line below the bottom edge.
        if (y > -row.lines.length * LINE && y < stage.height + LINE) paintRow(context, row, y);
      });
    });
  };
  scroll(0);
  listenMouse(table, { onScroll: ({ scrollY }) => scroll(-3 * scrollY) });
  listenTouch(table, {
    onBegan: () => true,
    onMoved: ({ location, previousLocation }) => scroll(location.y - previousLocation.y),
  });
}

/** All units with their prices, times and what they yield to a player who has seen most of them. */
export const section = {
  name: 'units',
  build: (stage: Node) => showTable(stage, advancedPlayer),
};

/**
 * The same table, listed with the state of a new player instead.
 */
export const newPlayerSection = {
  name: 'units-new-player',
  build: (stage: Node) => showTable(stage, newPlayer),
};
