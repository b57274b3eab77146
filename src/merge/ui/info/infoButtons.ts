/*
 * Turns the actions a unit offers into the buttons of its info panel. createInfoButtons goes
 * through the table of makers, and each maker that was given settings returns its nodes, which the
 * panel stacks in that order. Apart from selling, the buttons hand their action to panel.choose,
 * which closes the panel, if it is still open, before the action runs and lets just one choice
 * through. Selling opens a window of its own instead.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { styles } from '../../../boot/base/styles.ts';
import { late } from '../../../boot/resources/lateScripts.ts';
import { textKey } from '../../../boot/resources/names.ts';
import type { Node } from '../../../engine/Node.ts';
import { Button, type ButtonType } from '../../../framework/ui/Button.ts';
import { UseGoldButton } from '../../../framework/ui/buttons/UseGoldButton.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { TextWithIcon } from '../../../framework/ui/TextWithIcon.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { CalcSellPrice } from '../../../map2d/unit/sellPrice.ts';
import { mirvane } from '../../../mirvane.ts';
import type { AdviceTarget } from '../../advice/findAdviceTarget.ts';
import { gameOf } from '../../components/gameOf.ts';
import type { InfoButtons } from '../../components/UnitInfo.ts';
import { SPEED_UP } from '../../game/events.ts';
import { isSpeedUpConfirmed } from '../../game/speedUpPrice.ts';
import type { InfoView } from './InfoView.ts';
import { UseEnergyButton } from './UseEnergyButton.ts';
import { WandsAttackButton } from './WandsAttackButton.ts';

/**
 * Imported dynamically, so this module does not pull in the sale window with its static imports.
 */
const selling = late(() => import('./SellUnitWindow.ts'));

type Given = Required<InfoButtons>;
/**
 * Ties each kind to the settings of that same kind, and a kind added to InfoButtons does not
 * compile until it has a maker here.
 */
type Makers = { [K in keyof Given]: (given: Given[K], panel: InfoView) => Node[] };

/** From top to bottom. */
const makers: Makers = {
  // A bare function gets the usual text, while an object brings its own.
  build: (given, panel) => {
    const { action, text } =
      typeof given === 'function' ? { action: given, text: 'InfoView.button.build--' } : given;
    return [named('build', panel, createButton(panel, text, action))];
  },
  instant: (action, panel) => [
    named('instant', panel, createButton(panel, 'InfoView.button.instant^^', action, blue())),
  ],
  // With 0 energy there is no price to show, so a button with a fixed text takes the place of the
  // priced one.
  energy: ({ action, energy }, panel) => {
    const button = energy
      ? createEnergyButton(panel, energy, action)
      : createButton(panel, 'InfoView.button.energy--', action);
    return [named('energy', panel, button)];
  },
  wands: createAttack,
  extraWands: createAttack,
  speedup: createSpeedUpButton,
  // Does not go through panel.choose, since nothing is decided until the player confirms in the
  // window.
  sell: ({ unit }, panel) => {
    const text = CalcSellPrice(unit) > 0 ? textKey('Sell') : textKey('Remove');
    return [createButton(panel, text, () => openSellWindow(unit), blue())];
  },
  unlock: ({ action }, panel) => [createButton(panel, textKey('Unlock'), action)],
  // The icon is found by the unit's code. Where there is none, the bare value is written.
  valuable: ({ action, unit }, panel) => {
    const icon = TextWithIcon.ICONS_BY_NAME[unit.code] ?? '';
    return [createButton(panel, `${icon}${unit.getData().value}`, action, blue())];
  },
  // Carries the same name as the build button, so a hint that looks for 'build' finds this one
  // too.
  feed: (action, panel) => [
    named('build', panel, createButton(panel, 'InfoView.button.feed<<', action, blue())),
  ],
  create: ({ action, energy }, panel) => [createEnergyButton(panel, energy, action)],
  locate: ({ action }, panel) => [createButton(panel, textKey('Find'), action)],
};

/**
 * The order of the makers decides, not that of the object given: with locate and build the build
 * button still comes first. A kind that is missing adds nothing.
 */
export function createInfoButtons(buttons: InfoButtons, panel: InfoView): Node[] {
  const make = <K extends keyof Given>(kind: K) => {
    const given = buttons[kind] as Given[K] | undefined;
    return given ? makers[kind](given, panel) : [];
  };
  return (Object.keys(makers) as (keyof Given)[]).flatMap(make);
}

function openSellWindow(unit: Unit): void {
  const { meta } = mirvane;
  const action = (done: () => void) =>
    meta.openWindow(done, () => selling(({ SellUnitWindow }) => new SellUnitWindow(unit).open()));
  meta.displayIfFree({ focus: 'SellUnitWindow', action });
}

/**
 * A function, so that the style is read when a button is made and not when this module loads.
 */
const blue = () => styles.UI.Button.Images.button_blue;

/** Hints find the button by the name, and point at it inside of the panel. */
function named(name: string, panel: InfoView, button: AdviceTarget): Node {
  button.adviceTarget = name;
  button.adviceParent = panel;
  return button;
}

/**
 * Without a type the choice of picture is left to Button.
 */
function createButton(panel: InfoView, text: string, action: () => void, type?: ButtonType): Button {
  return Button.create({ ...styles.InfoView.button, text, type, onClicked: () => panel.choose(action) });
}

function createEnergyButton(panel: InfoView, energy: number, action: () => void): Button {
  return UseEnergyButton.create({
    ...styles.InfoView.button,
    energy,
    onClicked: () => panel.choose(action),
  });
}

/**
 * Gives two nodes, the label and below it the button, which the panel's column places like
 * separate parts. The label is wrapped to the width first and then fitted into its box. The number
 * of wands owned is read once, when the panel is built.
 */
function createAttack({ action, wands, label }: Given['wands'], panel: InfoView): Node[] {
  const { width, label: box, button } = styles.InfoView;
  const text = generateOnlyText(label, styles.FONTS.BUTTON_LABEL);
  text.setHorizontalAlignment('center');
  text.setWrapWidth(width);
  text.fitTo(width, box.height);
  const attack = WandsAttackButton.create({
    ...button,
    wands,
    owned: gameOf(panel.unit).wands,
    onClicked: () => panel.choose(action),
  });
  return [text, named('wandsAttack', panel, attack)];
}

function createSpeedUpButton(
  { unit, action, duration, price, canCoins = true }: Given['speedup'],
  panel: InfoView,
): Node[] {
  // A given price wins, even one of 0; otherwise the duration decides. In the tests 20 minutes
  // cost 14 gold, but 99 where that price is given.
  const cost = price ?? gameOf(unit).calcSpeedUpPrice(duration);
  // The whole time of ripening, or of the mini-game if the unit is no fruit. A unit with neither
  // has no total to show, so it is never asked about, however high the cost.
  const totalDuration = (unit.findComponent('Fruit') ?? unit.findComponent('MiniGame'))?.harvestDuration;
  const isAsked = totalDuration !== undefined && isSpeedUpConfirmed(cost);
  const button = UseGoldButton.create({
    ...styles.InfoView.button,
    type: blue(),
    price: cost,
    canCoins,
    speedUp: true,
    eventName: unit.getType() === 'fruit' ? EVENTS.SPENT.FRUIT : EVENTS.SPENT.RESET,
    source: unit,
    // The time may have run out a moment ago: then there is nothing left to pay for.
    filter: () => panel.getTimeLeft() > 0,
    // May run after the panel has closed, when a confirmation window stood in between.
    // panel.choose allows for that and still acts just once.
    onClicked: () => panel.choose(action),
    ...(isAsked && {
      // A function, so the time left is read when the window is asked for and not when the panel
      // is built. If no question is needed, spreading false adds no option.
      confirmWindowOptions: () => ({ price, timeLeft: panel.getTimeLeft(), totalDuration }),
    }),
  });
  return [named(SPEED_UP, panel, button)];
}
