/*
 * Draws a feast as a race in which every row of the results has a lane with a face, a name and a
 * snail. Loading updates the results, then the content is built from them, with a timer while the
 * feast runs and a button afterwards. orderLanes() settles who runs where, and the share of all
 * points settles how far. Timer, button, offer and closing come from FeastWindow. The lanes are
 * drawn once, so later changes in points do not move the snails of an open window.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, json, url } from '../../../boot/resources/links.ts';
import { composed, textKey } from '../../../boot/resources/names.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { hashCode } from '../../../engine/util/numbers.ts';
import { Avatar } from '../../../framework/ui/Avatar.ts';
import {
  __generateNotLocalizedText,
  generateImageText,
  generateOnlyText,
} from '../../../framework/ui/kit/texts.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { listPersonBundles } from '../../../framework/ui/windows/WindowPersons.ts';
import { mirvane } from '../../../mirvane.ts';
import { nameOf, type RowRecord } from '../../hud/tables/Row.ts';
import { findPerson } from '../findPerson.ts';
import { FeastWindow } from './FeastWindow.ts';
import { addFeastHelp } from './feastGuides.ts';

const BUNDLE = 'snail_feast';
/**
 * The places that have a cup picture, cup_1 to cup_3.
 */
const PLACES: readonly number[] = [1, 2, 3];
const cup = composed(PLACES, (place) => frame('snail_feast', `cup_${place}`));
/** While nobody has much, nobody has come far. */
const LEAST_TOTAL = 100;
/** Their prizes are shown below them; above those further down. */
const UPPER_ROWS = 5;

/** A lane each: the player's is the first, and everybody keeps his own. */
export function orderLanes(rows: readonly RowRecord[]): RowRecord[] {
  const keyOf = ({ id, text }: RowRecord) => hashCode(text || String(id));
  // Rivals may bear the same name.
  const compare = (a: RowRecord, b: RowRecord) => keyOf(a) - keyOf(b) || hashCode(a.id) - hashCode(b.id);
  // Sorts a copy, so the mission's results keep their order. The player's row comes before any
  // other; the rest go by the hash of their name, or of the id where the name is empty. Points and
  // places play no part, so a rival who overtakes another stays in his lane.
  return [...rows].sort((a, b) =>
    a.player || b.player ? Number(!!b.player) - Number(!!a.player) : compare(a, b),
  );
}

/** A feast as a race of snails. Each has come as far as its share of all points. */
export class SnailFeastWindow extends FeastWindow {
  protected readonly controls = ['MenuBarGoldItem'];
  private readonly person = findPerson('capitannemo');

  override listBundles(): readonly string[] {
    return [BUNDLE, ...listPersonBundles(this.person)];
  }

  protected override onWindowLoaded(): void {
    // The places, points and prizes shown below are read from these results, so they are updated
    // before the content is built.
    this.mission.updateCompetitionResults();
    super.onWindowLoaded({
      name: 'SnailFeastWindow',
      content: this.createContent(),
      contentPadding: styles.SnailFeastWindow.padding,
      noBackground: true,
      person: this.person,
      openSound: url('snail_feast', 'snail_window_sfx'),
    });
    this.showAround(BUNDLE);
  }

  private createContent(): Node {
    const { mission } = this;
    const { size, title: place, timer, button, help } = styles.SnailFeastWindow;
    const content = new Node();
    content.setContentSize(size.width, size.height);
    content.setAnchorPoint(0.5, 0.5);
    const picture = new Spine(json('snail_feast', 'snail_window'));
    picture.setAnimation(0, 'animation');
    content.addChild(picture).setPosition(size.width / 2, size.height / 2);
    // Read once, so that the title and the choice between timer and button cannot disagree.
    const isRunning = mission.isRunning();
    const title = generateOnlyText(
      isRunning ? 'SnailFeastWindow.title' : 'SnailFeastWindow.finished',
      styles.FONTS.FEAST_MISSION_MAIN_TITLE_TEXT,
    );
    title.fitTo(place.width, place.height);
    content.addChild(title, 2).setPositionRound(place);
    if (isRunning) {
      content.addChild(new Sprite(frame('snail_feast', 'timer')), 1).setPositionRound(timer);
      content.addChild(this.createTimer(), 2).setPositionRound(timer);
    } else content.addChild(this.createFinishButton(), 2).setPositionRound(button);
    addFeastHelp(mission.name, content, help);
    this.addRacers(content);
    return content;
  }

  private addRacers(content: Node): void {
    const rows = orderLanes(this.mission.getResults());
    // With 30 and 20 points in the race the total counts as 100, and the leader stands at 30% of
    // the lane instead of 60%. The floor also keeps the division in createTrack() from dividing by
    // zero when nobody has points.
    const total = Math.max(
      LEAST_TOTAL,
      rows.reduce((sum, { amount }) => sum + amount, 0),
    );
    const { lane, avatar } = styles.SnailFeastWindow;
    for (const [index, row] of rows.entries()) {
      // Centres the lanes as a group on the middle, shifted by lane.y. With five rows, index 0
      // lies two steps above the centre, index 2 on it and index 4 two steps below, a step being
      // the height of a lane and its margin.
      const y = content.height / 2 + lane.y + ((rows.length - 1) / 2 - index) * (lane.height + lane.margin);
      content.addChild(this.createRacer(row, index), 1).setPosition(content.width / 2 + avatar.x, y);
      const track = this.createTrack(row, total);
      content.addChild(track, 1).setPosition(content.width / 2 + lane.x, y);
    }
  }

  private createRacer(row: RowRecord, index: number): Node {
    const { avatar: look, cup: box } = styles.SnailFeastWindow;
    const avatar = Avatar.create(row.avatar, row.player);
    const name = __generateNotLocalizedText(nameOf(row), fontOf(row));
    name.fitTo(look.nameWidth);
    avatar.addChild(name, 2).setPosition(avatar.width / 2, look.nameY);
    // Places count from 1 and prizes from 0, so the first place takes prize[0]. A place beyond the
    // list gives undefined and gets no cup.
    const rewards = this.mission.record.prize?.[row.place - 1];
    // Without points there is no cup either, even if the place would carry a prize.
    if (row.amount <= 0 || !rewards) return avatar;
    const sign = avatar.addChild(new Sprite(cup(row.place)), 1);
    sign.setPosition(avatar.width + box.width / 2, avatar.height / 2);
    const { below, above } = styles.UI.Tooltip.LOCATION;
    // Indexes 0 to 4 open their tooltip downwards, and from 5 on upwards. The lane counts here,
    // not the place in the race.
    const position = index < UPPER_ROWS ? below : above;
    mirvane.tooltipManager.create(sign, { text: textKey('PrizeTooltip'), rewards, position });
    return avatar;
  }

  private createTrack(row: RowRecord, total: number): Node {
    const { lane, points } = styles.SnailFeastWindow;
    const track = new Node();
    track.setContentSize(lane.width, lane.height);
    track.setAnchorPoint(0.5, 0.5);
    const snail = new Spine(json('snail_feast', 'snail_animation'));
    snail.setSkin(row.player ? 'blue' : 'red');
    snail.setAnimation(0, 'animation', true);
    // The better the place, the livelier the snail: first place plays at 1.1 of normal speed,
    // third at 0.9.
    snail.setTimeScale(1.2 - 0.1 * row.place);
    // Negative points are shown as 0, and the snail stays at the start instead of leaving the lane
    // on the left.
    const amount = Math.max(0, row.amount);
    // 50 points of a total of 200 put the snail at a quarter of the lane.
    const x = (amount / total) * lane.width;
    track.addChild(snail, 1).setPosition(x, lane.height / 2);
    track.addChild(new Sprite(frame('snail_feast', 'speed'))).setPosition(x + points.x, points.y);
    // Stands on the speed plate at the same position, one layer higher, so the number moves along
    // with the snail and stays readable.
    track.addChild(generateImageText(amount, fontOf(row)), 2).setPosition(x + points.x, points.y);
    return track;
  }
}

function fontOf({ player }: RowRecord) {
  const { AVATAR_PLAYER_TEXT, AVATAR_TEXT } = styles.FONTS;
  return player ? AVATAR_PLAYER_TEXT : AVATAR_TEXT;
}
