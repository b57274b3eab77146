/*
 * Shows two plates with the rewards under some ruins, one tier each, and closes once a purchase
 * succeeds. The ruins supply the tiers and the time left, and buy() decides whether a purchase
 * goes through. A board's skin may bring its own bundle, person and text prefix; each falls back
 * to the standard one separately. Pictures and the opening sound come from the chosen bundle,
 * which is the one listBundles() asks for.
 */
import { styles } from '../../boot/base/styles.ts';
import { bundles } from '../../boot/resources/bundles.ts';
import { frame, url } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { Button } from '../../framework/ui/Button.ts';
import { GridLayout } from '../../framework/ui/GridLayout.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText, generateTTFText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { PersonsLibrary } from '../../framework/ui/persons/PersonsLibrary.ts';
import { CountDown } from '../../framework/ui/time/CountDown.ts';
import { CountDownView } from '../../framework/ui/views/CountDownView.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Ruins, Tier, TierName } from '../components/Ruins.ts';

const BUNDLE = 'ruinswindow';
const TEXTS = 'RuinsWindow.';
/**
 * The order matters: it sets the plates from left to right, and the index plus one gives the
 * number in the picture names, so cheap uses tier1_bg and costly tier2_bg.
 */
const TIERS: readonly TierName[] = ['cheap', 'costly'];
/**
 * These are all the names that getPicture is asked for below, and KEYS does the same for getText;
 * a new picture or text of the window belongs in its list.
 */
const PICTURES = ['timer_substrate', 'timer_icon', 'tier1_bg', 'tier2_bg', 'tier1_tool', 'tier2_tool'];
const KEYS = ['title', 'cta', 'plateName.cheap', 'plateName.costly'];

interface Name {
  /** The bundle or the beginning of the key; boards may have their own. */
  from: string;
  name: string;
}
const pictureOf = composed<Name>(
  PICTURES.map((name) => ({ from: BUNDLE, name })),
  ({ from, name }) => frame(from, name),
);
const soundOf = composed<string>([BUNDLE], (bundle) => url(bundle, 'open_sfx'));
const textOf = composed<Name>(
  KEYS.map((name) => ({ from: TEXTS, name })),
  ({ from, name }) => from + name,
);

/** Sells what lies under ruins: a little for coins, or much for gold. */
export class RuinsWindow extends Window {
  private readonly skin = mirvane.skins.getSlot('ruinsWindow');
  /**
   * Chosen once for each window, so the pictures come from the same bundle that was listed for
   * loading.
   */
  private readonly bundle = RuinsWindow.GetTargetBundleName();

  constructor(private readonly ruins: Pick<Ruins, 'getTimeLeft' | 'getRelevantTier' | 'buy'>) {
    super();
  }

  /**
   * A skin's bundle counts only if it is registered in bundles; an unknown name falls back to the
   * standard one. Being static, the choice can be asked for without a window.
   */
  static GetTargetBundleName(): string {
    const own = mirvane.skins.getSlot('ruinsWindow')?.bundle;
    return own && bundles[own] ? own : BUNDLE;
  }

  override listBundles(): readonly string[] {
    return [this.bundle];
  }

  override listLatePictures(): readonly UnitReference[] {
    // The rewards of both tiers are named, since both plates are drawn at once.
    return TIERS.flatMap((name) => this.ruins.getRelevantTier(name).rewards);
  }

  protected override onWindowLoaded(): void {
    const { noBackground, margin, tiers } = styles.RuinsWindow;
    const plates = TIERS.map((name, index) => this.createTier(name, index + 1));
    const content = [
      generateOnlyText(this.getText('cta'), styles.FONTS.WINDOW_TEXT),
      this.createTimer(),
      Layout.create(plates, { direction: HORIZONTAL, margin: tiers.margin, y: 0 }),
    ];
    // The skin's person comes first, then the miner if the library has him, and the dwarf
    // otherwise.
    super.onWindowLoaded({
      name: 'RuinsWindow',
      title: this.getText('title'),
      content: Layout.create(content, { direction: VERTICAL, margin, x: 0 }),
      person: this.skin?.person ?? (PersonsLibrary.getPerson('miner') ? 'miner' : 'dwarf'),
      openSound: soundOf(this.bundle),
      noBackground,
    });
  }

  private getText(name: string): string {
    // The prefix and the name are simply joined, as in RuinsWindow. and title, so a skin's own key
    // must bring its dot with it.
    return textOf({ from: this.skin?.dictionaryKey ?? TEXTS, name });
  }

  private getPicture(name: string): string {
    return pictureOf({ from: this.bundle, name });
  }

  private createTimer(): Node {
    const { width, height } = styles.RuinsWindow.timer;
    // The time left is read once, as the window is built. Nothing here closes the window when it
    // runs out, so the player may still choose.
    return CountDownView.create(new CountDown(this.ruins.getTimeLeft()), {
      font: styles.FONTS.RUINS_TIMER,
      background: { frame: this.getPicture('timer_substrate'), width, height },
      icon: this.getPicture('timer_icon'),
    });
  }

  private createTier(name: TierName, number: number): Node {
    const { tool, plate: place, title, rewards: grid } = styles.RuinsWindow.tiers;
    const { price, rewards } = this.ruins.getRelevantTier(name);
    const plate = createScale9Sprite(this.getPicture(`tier${number}_bg`), Scale9Rect.TwoPixelXY);
    plate.setContentSize(place.width, place.height);

    const text = generateOnlyText(this.getText(`plateName.${name}`), styles.FONTS.WINDOW_TEXT);
    // Only the width is limited: a long name is made to fit the plate, whatever its height.
    text.fitTo(title.width);
    plate.addChild(text).setPositionRound(title);
    const cells = rewards.map((reward) => this.createReward(reward));
    // Two rewards stand in a row, so three of them take two rows.
    plate.addChild(GridLayout.create(cells, { columns: 2, margin: grid.margin })).setPositionRound(grid);
    plate.addChild(this.createButton(name, price)).setPositionRound(styles.RuinsWindow.tiers.button);

    const picture = new Sprite(this.getPicture(`tier${number}_tool`));
    return Layout.create([picture, plate], { direction: VERTICAL, margin: tool.margin, x: 0 });
  }

  /**
   * The amount is split off, and the rest is the plain unit reference that makeUnitImage takes.
   */
  private createReward({ amount, ...unit }: Tier['rewards'][number]): Node {
    const { width, height, picture, amountX } = styles.RuinsWindow.tiers.reward;
    const cell = new Node();
    cell.setContentSize(width, height);
    cell.setAnchorPoint(0.5, 0.5);
    const image = makeUnitImage(unit, { preferStatic: true });
    fitToBox(image, picture);
    // The same styles entry serves as the box for the fitting and as a shift from the middle of
    // the cell, while amountX is counted from the cell's left edge.
    cell.addChild(image).setPosition(width / 2 + picture.x, height / 2);
    const text = generateTTFText(`x${amount}`, styles.FONTS.WINDOW_TEXT);
    // Anchored at its left edge, the text grows to the right, so x5 and x10 begin at the same
    // place.
    text.setAnchorPoint(0, 0.5);
    cell.addChild(text, 1).setPosition(amountX, height / 2);
    return cell;
  }

  /**
   * A tier is priced in coins if coins is defined, even at 0, and in gold otherwise. In the gold
   * text the first two dollar signs are plain characters and the third opens the placeholder, so
   * 50 gold gives $$50.
   */
  private createButton(name: TierName, { coins, gold }: Tier['price']): Node {
    const { width, height } = styles.RuinsWindow.tiers.button;
    const { button_green, button_blue } = styles.UI.Button.Images;
    return Button.create({
      ...{ width, height },
      type: coins === undefined ? button_blue : button_green,
      text: coins === undefined ? `$$${gold}` : `@@${coins}`,
      onClicked: () => {
        // A purchase that fails leaves the window open, so the player can choose the other tier.
        if (this.ruins.buy(name)) this.close();
      },
    });
  }
}
