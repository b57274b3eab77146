/*
 * Keeps a portal's picture, clock and sound in step with the time it has left. A time above zero
 * means it is running: `update` hands that time to the clock and answers whether it is running,
 * and both the first placing and each state change choose the idle clip from that answer. The help
 * button is left out in game modes that hide guides. A teleported unit gets a bubble of its own,
 * which rises from the portal and is then handed to `flyHome`.
 */
import { styles } from '../../../boot/base/styles.ts';
import { url } from '../../../boot/resources/links.ts';
import { call, delay, easeOut, moveBy, parallel, scaleTo, sequence } from '../../../engine/actions/index.ts';
import { HelpButton } from '../../../framework/ui/buttons/HelpButton.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { Portal } from '../../components/Portal.ts';
import { flyHome } from '../../pocket/flyHome.ts';
import { UnitBubble } from '../../pocket/PocketBubbleView.ts';
import { openGuide } from '../guides/openGuide.ts';
import { showClock } from './clocks.ts';
import { whenPlaced } from './later.ts';

/** Seconds until the traveller is on his way, and in which he rises out of the light. */
const DEPARTURE = 1;
const RISE = { seconds: 0.5, height: 100, scale: 1.2 };

const bind = bindHooks<Portal, UnitView>({
  onStateChanged(view) {
    // The clock is brought up to date first, and its answer then picks both the transition and the
    // idle clip that follows it, so the two cannot disagree.
    const isRunning = update(view);
    const idle = isRunning ? 'animation' : 'idle';
    const spine = view.getAnimation();
    if (spine) spine.setAnimationAndIdleAfter(isRunning ? 'close' : 'open', idle);
    else view.setIdle(idle);
    if (isRunning) mirvane.audio.playSound(url('machines', 'portal_running_effect'));
  },
  onTeleportUnit: sendHome,
  openGuide: ({ unit }) => openGuide('PortalGuideWindow', unit),
});

/** Shines while somebody can go through, and says when that will be possible again. */
export function PortalView(portal: Portal, view: UnitView): void {
  bind(portal, view);
  whenPlaced(view, () => view.setIdle(update(view) ? 'animation' : 'idle'));
  if (mirvane.gameModes?.hideGuideAndProgress) return;
  const help = HelpButton.create(() => portal.openGuideWindow());
  view.addChild(help, 1).setPositionRound(styles.PortalView.guideButton);
}

/**
 * Reads the time afresh from the component on every call. With 30 left it answers true; with
 * exactly 0 it answers false.
 */
function update(view: UnitView): boolean {
  const left = view.unit.findComponent('Portal')!.getTimeLeft();
  showClock(view, left, Portal.REFRESH_DURATION);
  return left > 0;
}

/** The traveller has reached the island already; the player sees him leave. */
function sendHome(view: UnitView, traveller: UnitReference): void {
  // Without a board view there is nothing to fly over, so the farewell is dropped before a bubble
  // is made.
  const board = view.unit.game.map.getView();
  if (!board) return;
  const bubble = UnitBubble.create(traveller);
  const { seconds, height, scale } = RISE;
  // Scale zero keeps the bubble unseen through the one second of delay. It then grows while rising
  // for half a second, so `flyHome` takes over after 1.5 seconds.
  bubble.setScale(0);
  view.addChild(bubble, 2).setPosition(view.width / 2, view.height / 2 + styles.PortalView.bubble.above);
  bubble.runAction(
    sequence(
      delay(DEPARTURE),
      parallel(scaleTo(seconds, scale), moveBy(seconds, 0, height)).easing(easeOut(2)),
      call(() => flyHome(bubble)),
    ),
  );
}
