import { styles } from '../../../boot/base/styles.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { HeldBundles } from '../../../boot/resources/HeldBundles.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { delay, fadeOut, fadeTo, hide, sequence, show } from '../../../engine/actions/index.ts';
import { CheckBox } from '../../../framework/ui/CheckBox.ts';
import type { ShareCheckBoxDoor } from '../../../framework/ui/windows/BaseWindow.ts';
import type { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import { SHARE_BUNDLE, Share } from './Share.ts';

const FADE = 0.3;
const APPEARANCE = { delay: 1.5, opacity: 200 };

/** Windows whose box the player has unticked, by their names. Others begin ticked. */
const unchecked = new Set<string>();
/** Windows that have offered it. The box itself is made anew whenever they are turned. */
const offered = new WeakSet<Window>();

/** Shares what a window tells as it closes. */
export class ShareCheckBox extends CheckBox implements ShareCheckBoxDoor {
  private readonly heldBundles = new HeldBundles();

  constructor(
    private readonly shareId: string,
    private readonly window: Window,
  ) {
    super({
      label: {
        text: textKey('Share'),
        font: window.withBg ? styles.FONTS.WINDOW_TEXT : styles.FONTS.WHITE_TEXT,
        clickable: true,
      },
      styles: styles.ShareCheckBox,
      isSelected: !unchecked.has(window.name),
      onChange: (isSelected) => {
        if (isSelected) unchecked.delete(window.name);
        else unchecked.add(window.name);
      },
    });
  }

  override build(): void {
    super.build();
    this.setCascadeOpacityEnabledRecursively(true);
    this.heldBundles.load([SHARE_BUNDLE], { late: true });
    if (offered.has(this.window)) return;
    offered.add(this.window);
    logEvent(`share_proposed_${this.shareId}`);
  }

  /** Another window of the same name may have changed it. */
  updateState(): void {
    this.setSelected(!unchecked.has(this.window.name));
  }

  onWindowClose(done: () => void): void {
    if (!this.isSelected()) done();
    else if (mirvane.bundleLoader.isLoaded(SHARE_BUNDLE)) Share.show(this.shareId, done);
    else {
      // The window does not stay for what is still on its way.
      done();
      Share.show(this.shareId);
    }
  }

  override cleanup(): void {
    super.cleanup();
    this.heldBundles.release();
  }

  /** Comes after what the window shows first. */
  show(): void {
    this.stopAllActions();
    this.opacity = 0;
    this.runAction(sequence(delay(APPEARANCE.delay), show(), fadeTo(FADE, APPEARANCE.opacity)));
  }

  hide(atOnce = false): void {
    this.stopAllActions();
    if (atOnce) this.visible = false;
    else this.runAction(sequence(fadeOut(FADE), hide()));
  }
}
