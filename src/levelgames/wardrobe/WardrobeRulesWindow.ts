/*
 * Plays an endless show of the costumes beside the text that explains them. Loading builds the
 * hero's box and a clipped strip of icons, then starts updateSkin, which dresses the hero for the
 * current number, lights the matching icon, scrolls the strip to it and schedules its own next
 * run. The number goes from 0 to 12 and then begins again at 0. Closing leads on to the view of
 * the mission's record, if there is one.
 */
import { styles } from '../../boot/base/styles.ts';
import { textKey } from '../../boot/resources/names.ts';
import { moveTo } from '../../engine/actions/index.ts';
import { ClippingNode } from '../../engine/ClippingNode.ts';
import type { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import type { Person } from '../../framework/ui/persons/Person.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import { costumeIcon, stages } from './costumes.ts';
import { createHeroBox } from './createHeroBox.ts';

const DIM = 100;
const SCROLL = 0.3;
const LAST = 12;
/** The hero turns round, and every second costume makes him jump. */
const MIRRORED = [3, 4, 7, 8, 11, 12];
/**
 * The last costume is tested first, because 12 is even too and would otherwise get 2 seconds. So
 * 12 stays for 5 seconds, 4 for 2, 3 for 1, and 0, which is falsy, for 1.
 */
const getSeconds = (costume: number) => (costume === LAST ? 5 : costume && costume % 2 === 0 ? 2 : 1);

/** Shows all costumes, one after the other, and what they take. */
export class WardrobeRulesWindow extends Window {
  private hero!: Person;
  private strip!: Node;
  private icons: readonly Sprite[] = [];
  private costume = 0;

  constructor(private readonly mission: Mission) {
    super();
  }

  override listBundles(): readonly string[] {
    return ['wardrobe_window'];
  }

  protected override onWindowLoaded(): void {
    const { hero, margin, text, button } = styles.WardrobeRulesWindow;
    const box = createHeroBox(hero);
    this.hero = box.hero;
    const label = generateOnlyText(textKey('WardrobeRulesText'), styles.FONTS.WINDOW_SMALL_TEXT);
    label.setHorizontalAlignment('center');
    label.setWrapWidth(text.width);
    label.fitTo(text.width, text.height);
    super.onWindowLoaded({
      name: 'wardroberuleswindow',
      content: Layout.create([box, this.createStrip(), label], { direction: VERTICAL, margin, x: 0 }),
      button: { ...button, text: 'OK' },
    });
    this.updateSkin();
  }

  private createStrip(): Node {
    const { width, height, scale, margin } = styles.WardrobeRulesWindow.strip;
    this.icons = stages.map((_, stage) => {
      const icon = new Sprite(costumeIcon(stage));
      icon.setScale(scale);
      icon.opacity = DIM;
      return icon;
    });
    const frame = new ClippingNode();
    frame.setContentSize(width, height);
    frame.setAnchorPoint(0.5, 0.5);
    this.strip = frame.addChild(Layout.create(this.icons, { direction: HORIZONTAL, margin, y: 0 }));
    // The anchor is at the left edge, so the strip's x is where its first icon begins; the limits
    // in updateSkin count on that.
    this.strip.setAnchorPoint(0, 0.5);
    this.strip.setPosition(0, height / 2);
    return frame;
  }

  updateSkin(): void {
    const { costume, hero, icons, strip } = this;
    const { width } = styles.WardrobeRulesWindow.strip;
    for (const [stage, icon] of icons.entries()) icon.opacity = stage === costume - 1 ? 255 : DIM;
    hero.setSkin(`skin_${costume}`);
    // Math.abs drops the sign left by the costume before; without it, 4 would turn the hero back
    // after 3 had mirrored him.
    hero.setScale(Math.abs(hero.scaleX) * (MIRRORED.includes(costume) ? -1 : 1), hero.scaleY);
    if (costume && costume % 2 === 0) hero.setAnimationAndIdleAfter('idle_jump', 'idle');
    const middle = costume ? icons[costume - 1]!.x : 0;
    // Brings the lit icon to the middle of the frame, but leaves no gap at either end. With a
    // frame of 500 and a strip of 1000, an icon at 100 wants 150 and gets 0, one at 400 gets -150,
    // and one at 900 wants -650 and gets -500.
    const x = Math.min(0, Math.max(width / 2 - middle, width - strip.width));
    strip.runAction(moveTo(SCROLL, x, strip.y));
    // Each run books exactly one successor, so a second call from elsewhere would start a second
    // chain and the costumes would change too fast.
    this.scheduleOnce(() => this.updateSkin(), getSeconds(costume));
    this.costume = costume === LAST ? 0 : costume + 1;
  }

  override onClose(): void {
    super.onClose();
    const { mission } = this;
    mirvane.meta.openAnytime('WardrobeWindow', () => mission.record.view?.(mission));
  }
}
