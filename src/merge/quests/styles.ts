/*
 * Provides the layout of the quest icon and the font of its progress text, and adds both to the
 * shared styles when installed.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import type { Place } from '../../engine/position.ts';
import { middle } from '../../framework/ui/kit/places.ts';

const questIcon = {
  icon: { ...middle(0, 10), maxScale: 1.6 },
  progress: {
    ...({ x: { align: 'center' }, y: { align: 'bottom', dy: -28 } } as Place),
    width: 240,
    height: 90,
    text: middle(0, 3),
  },
};

declare module '../../boot/base/styles.ts' {
  interface Styles {
    QuestIcon: typeof questIcon;
  }
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    QUEST_PROGRESS_TEXT: FontStyle;
  }
}

/**
 * The base fonts must be in place before this call, because LIGHT_TEXT is copied here and only its
 * size is replaced.
 */
export function installQuestStyles(): void {
  styles.QuestIcon = questIcon;
  overrideFonts(styles.FONTS, { QUEST_PROGRESS_TEXT: { ...styles.FONTS.LIGHT_TEXT, size: 60 } });
}
