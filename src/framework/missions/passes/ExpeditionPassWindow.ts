/*
 * Shows the pass of an expedition as a header above a row of tickets and a progress ladder. The
 * constructor takes the pass logic from the mission and derives the picture bundle from its
 * parent; listBundles names that bundle, and the content is built once the window has loaded.
 * Tickets, ladder and progress amount all share the one logic object, which is also told when the
 * window is shown. Menu bar items requested on loading are given back on closing.
 */
import { styles } from '../../../boot/base/styles.ts';
import { bundles } from '../../../boot/resources/bundles.ts';
import { frame, json } from '../../../boot/resources/links.ts';
import { composed } from '../../../boot/resources/names.ts';
import type { Node } from '../../../engine/Node.ts';
import { mirvane } from '../../../mirvane.ts';
import { HORIZONTAL, VERTICAL } from '../../ui/kit/constants.ts';
import { getSafeArea } from '../../ui/kit/scene.ts';
import { createScale9Sprite, Scale9Rect } from '../../ui/kit/sprites.ts';
import { generateOnlyText } from '../../ui/kit/texts.ts';
import { Layout } from '../../ui/Layout.ts';
import { fitLines } from '../../ui/text/fitLines.ts';
import { Spine } from '../../ui/views/Spine.ts';
import { Window } from '../../ui/windows/Window.ts';
import type { Mission } from '../Mission.ts';
import { PassMissionLogic } from './PassMissionLogic.ts';
import { PassProgress } from './PassProgress.ts';
import { PassProgressAmount } from './PassProgressAmount.ts';
import { PassTickets } from './PassTickets.ts';

/** Each board has a bundle with a picture of its own. */
const PREFIX = 'expeditionpass_';
/**
 * Finds the boards by their prefix, so a new expedition's bundle is included without a change
 * here, as long as its name starts with it.
 */
const listOwn = () => Object.keys(bundles).filter((name) => name.startsWith(PREFIX));
const picture = composed(listOwn, (bundle) => json(bundle, 'top_bg'));

const CONTROLS = ['MenuBarGoldItem', 'MenuBarLivesItem'];

/** The ladder of an expedition: what the player has earned there is shown, and waits for him. */
export class ExpeditionPassWindow extends Window {
  private readonly logic: PassMissionLogic;
  private readonly bundle: string;

  constructor(mission: Mission) {
    super();
    // Fails at construction for a mission of another kind. The check also narrows the type, so the
    // logic can be kept as a PassMissionLogic without a cast.
    if (!(mission.logic instanceof PassMissionLogic)) throw new Error(`No pass: ${mission.name}`);
    this.logic = mission.logic;
    const { parentType = '' } = mission.record;
    // The id is the parent's: a parent with id 7 gives 'expeditionpass_7'.
    this.bundle = `${PREFIX}${mirvane.missions.get(parentType)?.id}`;
  }

  override listBundles(): readonly string[] {
    return [this.bundle];
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'ExpeditionPassWindow',
      title: 'ExpeditionPassWindow.title',
      content: this.createContent(),
      foreground: frame('windows', 'window_foreground_png'),
      noPadding: true,
    });
    // Paired with the hiding in onClose. Both use the same list, so an item added to it is shown
    // and hidden alike.
    mirvane.meta.showControlsWhileFocused(CONTROLS);
  }

  private createContent(): Node {
    const { minWidth, maxWidth, sides, border, tickets, track } = styles.ExpeditionPassWindow;
    const { logic } = this;
    // The safe width less the sides, held between the two limits. With sides 100 and limits 800
    // and 1200, a safe width of 1000 gives 900, one of 700 gives 800 and one of 2000 gives 1200.
    const outer = Math.min(Math.max(getSafeArea().width - sides, minWidth), maxWidth);
    // The border is taken off on both sides here because the outer layout adds it again as
    // padding. With outer 900 and border.x 20 the content gets 860; tickets of 200 then leave 660
    // for the ladder.
    const width = outer - 2 * border.x;
    const ladder = PassProgress.create(logic, width - tickets.width);
    const offer = PassTickets.create(logic, { width: tickets.width, height: track.height });
    const row = Layout.create([offer, ladder], { direction: HORIZONTAL, y: 0 });
    const column = [this.createHeader(width), row];
    return Layout.create(column, { direction: VERTICAL, padding: border, x: 0 });
  }

  private createHeader(width: number): Node {
    const { height, text: place, amount } = styles.ExpeditionPassWindow.header;
    const header = createScale9Sprite(frame('passheader', 'details_background'), Scale9Rect.TwoPixelXY);
    header.setContentSize(width, height);
    const scene = new Spine(picture(this.bundle));
    scene.setAnimation(0, 'animation', true);
    // Half the header's width and height, so the scene stays in the middle whatever width was
    // worked out.
    header.addChild(scene).setPosition(width / 2, height / 2);
    const text = generateOnlyText('ExpeditionPassWindow.header', styles.FONTS.PASS_HEADER);
    fitLines(text, place);
    header.addChild(text, 1).setPositionRound(place);
    header.addChild(PassProgressAmount.create(this.logic), 1).setPositionRound(amount);
    return header;
  }

  override onShow(): void {
    super.onShow();
    this.logic.handleShowWindow();
  }

  override onClose(): void {
    mirvane.meta.hideControlsWhileFocused(CONTROLS);
  }
}
