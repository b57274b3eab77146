/*
 * Shows buttons, and other small controls beside them, on a sheet of paper that nearly fills the
 * stage. The sections differ only in the function that creates their contents: the shared builder
 * loads the bundle, lays the paper, calls that function and arranges what it answers. One section
 * goes through the button pictures and kinds of content, the other puts short texts and longer
 * translations into buttons of fixed width.
 */
import { styles } from '../boot/base/styles.ts';
import { frame } from '../boot/resources/links.ts';
import { NineSlice } from '../engine/NineSlice.ts';
import type { Node } from '../engine/Node.ts';
import { Attention } from '../framework/ui/Attention.ts';
import { Button, type ButtonSettings } from '../framework/ui/Button.ts';
import { CheckBox } from '../framework/ui/CheckBox.ts';
import { GridLayout } from '../framework/ui/GridLayout.ts';
import { HORIZONTAL, VERTICAL } from '../framework/ui/kit/constants.ts';
import { Layout } from '../framework/ui/Layout.ts';
import { TextWithIcon } from '../framework/ui/TextWithIcon.ts';
import type { GallerySection } from './GallerySection.ts';
import { loadBundles } from './loadBundles.ts';

/**
 * Shared by the buttons here, so that a click can be seen in the console without changing anything
 * in the gallery.
 */
const onClicked = () => console.debug('clicked');

/**
 * The settings are spread last and win over the defaults: a small button that brings width 84 is
 * not 280 wide.
 */
function button(settings: Partial<ButtonSettings>): Button {
  return Button.create({ onClicked, width: 280, height: 100, ...settings });
}

/** Every set of button pictures at rest, pressed, dim and disabled. */
function states(): Node {
  // Each set of pictures becomes four buttons in a fixed order: marked, pressed, dim, disabled.
  // flatMap joins them into one list, which the grid below cuts into rows of four again.
  const rows = Object.entries(styles.UI.Button.Images).flatMap(([name, type]) => {
    // Small is a name that begins with small_ or field_, or has plus anywhere in it. So
    // editor_plus is small too, and it is the one set that gets no text at all.
    const isSmall = /^(small|field)_|plus/.test(name);
    const size = isSmall ? { width: 84, height: 84 } : {};
    const isTool = ['editor', 'wysiwyg'].includes(name);
    const settings = { type, ...size, ...(isTool && { textVariant: 'strict' as const }) };
    const text = name === 'editor_plus' ? {} : isSmall ? { text: '%%' } : { text: 'Play' };
    const pressed = button({ ...settings, ...text });
    // The touch is begun by hand and nothing here ends it, so the button stays as it looks under a
    // finger.
    pressed.onTouchBegan();
    const dim = button({ ...settings, ...text, ...(isSmall ? {} : { textOff: 'Soon' }) });
    dim.setBright(false);
    return [
      button({ ...settings, ...text, mark: true }),
      pressed,
      dim,
      button({ ...settings, ...text, disabled: true }),
    ];
  });
  // The columns must match the number of buttons made for each set; with another number the states
  // would no longer stand under one another.
  return GridLayout.create(rows, { columns: 4, margin: { x: 14, y: 14 } });
}

/** Texts beside their translations, which may be half as long again. */
const TRANSLATIONS = [
  ['Claim', 'Claim your reward now'],
  ['Continue without', 'Continuer sans récompense'],
  ['Achievements', 'Errungenschaften'],
  ['Invite friends', 'Пригласить друзей на остров'],
  ['## A video', '## Werbung ansehen'],
];

/** Prices and rewards, and contents other than text. */
function contents(): Node {
  const texts = ['$$ 50', '@@ 1200', '%% 10 + ## 1'];
  const attention = new Attention();
  attention.pulse();
  const items = [
    ...texts.map((text) => button({ text, width: 340, hint: 'Rest here for a hint' })),
    button({ content: attention, type: styles.UI.Button.Images.button_blue, width: 160 }),
    ...['$$ 300', '-- 1/2', '>> 5', '++ 2', '^^ 1', '<< 3'].map((text) =>
      TextWithIcon.create(text, { font: styles.FONTS.WINDOW_TEXT }),
    ),
    CheckBox.create({ label: { text: 'Music', clickable: true }, isSelected: true }),
    CheckBox.create({ label: { text: 'Sounds', clickable: true } }),
  ];
  return Layout.create(items, { direction: VERTICAL, margin: 14 });
}

const section = (name: string, create: () => Node[]): GallerySection => ({
  name,
  // The contents are created only after the bundle has loaded, and anew at each build, so no node
  // is shared between two visits.
  async build(stage) {
    await loadBundles(['wysiwyg']);
    const paper = new NineSlice(frame('tooltip', 'tooltip_bg_png'));
    paper.setContentSize(stage.width - 20, stage.height - 80);
    paper.setPosition(stage.width / 2, stage.height / 2 - 30);
    stage.addChild(paper);
    // Paper and contents have the same centre, and the contents may take 60 less each way: on a
    // stage 1200 wide the paper is 1180 and the contents 1120, which leaves 30 at either side. At
    // that width the parts stand side by side; at 1100 or less, one below the other.
    const all = Layout.create(create(), {
      direction: stage.width > 1100 ? HORIZONTAL : VERTICAL,
      margin: 40,
      dimensions: { width: stage.width - 80, height: stage.height - 140 },
    });
    all.setPosition(stage.width / 2, stage.height / 2 - 30);
    stage.addChild(all);
  },
});

export const buttonSections = [
  section('buttons', () => [states(), contents()]),
  section('buttons-long', () =>
    [250, 300].map((width) => {
      // Flattened, each text is followed directly by its translation, so in two columns every pair
      // shares a row.
      const texts = TRANSLATIONS.flat();
      const buttons = texts.map((text) => button({ text, width, height: 90 }));
      return GridLayout.create(buttons, { columns: 2, margin: { x: 14, y: 14 } });
    }),
  ),
];
