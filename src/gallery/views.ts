/*
 * Fills four gallery pages with small views at work: countdowns, notices, tooltips, and nodes that
 * hide and return. The sections are independent of each other; each build puts its nodes on the
 * stage it is given and takes what it needs from the common styles and from mirvane's managers.
 * Notices and tooltips go through such a manager, while the hideable nodes are driven by a timer
 * on the stage.
 */
import { styles } from '../boot/base/styles.ts';
import { frame } from '../boot/resources/links.ts';
import { NineSlice } from '../engine/NineSlice.ts';
import type { Node } from '../engine/Node.ts';
import { Sprite } from '../engine/Sprite.ts';
import { ONE_DAY } from '../engine/util/intervals.ts';
import { Button } from '../framework/ui/Button.ts';
import { HORIZONTAL, OPACITY_ANIMATION, SCALE_ANIMATION, VERTICAL } from '../framework/ui/kit/constants.ts';
import { Layout } from '../framework/ui/Layout.ts';
import { ScaledProgressBar } from '../framework/ui/ScaledProgressBar.ts';
import { CountDown } from '../framework/ui/time/CountDown.ts';
import { CountDownView } from '../framework/ui/views/CountDownView.ts';
import { makeHideable } from '../framework/ui/views/HideHandler.ts';
import { Timer } from '../framework/ui/views/Timer.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';

const MINUTE = 60_000;

/**
 * A sheet behind the views, to be added before them, or it would cover them. Its centre lies 30
 * below the middle and it is 80 shorter than the stage, so it leaves 10 free at the bottom and 70
 * at the top.
 */
function paper(stage: Node): void {
  const sheet = new NineSlice(frame('tooltip', 'tooltip_bg_png'));
  sheet.setContentSize(stage.width - 20, stage.height - 80);
  sheet.setPosition(stage.width / 2, stage.height / 2 - 30);
  stage.addChild(sheet);
}

/** All ways in which time runs out; the two views in the middle share one countdown. */
const countdowns: GallerySection = {
  name: 'countdowns',
  build(stage) {
    paper(stage);
    const { blue, green } = ScaledProgressBar.Types;
    const font = styles.FONTS.SMALL_WHITE_TEXT;
    // One object for two views: they show the same time left, and their bars, one of them
    // reversed, can be compared as they run.
    const shared = new CountDown(2 * MINUTE);
    const boxed = CountDownView.create(new CountDown(MINUTE), {
      background: { frame: frame('big_timer', 'big_timer_bg_png'), width: 240, height: 60 },
      icon: frame('big_timer', 'big_timer_png'),
    });
    boxed.fitTo(150);
    // The first three timers cover a span of hours, one of more than a day, and one that has no
    // time left from the start.
    const views = [
      Timer.create(3 * 60 * MINUTE),
      Timer.create(2.5 * ONE_DAY),
      Timer.create(0),
      CountDownView.create(shared, { font, showHours: false, bar: { type: blue, width: 300 } }),
      CountDownView.create(shared, {
        font,
        showHours: false,
        bar: { type: green, width: 300, reversed: true },
        icon: frame('big_timer', 'big_timer_png'),
      }),
      CountDownView.create(new CountDown(ONE_DAY), { icon: frame('big_timer', 'big_timer_png') }),
      boxed,
    ];
    // Centred on the same point as the sheet; if one of them moves, the other has to follow.
    const column = Layout.create(views, { direction: VERTICAL, margin: 40 });
    column.setPosition(stage.width / 2, stage.height / 2 - 30);
    stage.addChild(column);
  },
};

/** Notices one after another, over bars that hide and come back. */
const notices: GallerySection = {
  name: 'notices',
  build(stage) {
    const { notification } = mirvane;
    // Used by the buttons and by the two calls at the end of build. The progress goes from 3 to 5
    // out of 5, so that notice ends with a full bar.
    const options = {
      picture: { image: frame('avatar', 'user_avatar'), toReplace: { userName: 'Marisol' } },
      progress: { progress: { amount: 3, newAmount: 5, total: 5 } },
    };
    const create = (text: string, onClicked: () => void) =>
      Button.create({ text, onClicked, width: 420, height: 100 });
    const buttons = [
      create('Text', () => notification.create('NotEnoughCoins')),
      create('Long text', () => notification.create('NoAdsFound')),
      create('Picture', () => notification.create('SocialManager.Welcome', options.picture)),
      create('Progress', () => notification.create('Merge 5 ripe apples', options.progress)),
    ];
    const column = Layout.create(buttons, { direction: VERTICAL, margin: 30 });
    column.setPosition(stage.width / 2, stage.height / 2 - 60);
    stage.addChild(column);
    // Two are asked for in a row as soon as the page opens, so the second meets the first without
    // a tap.
    notification.create('SocialManager.Welcome', options.picture);
    notification.create('Merge 5 ripe apples', options.progress);
  },
};

/** Tap a coin for its tooltip. The outer ones stand so near the edge that their bubbles move inwards. */
const tooltips: GallerySection = {
  name: 'tooltips',
  build(stage) {
    const manager = mirvane.tooltipManager;
    const { LOCATION, SIZE, ARROW } = styles.UI.Tooltip;
    // Adds the coin to the stage at once and returns it, so that the list below can pair it with
    // its options.
    const coin = (x: number, y: number) => {
      const sprite = stage.addChild(new Sprite(frame('big_buttons', 'big_coin_icon_png')));
      sprite.setPosition(x, y);
      return sprite;
    };
    const { width } = stage;
    const text = 'Merge five of a kind to get two of the next stage, not just one';
    // Goes into a tooltip as content, where the others have a text: a bubble can hold a whole
    // node, here a running timer.
    const content = Timer.create(90 * MINUTE);
    // The order matters: the first five are opened at once below, and the last, with its arrow set
    // to the left, waits for a tap. A new entry belongs behind the fifth if it should stay closed
    // at first.
    const all = [
      { node: coin(60, 980), options: { text: 'Coming soon', position: LOCATION.below } },
      { node: coin(width / 2, 980), options: { text, position: LOCATION.above, size: SIZE.long } },
      { node: coin(width - 60, 720), options: { text: 'Coming soon', position: LOCATION.above } },
      { node: coin(width / 2, 610), options: { content, position: LOCATION.below, size: SIZE.short } },
      {
        node: coin(width / 2, 90),
        options: {
          text: 'A pass item',
          rewards: { gold: 20, coins: 300, unit: { code: 'wood', stage: 2 } },
          position: LOCATION.above,
        },
      },
      {
        node: coin(60, 300),
        options: { text: 'A pass item', position: LOCATION.above, size: SIZE.short, arrow: ARROW.left },
      },
    ];
    // All the coins are registered first, and then some are shown with the very same options, so a
    // bubble looks alike whether it opens by itself or by a tap.
    for (const { node, options } of all) manager.create(node, options);
    for (const { node, options } of all.slice(0, 5)) manager.show(node, options);
  },
};

/** Each kind of hideable node. One after another they leave, and come back. */
const hideables: GallerySection = {
  name: 'hideables',
  build(stage) {
    const kinds = [HORIZONTAL, VERTICAL, SCALE_ANIMATION, OPACITY_ANIMATION];
    // The index sets both the time and the corner: horizontal at the upper left, vertical at the
    // lower left, scale at the upper right, opacity at the lower right.
    const nodes = kinds.map((kind, index) => {
      const node = Timer.create((index + 1) * MINUTE);
      // Lets the node's opacity reach its children. Without it the opacity animation would change
      // the node, but not the parts drawn inside it.
      node.setCascadeOpacityEnabledRecursively(true);
      node.setPosition(index < 2 ? 200 : stage.width - 200, index % 2 ? 250 : 900);
      return stage.addChild(makeHideable(node, kind));
    });
    let turn = 0;
    // One node has its turn every 0.8 seconds, so with four of them the same one toggles every 3.2
    // seconds. If all start visible, turns 0 to 3 hide them and turns 4 to 7 bring them back.
    stage.schedule(() => {
      const node = nodes[turn++ % nodes.length]!;
      node.toggle(!node.isShown());
    }, 0.8);
  },
};

export const viewSections = [countdowns, notices, tooltips, hideables];
