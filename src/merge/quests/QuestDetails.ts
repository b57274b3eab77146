/*
 * Draws the panel of the followed quest: its icon, title and prize, and where they apply a strip
 * of stages and a button that calls `find`. Without a quest only the empty place is drawn.
 * `listStages` decides whether there is a strip, and since `fill` and `listQuestUnits` both ask
 * it, the units reported to the outside are those that the panel draws. Sizes and positions are
 * read from `getQuestsWindowStyles` in each step, not kept in the node.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { Node } from '../../engine/Node.ts';
import type { Place } from '../../engine/position.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { inReadingOrder } from '../../engine/text/direction.ts';
import { RewardsListComponent } from '../../framework/rewards/RewardsListComponent.ts';
import { Button } from '../../framework/ui/Button.ts';
import { GridLayout } from '../../framework/ui/GridLayout.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { HORIZONTAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { BUILD, SPAWN } from '../game/events.ts';
import type { Quest } from './Quest.ts';
import { QuestIcon } from './QuestIcon.ts';
import { formatQuestTitleText } from './QuestTile.ts';
import { listStrip, type StripUnit } from './stageStrip.ts';
import { getQuestsWindowStyles } from './windowStyles.ts';

/** The quest that the player follows: what it asks for, what it pays, and the way there. */
export class QuestDetails extends Node {
  constructor(
    private readonly quest: Quest | undefined,
    /** Leads the player to where he can act. */
    private readonly find: () => void,
  ) {
    super();
  }

  override build(): void {
    const { width, height, image } = getQuestsWindowStyles().details;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    const place = new Sprite(image);
    // Width and height are stretched apart from each other: a picture of 200 by 100 in a panel of
    // 300 by 100 gets the scales 1.5 and 1.
    place.setScale(width / place.width, height / place.height);
    this.addChild(place).setPosition(width / 2, height / 2);
    if (this.quest) this.fill(this.quest);
  }

  private fill(quest: Quest): void {
    const { icon, title, button, rewards, items } = getQuestsWindowStyles().details;
    const { unit } = quest;
    this.addChild(QuestIcon.create(quest, { selected: true })).setPositionRound(icon);
    const strip = listStages(quest);
    // A quest without a unit, or with one of an unknown family, keeps the button; only a family
    // with `oneViewForStages` loses it.
    const isFindable = !mirvane.families.get(unit?.code ?? '')?.oneViewForStages;
    if (strip.length > 0) this.addChild(createStrip(strip)).setPositionRound(items);
    // Without the strip the others have its room.
    const isLower = strip.length === 0 && isFindable;
    // The shift is taken from the position that was just set, so it has to come second: a y of 200
    // with a `noItemsDelta` of 30 becomes 170. Where both the strip and the button are missing
    // nothing is moved.
    const put = (node: Node, place: Place & { noItemsDelta: number }) => {
      this.addChild(node).setPositionRound(place);
      if (isLower) node.y -= place.noItemsDelta;
    };
    put(this.createTitle(quest), title);
    put(this.createRewards(quest), rewards);
    if (isFindable)
      put(
        Button.create({
          text: 'QuestsWindow.find',
          width: button.width,
          height: button.height,
          onClicked: this.find,
        }),
        button,
      );
  }

  private createTitle(quest: Quest): Node {
    const { width, height } = getQuestsWindowStyles().details.title;
    const text = generateOnlyText(quest.getTitle(), styles.FONTS.QUEST_DETAILS_TEXT);
    text.setHorizontalAlignment('center');
    text.setWrapWidth(width);
    // The wrap width must be set before the lines are counted. Only a title that needs more than
    // one line is broken after its first colon, so "Build: Castle" stays whole if it fits. `fitTo`
    // comes last, because it has to measure the text that remains.
    if (text.layout!.lines.length > 1) text.setPlainString(formatQuestTitleText(quest));
    text.fitTo(width, height);
    return text;
  }

  private createRewards({ config }: Quest): Node {
    const font = styles.FONTS.QUEST_DETAILS_TEXT;
    const { width, margin, iconHeight } = getQuestsWindowStyles().details.rewards;
    // A quest without a prize gets an empty list, not an error.
    const list = RewardsListComponent.create(config.prize ?? {}, {
      ...{ font, columns: 6, noPrefix: true, textDirection: HORIZONTAL },
      iconDimensions: { height: iconHeight },
      noShowControls: true,
    });
    const title = generateOnlyText('RewardsListComponent.rewardTitle', font);
    const row = Layout.create(inReadingOrder([title, list], title.getString()), {
      direction: HORIZONTAL,
      margin,
      y: 0,
    });
    // Title and list are fitted together as one row, so their sizes keep their proportion.
    fitToBox(row, { width });
    return row;
  }
}

/**
 * Only quests to get or build a unit have a way of stages to show; the others get an empty list,
 * and with it no strip.
 */
const listStages = ({ unit, type, entry }: Quest): readonly StripUnit[] =>
  unit && [SPAWN, BUILD].includes(type) ? listStrip(unit, entry) : [];

/** Those whose pictures show what a quest is about. */
export function listQuestUnits(quest: Quest): readonly UnitReference[] {
  const icon = quest.getIcon();
  // A picture given as the link of a frame, like that of the fog, is a string and no unit, so it
  // is left out. Doubles are not removed: the icon's unit may come again in the strip.
  return [...(typeof icon === 'object' ? [icon] : []), ...listStages(quest)];
}

function createStrip(units: readonly StripUnit[]): Node {
  const { margin, padding, scale } = getQuestsWindowStyles().details.items;
  // As many columns as units keep the strip in a single row.
  const strip = GridLayout.create(units.map(createItem), {
    ...{ columns: units.length, margin, padding },
    separator: { horizontal: { icon: frame('questswindow', 'items_separator') } },
  });
  strip.setScale(scale);
  return strip;
}

function createItem(unit: StripUnit): Node {
  const { picture, background } = getQuestsWindowStyles().details.items;
  const plate = createScale9Sprite(
    unit.isGoal ? frame('questswindow', 'item_icon_bg_goal') : frame('questswindow', 'item_icon_bg'),
    Scale9Rect.TwoPixelXY,
  );
  plate.setContentSize(background.width, background.height);
  const image = makeUnitImage(unit, { preferStatic: true });
  fitToBox(image, picture);
  // Only the wanted stage keeps its full colour; the others step back behind it.
  if (!unit.isGoal) {
    image.opacity = picture.opacity;
    image.color = picture.color;
  }
  const dy = unit.unknown ? picture.unknownIconDy : 0;
  plate.addChild(image).setPosition(plate.width / 2, plate.height / 2 + dy);
  return plate;
}
