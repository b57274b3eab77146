/*
 * Shows one order as a scene at a table, with a person, a bubble, a timer, a row of ingredients
 * and a button, and keeps it in step with the game. Selecting another maker replaces all of these
 * but the table. A new state of the shown order renews button and timer, and a change of the stock
 * updates the amounts and, if cooking has become possible or impossible, the button. The fields
 * point to the current parts, while replaced ones may still be animating out. Without a maker
 * there is a host with a placeholder text, and neither timer nor ingredients.
 */
import { styles } from '../../boot/base/styles.ts';
import { bundles } from '../../boot/resources/bundles.ts';
import { frame } from '../../boot/resources/links.ts';
import {
  backOut,
  call,
  delay,
  moveTo,
  removeSelf,
  scaleTo,
  sequence,
  show,
} from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import type { Button } from '../../framework/ui/Button.ts';
import { FingerView } from '../../framework/ui/dialogues/FingerView.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { ALIGN_START, HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Person } from '../../framework/ui/persons/Person.ts';
import { PersonsLibrary } from '../../framework/ui/persons/PersonsLibrary.ts';
import { CountDown } from '../../framework/ui/time/CountDown.ts';
import { CountDownView, standingAt, type TimeSource } from '../../framework/ui/views/CountDownView.ts';
import { LateImage } from '../../framework/ui/views/LateImage.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { MakesOrder } from '../components/MakesOrder.ts';
import type { Merge } from '../game/Merge.ts';
import { IngredientsList } from './IngredientsList.ts';
import { makeOrderButton } from './orderButtons.ts';

/** Sits at the table as long as no hero has an order. */
const HOST = 'dwarf';
/**
 * The scale that a leaving part shrinks to and an arriving one starts from.
 */
const SMALL = 0.1;
/**
 * Seconds for shrinking and for growing. It is also how long a new button waits, so that it
 * appears when the old one is gone.
 */
const TURN = 0.15;
const ARRIVAL = 0.3;
/**
 * Longer than `ARRIVAL`: the person comes to rest after 0.3 seconds, and the new bubble opens 0.3
 * seconds later.
 */
const BUBBLE_DELAY = 0.6;
/**
 * `lesson` and `pause` are the seconds before the finger appears, in the tutorial and otherwise.
 * `pause` also serves as the delay of its loop.
 */
const FINGER = { scale: 0.8, pause: 2.5, lesson: 0.3 };

/** The selected hero at his table: what he gives, what he needs, and the button that moves his order on. */
export class OrderDetails extends Node {
  ingredients: IngredientsList | undefined;
  /** As it was when the stock last changed. */
  private canCook: boolean | undefined;
  private person!: Node;
  private bubble!: Node;
  private table!: Node;
  private timer: Node | undefined;
  private button!: Button;

  constructor(
    private readonly game: Merge,
    private maker: MakesOrder | undefined,
    private readonly find: (unit: UnitReference) => void,
  ) {
    super();
  }

  override build(): void {
    const { width, height, table } = styles.OrderDetails;
    const { orders, harvested } = this.game;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    this.person = this.createPerson();
    this.bubble = this.createBubble();
    // Needed before the timer, the ingredients and the button, since these are added to the table
    // and not to the scene.
    this.table = createScale9Sprite(frame('orderswindow', 'details_table'), Scale9Rect.TwoPixelXY);
    this.table.setContentSize(table.width, table.height);
    this.addChild(this.table, 1).setPositionRound(table);
    this.timer = this.createTimer();
    this.ingredients = this.createIngredients();
    this.button = this.createButton();
    orders.on('makerSelected', (maker) => this.updateMaker(maker), this);
    orders.on('orderStateChanged', (maker) => this.updateOrder(maker), this);
    harvested.on('onChangeItems', () => this.updateIngredients(), this);
  }

  // ---- the parts

  /** Some live in bundles of their own, which need not be there yet. */
  private createPerson(): Node {
    const { role, bundle } = findHost(this.maker);
    const { size, ...box } = styles.OrderDetails.person;
    // While the bundle is not ready, a `LateImage` of the size given in the styles takes the
    // place, and the callback creates the person later.
    const person = bundles[bundle]?.injectTo
      ? Person.create(role)
      : LateImage.create(size, bundle, () => Person.create(role));
    fitToBox(person, box);
    this.addChild(person).setPositionRound(box);
    return person;
  }

  private createBubble(): Node {
    const { bubble } = styles.OrderDetails;
    const { padding } = bubble;
    const content = this.maker ? this.createRewards(this.maker) : this.createPlaceholder();
    const sheet = createScale9Sprite(frame('dialogues_minimal', 'bg_minimal_png'), Scale9Rect.TwoPixelXY);
    // The measured size leaves out the content's own scale, so it is multiplied in. Content 200
    // wide at scale 0.5 takes 100, and with a padding of 10 the sheet becomes 120 wide.
    const [width, height] = [content.width * content.scaleX, content.height * content.scaleY];
    sheet.setContentSize(width + 2 * padding.x, height + 2 * padding.y);
    sheet.addChild(content).setPosition(sheet.width / 2, sheet.height / 2);
    this.addChild(sheet, 2).setPositionRound(bubble);
    return sheet;
  }

  private createRewards(maker: MakesOrder): Node {
    const { width, margin, maxScale } = styles.OrderDetails.bubble;
    const title = generateOnlyText('Rewards.list', styles.FONTS.ORDER_BUBBLE_TEXT);
    title.fitTo(width);
    const pictures = maker.createPrizeUnits().map((unit) => makeUnitImage(unit, { preferStatic: true }));
    const row = Layout.create(pictures, { direction: HORIZONTAL, y: 0 });
    fitToBox(row, { width, maxScale });
    return Layout.create([title, row], { direction: VERTICAL, margin, align: ALIGN_START, x: 0 });
  }

  private createPlaceholder(): Node {
    const { width, height } = styles.OrderDetails.bubble;
    const text = generateOnlyText('OrdersWindow.placeholder', styles.FONTS.ORDER_BUBBLE_TEXT);
    text.setHorizontalAlignment('center');
    text.setWrapWidth(width);
    text.fitTo(width, height);
    return text;
  }

  private createTimer(): Node | undefined {
    // Nothing to show without a maker, or when the order is neither at its recipe nor cooking.
    const time = this.maker && readClock(this.maker);
    if (!time) return undefined;
    const { timer } = styles.OrderDetails;
    const plate = createScale9Sprite(frame('orderswindow', 'details_timer'), Scale9Rect.TwoPixelXY);
    plate.setContentSize(timer.width, timer.height);
    const clock = CountDownView.create(time, { font: styles.FONTS.ORDER_TABLE_TIMER_TEXT });
    plate.addChild(clock).setPositionRound(timer.clock);
    this.table.addChild(plate).setPositionRound(timer);
    return plate;
  }

  private createIngredients(): IngredientsList | undefined {
    return this.maker && this.table.addChild(IngredientsList.create(this.maker, this.find));
  }

  private createButton(): Button {
    const button = makeOrderButton(this.maker, styles.OrderDetails.button);
    this.table.addChild(button, 1).setPositionRound(styles.OrderDetails.button);
    // The tutorial brings the finger after 0.3 seconds in whatever state the order is. Otherwise
    // it comes only for a ready order, after 2.5 seconds.
    const isLesson = this.game.tutorial.isActive();
    if (isLesson || this.maker?.isReady())
      button.scheduleOnce(() => this.pointAt(button), isLesson ? FINGER.lesson : FINGER.pause);
    return button;
  }

  /** The finger stands over the window and leaves with the button. */
  private pointAt(button: Button): void {
    const window = mirvane.windows.currentWindow();
    // Time has passed since this was scheduled, so the window may be closed or the button replaced
    // by now.
    if (!window || !button.isRunning) return;
    const finger = FingerView.create({ scaleX: FINGER.scale, scaleY: FINGER.scale });
    window.addChild(finger);
    const follow = () => {
      // Button and window have different coordinates, so the middle of the button goes through
      // world space.
      const middle = button.convertToWorldSpace({ x: button.width / 2, y: button.height / 2 });
      finger.setPosition(window.convertToNodeSpace(middle));
    };
    follow();
    // The window takes its new place only after it has been told.
    const followLater = finger.createListener(() => finger.scheduleOnce(follow, 0));
    mirvane.eventBus.on('changeSceneSize', followLater, finger);
    finger.standardLoop({ delay: FINGER.pause });
    // The finger is a child of the window and would stay behind when the button is removed.
    button.addCleaner(() => finger.removeFromParent());
  }

  // ---- following the order

  private updateMaker(maker: MakesOrder): void {
    // Selecting the same maker again would replay all the animations for nothing.
    if (maker === this.maker) return;
    // Stored first, because the methods that create the parts read it from the field.
    this.maker = maker;
    this.changePerson();
    this.changeButton();
    this.changeBubble();
    this.changeTimer();
    this.changeIngredients();
  }

  private updateOrder(maker: MakesOrder): void {
    // The event reports the orders of other heroes too. Person, bubble and ingredients stay as
    // they are, since the maker is the same.
    if (maker !== this.maker) return;
    this.changeButton();
    this.changeTimer();
  }

  private updateIngredients(): void {
    const canCook = this.maker?.canCook() ?? false;
    // The field starts as undefined, which equals neither true nor false, so the first stock
    // change renews the button in any case.
    if (canCook !== this.canCook) {
      this.canCook = canCook;
      this.changeButton();
    }
    // Runs even if the button stays: going from 1 to 2 of 5 changes the text but not what can be
    // cooked.
    this.ingredients?.updateAmounts();
  }

  private changePerson(): void {
    this.person.removeFromParent();
    const person = this.createPerson();
    this.person = person;
    // `createPerson` has already set the final place. It is read before the shift, so with x at
    // 100 and a way of 60 the person walks from 40 to 100.
    const { x, y } = person;
    person.x -= styles.OrderDetails.person.way;
    person.runAction(moveTo(ARRIVAL, x, y).easing(backOut));
  }

  private changeButton(): void {
    // The old button stays on the table while it shrinks, and must not take another press in that
    // time.
    this.button.disable();
    shrink(this.button);
    this.button = this.createButton();
    grow(this.button, TURN);
  }

  private changeBubble(): void {
    shrink(this.bubble);
    this.bubble = this.createBubble();
    grow(this.bubble, BUBBLE_DELAY);
  }

  private changeTimer(): void {
    this.timer?.removeFromParent();
    this.timer = this.createTimer();
  }

  private changeIngredients(): void {
    // The old row removes itself after its animation, so two rows share the table for a moment.
    // Stock changes reach only the new one, which the field holds.
    this.ingredients?.removeAnimated();
    this.ingredients = this.createIngredients();
    this.ingredients?.showAnimated();
  }
}

/** Who sits at the table for an order. */
export function findHost(maker: MakesOrder | undefined): { role: string; bundle: string } {
  const code = maker?.unit.code ?? HOST;
  // A hero without a person of his own is replaced by the host, and the bundle follows the role:
  // an unknown code gives `dwarf` and `person_dwarf`.
  const role = PersonsLibrary.getPerson(code) ? code : HOST;
  return { role, bundle: `person_${role}` };
}

/** Until he cooks, the clock shows how long that will take. Afterwards there is none. */
function readClock(maker: MakesOrder): TimeSource | undefined {
  if (maker.isCooking()) return new CountDown(maker.getTimeLeft());
  const { recipe, state } = maker;
  // Relies on an order in the recipe state having a recipe. In other states that are not cooking,
  // the result is undefined.
  return state === MakesOrder.STATE_RECIPE ? standingAt(parseInterval(recipe!.time)) : undefined;
}

function shrink(part: Node): void {
  // A part can be replaced while it is still growing. Its old actions would otherwise show it and
  // scale it up again during the shrinking.
  part.stopAllActions();
  part.runAction(sequence(scaleTo(TURN, SMALL), removeSelf()));
}

/**
 * Hides the part for the wait, then lets it grow to scale 1. That suits parts whose normal scale
 * is 1; one fitted to a box by its own scale would lose that.
 */
function grow(part: Node, wait: number): void {
  part.visible = false;
  const start = call(() => part.setScale(SMALL));
  part.runAction(sequence(delay(wait), start, show(), scaleTo(TURN, 1)));
}
