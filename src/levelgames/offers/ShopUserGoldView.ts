/*
 * Builds the dialogue at the bottom of a shop that shows what the player owns. The constructor
 * hands the base class two nodes from listItems: a row with a text and perhaps the gold, and a
 * grid of boosters. Amounts are read from mirvane while these nodes are built, and nothing here
 * refreshes them later.
 */
import { FONTS } from '../../boot/base/fonts.ts';
import { frame } from '../../boot/resources/links.ts';
import { textKey } from '../../boot/resources/names.ts';
import type { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { formatAmount } from '../../engine/util/formatAmount.ts';
import { Dialogue } from '../../framework/ui/dialogues/Dialogue.ts';
import { MinimalDialogue } from '../../framework/ui/dialogues/MinimalDialogue.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { HORIZONTAL } from '../../framework/ui/kit/constants.ts';
import { generateImageText, generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { WrapGridLayout } from '../../framework/ui/WrapGridLayout.ts';
import { mirvane } from '../../mirvane.ts';
import type { BaseBooster } from '../boosters/BaseBooster.ts';
import { WindowBoostersBefore } from '../start/WindowBoostersBefore.ts';

const ICON = 60;
const MARGIN = { item: 5, text: 10, grid: 15 };
const COLUMNS = 3;
/** Types of games whose shops also sell the boosters that are used in a level. */
const ALL_TYPES = ['match3', 'differences'];

/**
 * The listed games get every booster, the others only those from listBoostersBefore. Where mirvane
 * has no boosters at all, the result is an empty list, so the grid is built without cells.
 */
const listBoosters = (): BaseBooster[] => {
  const { boosters, config } = mirvane;
  return (ALL_TYPES.includes(config.type) ? boosters?.listAll() : boosters?.listBoostersBefore()) ?? [];
};

/**
 * The amount stands left of its picture, which is fitted into a square of 60 so that pictures of
 * different sizes line up in the grid.
 */
function createItem(amount: number, picture: string): Node {
  const icon = new Sprite(picture);
  fitToBox(icon, { width: ICON, height: ICON });
  return Layout.create([generateImageText(formatAmount(amount), FONTS.WINDOW_TEXT), icon], {
    direction: HORIZONTAL,
    margin: MARGIN.item,
    y: 0,
  });
}

/** Somebody in the shop who tells the player what he has. */
export class ShopUserGoldView extends MinimalDialogue {
  constructor() {
    super({ items: listItems(), forcePosition: Dialogue.POSITIONS.BOTTOM });
  }

  static isAvailable(): boolean {
    return WindowBoostersBefore.isAvailable({ ignoreProgress: true });
  }
}

function listItems(): Node[] {
  const { config, environment, user } = mirvane;
  const text = generateOnlyText(textKey('YouHaveAmount'), FONTS.WINDOW_TEXT);
  // Gold is shown only inside a match3 level. Anywhere else, and in levels of "differences" too,
  // gold is false and the text is the only node in its row.
  const isInLevel = config.type === 'match3' && environment.isGameScene();
  const gold = isInLevel && createItem(user.gold, frame('reward_icons', 'gold_small_png'));
  const boosters = listBoosters().map((booster) => createItem(booster.getAmount(), booster.settings.icon));
  return [
    Layout.create([text, gold], { direction: HORIZONTAL, margin: MARGIN.text, y: 0 }),
    WrapGridLayout.create(boosters, { columns: COLUMNS, margin: { x: MARGIN.grid, y: MARGIN.grid } }),
  ];
}
