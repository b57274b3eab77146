/*
 * Shows the notice of a new quest, from its appearance to the flight of its picture to the quest
 * counter. A tile is first built and placed, then `layLight` puts its light on a node below,
 * `open` brings in the parts, and `leave` sends them away. The parts run their actions side by
 * side, all measured from the same `wait`, so a change of one delay shifts that part against the
 * others. The light is no child of the tile and does not follow it when the tile moves later.
 */
import { styles } from '../../boot/base/styles.ts';
import { json, url } from '../../boot/resources/links.ts';
import {
  backOut,
  call,
  delay,
  fadeIn,
  fadeOut,
  removeSelf,
  scaleTo,
  sequence,
  show,
} from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import { animateCollect } from '../../framework/ui/animations/animateCollect.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { mirvane } from '../../mirvane.ts';
import type { Quest } from './Quest.ts';
import { QuestIcon } from './QuestIcon.ts';

/** Seconds. */
const BEFORE_CONTENT = 0.6;
const FLIGHT = 0.7;
/**
 * A factor, not seconds: a picture at scale 1 arrives at about 0.71.
 */
const END_SCALE = 1 / 1.4;

/** A notice with a new quest. */
export class QuestTile extends Node {
  private readonly light = new Spine(json('startquest', 'quest_light_json'));
  private readonly notice = new Spine(json('startquest', 'quest_tile_json'));
  private icon!: QuestIcon;
  private task!: Node;

  constructor(readonly quest: Quest) {
    super();
  }

  override build(): void {
    const { width, height, animation, icon, task } = styles.StartQuestWindow.tile;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    this.addChild(this.notice).setPositionRound(animation);
    this.icon = QuestIcon.create(this.quest, { images: 'sidebar' });
    this.addChild(this.icon).setPositionRound(icon);
    const font = styles.FONTS.STARTQUESTWINDOW_TILE_TASK_TEXT;
    const isUpright = mirvane.wideMode.mode === WideMode.VERTICAL;
    const text = generateOnlyText(
      formatQuestTitleText(this.quest),
      isUpright ? { ...font, size: task.uprightFontSize } : font,
    );
    text.setHorizontalAlignment('center');
    text.setWrapWidth(task.width);
    text.fitTo(task.width, task.height);
    text.evenLines();
    this.task = this.addChild(text);
    this.task.setPositionRound(task);
  }

  /** The light of one notice does not fall on another: it lies below all of them. */
  layLight(below: Node): void {
    const { light, notice, scaleX } = this;
    // Place and scale are worked out by hand, from the tile's middle because of its anchor. A tile
    // at x 300, 200 wide, at scale 0.5, with its notice at 120, puts the light at 300 + (120 -
    // 100) * 0.5 = 310. This holds as long as `below` has the same coordinates as the tile's
    // parent.
    light.setScale(scaleX);
    light.setPosition(
      this.x + (notice.x - this.width / 2) * scaleX,
      this.y + (notice.y - this.height / 2) * scaleX,
    );
    below.addChild(light, -1);
  }

  /** It is put up after so many seconds. */
  open(wait: number): void {
    const { icon, light, notice, task } = this;
    for (const part of [light, notice]) {
      // Otherwise the part would already stand there during the wait, before its animation begins.
      part.visible = false;
      part.runAction(
        sequence(
          delay(wait),
          show(),
          call(() => part.setAnimation(0, 'open')),
        ),
      );
    }
    this.runAction(
      sequence(
        delay(wait),
        call(() => mirvane.audio.playSound(url('startquest', 'quest_new_effect'))),
      ),
    );
    task.opacity = 0;
    // With a wait of 1 the text begins to appear at 1.6 seconds and is there at 2.4; the icon
    // begins with it and is full at 2.1.
    task.runAction(sequence(delay(wait + BEFORE_CONTENT), fadeIn(0.8)));
    icon.visible = false;
    // Must be read before the scale is set to 0, or the icon would have no size to grow back to.
    const { scaleX } = icon;
    icon.setScale(0);
    icon.runAction(sequence(delay(wait + BEFORE_CONTENT), show(), scaleTo(0.5, scaleX).easing(backOut)));
  }

  /** The picture flies to where quests are counted. */
  leave(wait: number, onArrived: () => void): void {
    const { icon, light, notice, task } = this;
    // The tile may be closed while it still opens; a fade in that goes on would work against the
    // fade out.
    task.stopAllActions();
    task.runAction(sequence(delay(wait), fadeOut(0.2)));
    for (const part of [light, notice])
      part.runAction(
        sequence(
          delay(wait),
          call(() => part.setAnimation(0, 'close')),
          delay(0.4),
          removeSelf(),
        ),
      );
    icon.stopAllActions();
    icon.runAction(
      sequence(
        delay(wait),
        call(() => {
          // Measured from the scale at which the icon takes off, so one that was built smaller
          // also arrives smaller.
          const scale = END_SCALE * icon.scaleX;
          const flight = animateCollect(icon, 'quests', { duration: FLIGHT, scale, collectEffect: true });
          // `onArrived` is called when the flight has ended, just before the icon is removed.
          icon.runAction(sequence(flight, call(onArrived), removeSelf()));
        }),
      ),
    );
  }
}

/** The name of what is asked for stands in a line of its own. */
export const formatQuestTitleText = (quest: Quest): string =>
  quest.getTitle().replace(/: |：/, (colon) => `${colon.trim()}\n`);
