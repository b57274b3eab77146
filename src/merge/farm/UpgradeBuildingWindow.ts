/*
 * Shows what a building needs for its next stage and starts the upgrade once the harvested goods
 * suffice. The constructor takes the required amounts from the unit's data, and the cells, the
 * counters, the check and the purchase of missing goods all work from that one record. Building
 * the content leaves an empty node for each required code, which updateCounts fills after loading
 * and again whenever the harvested store reports a change. The button either upgrades and closes,
 * or hands the shortfall to a purchase window. A tap on an item leaves the window for the place on
 * the board that yields it.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import type { Point, Size } from '../../engine/geometry.ts';
import { applyHover, onClick } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { inReadingOrder } from '../../engine/text/direction.ts';
import { Button } from '../../framework/ui/Button.ts';
import { HelpButton } from '../../framework/ui/buttons/HelpButton.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { ALIGN_START, HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText, generateTTFText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import { FactoriesRecipes } from '../../units/prizes/Factories.ts';
import { gameOf } from '../components/gameOf.ts';
import { findIngredientSource } from '../orders/findIngredientSource.ts';

/**
 * Asks for the measures at each call instead of keeping them, so a caller gets those that hold at
 * that moment.
 */
const getLook = () => mirvane.wideMode.read(styles.UpgradeBuildingWindow);

/** A farm building asks for harvested goods before it grows. */
export class UpgradeBuildingWindow extends Window {
  /**
   * Amounts by the code of the goods, fixed when the window is made. A unit without upgrade data
   * gives an empty record, and then there are no cells and no counters.
   */
  private readonly needed: Readonly<Record<string, number>>;
  /** What there is of each, by its code. */
  private readonly counts = new Map<string, Node>();

  constructor(private readonly unit: Unit) {
    super();
    this.needed = unit.getData().upgradable?.resources ?? {};
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'UpgradeBuildingWindow',
      title: mirvane.unitsLibrary.getUnitName(this.unit),
      content: this.createContent(),
      noPadding: true,
    });
    // Has to follow the creation of the content, because createItem puts the nodes into the map
    // that is walked here.
    this.updateCounts();
  }

  /**
   * A change of the store redraws the counters alone; pictures and required amounts stay as they
   * were built.
   */
  protected override onOpened(): void {
    gameOf(this.unit).harvested.on('onChangeItems', () => this.updateCounts(), this);
  }

  private createContent(): Node {
    const { width, height, preview, recipes, resources, button } = getLook();
    const content = new Node();
    content.setContentSize(width, height);
    content.setAnchorPoint(0.5, 0.5);
    content.addChild(this.createPreview()).setPositionRound(preview);
    content.addChild(this.createRecipes()).setPositionRound(recipes);
    content.addChild(this.createResources()).setPositionRound(resources);
    const upgrade = Button.create({
      ...{ width: button.width, height: button.height },
      text: 'UpgradeBuildingWindow.upgrade',
      onClicked: () => this.upgrade(),
    });
    content.addChild(upgrade).setPositionRound(button);
    return content;
  }

  /**
   * Looks one stage ahead: for a unit at stage 2 the title says level 2 with +1 beside it, and the
   * picture is that of stage 3.
   */
  private createPreview(): Node {
    const { title, picture, ...size } = getLook().preview;
    const { code, stage } = this.unit;
    const panel = makePanel(size);
    const level = generateOnlyText('UpgradeBuildingWindow.level', styles.FONTS.WINDOW_TEXT, { level: stage });
    const more = generateTTFText('+1', styles.FONTS.UPGRADE_MORE_TEXT);
    // The translated level text goes along to decide the reading order, since "+1" has no letters
    // that could tell it.
    const row = Layout.create(inReadingOrder([level, more], level.getString()), {
      direction: HORIZONTAL,
      margin: title.margin,
      y: 0,
    });
    panel.addChild(row).setPositionRound(title);
    const image = makeUnitImage({ code, stage: stage + 1 }, { preferStatic: true });
    fitToBox(image, picture);
    panel.addChild(image).setPositionRound(picture);
    return panel;
  }

  /** What the building will be able to make. */
  private createRecipes(): Node {
    const { code, stage } = this.unit;
    const { width, margin } = getLook().recipes;
    // Takes just the recipes that arrive with the very next stage: at stage 2 those marked 3, not
    // those marked 4. A code without recipes leaves the column empty.
    const next = (FactoriesRecipes[code] ?? []).filter((recipe) => recipe.stage === stage + 1);
    const lines = next.map(({ prize }) => {
      const text = generateOnlyText('UpgradeBuildingWindow.nextRecipe', styles.FONTS.WINDOW_TEXT);
      const name = generateOnlyText(
        mirvane.unitsLibrary.getUnitName(prize),
        styles.FONTS.UPGRADE_RECIPE_TEXT,
      );
      const line = Layout.create(inReadingOrder([text, name], text.getString()), {
        direction: HORIZONTAL,
        margin,
        y: 0,
      });
      fitToBox(line, { width });
      return line;
    });
    return Layout.create(lines, { direction: VERTICAL, margin, align: ALIGN_START, x: 0 });
  }

  private createResources(): Node {
    const { title, row, ...size } = getLook().resources;
    const panel = makePanel(size);
    const text = generateOnlyText('UpgradeBuildingWindow.required', styles.FONTS.WINDOW_TEXT);
    text.fitTo(size.width);
    panel.addChild(text).setPositionRound(title);
    // Cells stand in the key order of the record, and making them registers their counter nodes.
    const items = Object.keys(this.needed).map((code) => this.createItem(code));
    const list = Layout.create(items, { direction: HORIZONTAL, margin: row.margin, y: 0 });
    panel.addChild(list).setPositionRound(row);
    return panel;
  }

  private createItem(code: string): Node {
    const { width, height, picture, help } = getLook().item;
    const item = new Node();
    item.setContentSize(width, height);
    item.setAnchorPoint(0.5, 0.5);
    // The record names goods by code alone, so the picture is that of stage 0.
    const image = makeUnitImage({ code, stage: 0 }, { preferStatic: true });
    fitToBox(image, picture);
    item.addChild(image).setPositionRound(picture);
    // One handler serves both the help button and the cell around it.
    const show = () => this.showSource(code);
    const button = HelpButton.create(show);
    button.setScale(help.scale);
    item.addChild(button, 1).setPositionRound(help);
    applyHover(item);
    onClick(item, show);
    // The map keeps an empty holder, so that a new count replaces its content without rebuilding
    // the cell.
    this.counts.set(code, item.addChild(new Node()));
    return item;
  }

  private updateCounts(): void {
    const { harvested } = gameOf(this.unit);
    const { item } = getLook();
    const { UPGRADE_ENOUGH_TEXT, UPGRADE_MISSING_TEXT, UPGRADE_NEEDED_TEXT } = styles.FONTS;
    for (const [code, place] of this.counts) {
      const [stored, needed] = [harvested.get(code), this.needed[code]!];
      // An equal amount is enough: 5 of 5 takes the font for enough, while 3 of 5 shows the 3 in
      // the font for missing goods, followed by "/5".
      const font = stored < needed ? UPGRADE_MISSING_TEXT : UPGRADE_ENOUGH_TEXT;
      const parts = [generateTTFText(stored, font), generateTTFText(`/${needed}`, UPGRADE_NEEDED_TEXT)];
      const row = Layout.create(parts, { direction: HORIZONTAL, y: 0 });
      fitToBox(row, { width: item.width });
      // Without this the new numbers would be drawn over the old ones.
      place.removeAllChildren();
      place.addChild(row);
      place.setPositionRound(item.count);
    }
  }

  private upgrade(): void {
    const { unit, needed } = this;
    const { harvested, windows } = gameOf(unit);
    // The whole list is checked before anything happens. On a shortfall the missing goods are
    // passed on and this call ends without an upgrade.
    if (!harvested.canTakeList(needed)) {
      const missing = harvested.calcMissingIngredients(needed);
      mirvane.meta.openAnytime('BuyIngredientsWindow', () => windows.openBuyIngredients(missing));
      return;
    }
    // Nothing is taken from the store in this method; the change of stage is left to the unit's
    // component.
    unit.findComponent('Upgradable')?.upgrade();
    this.close();
  }

  /** The window gives way to the view of the board, and does not come back. */
  private showSource(code: string): void {
    const game = gameOf(this.unit);
    const source = findIngredientSource(game, code);
    // With no source to show, the window stays open and a notice appears instead.
    if (!source) {
      mirvane.notification.create('Quest.find.empty');
      return;
    }
    const { x, y } = source as Point;
    this.hideSelf();
    game.map.onAddTarget(x, y);
    game.scrollToUnit({ x, y });
    // The window is hidden at once but closes after the scrolling. The scroll time is in
    // milliseconds and the scheduler counts seconds, so 500 becomes 0.5.
    this.scheduleOnce(() => this.close(), game.getScrollTotalTime() / 1000);
  }
}

/**
 * Reads width and height alone, so callers may pass what is left of a style together with its
 * position.
 */
function makePanel({ width, height }: Size): Node {
  const panel = createScale9Sprite(frame('windows', 'windows_details_bg_png'), Scale9Rect.TwoPixelXY);
  panel.setContentSize(width, height);
  return panel;
}
