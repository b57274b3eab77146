/*
 * Opens sample windows, the game's own small windows, and pages with tabs, buttons and sign-in
 * buttons. A window page first puts a shadow and a top bar into the scene and then lets
 * mirvane.meta open the window, so that it passes through the same queue as in play. Most samples
 * come as a short and a long version, made by one function from an optional extra text.
 */
import { styles } from '../boot/base/styles.ts';
import { frame } from '../boot/resources/links.ts';
import { Color } from '../engine/Color.ts';
import { ColorLayer } from '../engine/ColorLayer.ts';
import { director } from '../engine/Director.ts';
import { Node } from '../engine/Node.ts';
import { Sprite } from '../engine/Sprite.ts';
import { LocalStorageDisabledWindow } from '../features/hud/windows/LocalStorageDisabledWindow.ts';
import { ReloadWindow } from '../features/hud/windows/ReloadWindow.ts';
import { RestartWindow } from '../features/hud/windows/RestartWindow.ts';
import { FbButton } from '../features/social/FbButton.ts';
import { BandButton } from '../framework/ui/buttons/BandButton.ts';
import { DoubleRewardButton } from '../framework/ui/buttons/DoubleRewardButton.ts';
import { HelpButton } from '../framework/ui/buttons/HelpButton.ts';
import { LanguageButton } from '../framework/ui/buttons/LanguageButton.ts';
import { UseGoldButton } from '../framework/ui/buttons/UseGoldButton.ts';
import { GridLayout } from '../framework/ui/GridLayout.ts';
import { fitToBox } from '../framework/ui/kit/arrange.ts';
import { VERTICAL } from '../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../framework/ui/kit/texts.ts';
import { Layout } from '../framework/ui/Layout.ts';
import { RoundTabs } from '../framework/ui/RoundTabs.ts';
import { type TabRecord, Tabs } from '../framework/ui/Tabs.ts';
import { NoConnectionWindow } from '../framework/ui/windows/NoConnectionWindow.ts';
import { ShadowView } from '../framework/ui/windows/ShadowView.ts';
import { WaitWindow } from '../framework/ui/windows/WaitWindow.ts';
import { Window, type WindowOptions } from '../framework/ui/windows/Window.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { loadBundles } from './loadBundles.ts';

const TEXT =
  'The old lighthouse needs new glass. Merge three lanterns, and its light will reach the ships again.';
/** What a translation may add. */
const MORE = ' And on the way we look for the keeper and his lost cat.';

/** A window that shows what it is given. */
class Sample extends Window {
  /**
   * Keeps a function rather than finished options: it is called when the window loads and is given
   * the window itself, so that buttons can close it or change its title.
   */
  constructor(private readonly make: (window: Sample) => WindowOptions) {
    super();
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded(this.make(this));
  }
}

/** The shadow below windows, and a bar at the top that they keep clear of. */
export function prepareForWindows(stage: Node): Node {
  // Needs a running scene. The shadow goes into the scene, while the bar belongs to the stage.
  const scene = director.runningScene!;
  scene.addChild(ShadowView.create());
  const bar = new ColorLayer(new Color(74, 112, 116), 255, stage.width, 84);
  // Reads the stage's size at each call, so it can serve both for the first placement and after a
  // change of size.
  const place = () => {
    bar.setContentSize(stage.width, 84);
    bar.setPosition(0, stage.height - 100);
  };
  place();
  stage.addChild(bar);
  mirvane.eventBus.on('changeSceneSize', place, bar);
  // Hung on the scene under this name, where code that has only the scene can reach the bar.
  Object.assign(scene, { upMenuBar: bar });
  return bar;
}

/**
 * The width is where lines break, so a longer text grows in height and not sideways.
 */
function paragraph(text: string, width: number): Node {
  const label = generateOnlyText(text, styles.FONTS.WINDOW_TEXT);
  label.setHorizontalAlignment('center');
  label.setWrapWidth(width);
  return label;
}

/** Opens a window with all that windows need. */
export const windowSection = (name: string, open: () => { open(): unknown }): GallerySection => ({
  name,
  build(stage) {
    prepareForWindows(stage);
    // The window is created inside the action, so not before its turn has come. Its done goes on
    // to openWindow, through which the queue learns that the window is finished.
    mirvane.meta.displayIfFree({
      focus: name,
      control: 'MenuBarGoldItem',
      action: (done) => mirvane.meta.openWindow(done, () => open().open()),
    });
  },
});

/** With the pictures of the board, which windows over it take for granted. */
export const boardWindowSection = (name: string, open: () => Window): GallerySection => ({
  name,
  // The wait comes before the window is even asked for, as it may use these pictures when it is
  // created.
  async build(stage) {
    await loadBundles(['game']);
    return windowSection(name, open).build(stage);
  },
});

/**
 * Any extra text also switches to the longer title and the longer button text, so all the parts
 * are tried at once.
 */
const plain = (more = '') =>
  new Sample((window) => ({
    title: more ? 'The keeper of the old lighthouse' : 'The lighthouse',
    content: paragraph(TEXT + more, 760),
    // Changes the title of a window that is already open, which is why the options need the
    // window.
    help: () => window.setTitle('Help!'),
    button: { text: more ? 'Look for the lanterns' : 'Let us go', width: 340 },
    buttons: [UseGoldButton.create({ price: 20, width: 240, height: 90, onClicked: () => window.close() })],
  }));

/**
 * The text is 80 narrower than the sheet, which leaves 40 on either side.
 */
function page(text: string): Node {
  const sheet = createScale9Sprite(frame('windows', 'windows_group_bg_png'), Scale9Rect.TwoPixelXY);
  sheet.setContentSize(820, 420);
  // Here addChild gives back the paragraph, so it is the text that is centred, not the sheet.
  sheet.addChild(paragraph(text, 740)).setPosition(sheet.width / 2, sheet.height / 2);
  return sheet;
}

/** Tabs stand on the left of the window's frame, and turn its pages. */
const withTabs = (more = '') =>
  new Sample((window) => {
    // The keys are the ids of the tabs and also end the names of their pictures, as in
    // tab_icon_orders. A new key needs such a picture.
    const texts: Record<string, string> = {
      orders: TEXT + more,
      heroes: `Heroes bring orders.${more}`,
      chest: 'Open me!',
    };
    // Holds the sheets and the tabs together, so the window gets both as one content.
    const pages = new Node();
    pages.setContentSize(820, 420);
    pages.setAnchorPoint(0.5, 0.5);
    const records = Object.entries(texts).map(([id, text]): [string, TabRecord] => [
      id,
      {
        icon: frame('windows', `tab_icon_${id}`),
        attention: id === 'chest',
        // Makes the sheet for its tab and adds it to the shared node by itself; the returned sheet
        // is for the tabs to handle.
        generator() {
          const sheet = pages.addChild(page(text));
          sheet.setPosition(pages.width / 2, pages.height / 2);
          return sheet;
        },
      },
    ]);
    const tabs = Tabs.create(Object.fromEntries(records), { direction: VERTICAL, width: 130, height: 140 });
    window.tabs = tabs;
    // The negative order puts the tabs behind the sheets, and x = -150 puts them beyond the left
    // edge of the pages.
    pages.addChild(tabs, -1);
    tabs.setPosition(-150, pages.height / 2);
    // Comes when the tabs are in place. Without it no page would have been chosen when the window
    // opens.
    tabs.activateTab('orders');
    return {
      title: more ? 'Everybody on the island' : 'The island',
      content: pages,
      person: { left: 'worker', right: 'dwarf' },
      button: { text: 'OK' },
    };
  });

/**
 * The variant without a background or a button: it is closed by a tap, and a picture takes the
 * place of the text.
 */
const bare = (more = '') =>
  new Sample(() => ({
    noBackground: true,
    title: more ? 'A new part of the island is yours' : 'New land!',
    content: new Sprite(frame('windows', 'window_title_decor')),
    tapToContinue: true,
    person: 'dwarf',
  }));

/** All kinds of tabs, and the buttons of windows. */
const parts: GallerySection = {
  name: 'tabs',
  build(stage) {
    prepareForWindows(stage);
    // Takes three texts by position: a tab with an icon, one that asks for attention, and one that
    // is disabled.
    const records = (texts: readonly string[]): Record<string, TabRecord> => ({
      first: { icon: frame('windows', 'tab_icon_orders'), text: texts[0] },
      second: { text: texts[1], attention: true },
      third: { text: texts[2], disabled: true },
    });
    // Short words for the first bar and long ones for the second, where the texts may run out of
    // room. The index below pairs them with the types, so both lists need the same length.
    const texts = [
      ['Orders', 'Heroes', 'Later'],
      ['Aufträge', 'Heldinnen und Helden', 'Errungenschaften'],
    ];
    const bars = [Tabs.Types.tabs_horizontal, Tabs.Types.tabs_custom].map((type, index) => {
      const bar = Tabs.create(records(texts[index]!), { type, width: 260, height: 110 });
      bar.activateTab('first');
      return bar;
    });
    // These ids end picture names too, like those of the window with tabs.
    const icons = ['heroes', 'landmark', 'chest'].map((id) => ({
      id,
      icon: frame('windows', `tab_icon_${id}`),
      generator: () => new Node(),
    }));
    const round = RoundTabs.create(icons, () => {});
    round.setTab('heroes');
    // Seven buttons in two columns make four rows. The prices try zero, a small number and a large
    // one, and only 300 is marked as a speed-up.
    const buttons = GridLayout.create(
      [
        HelpButton.create(() => {}),
        ...[0, 20, 300].map((price) =>
          UseGoldButton.create({ price, speedUp: price === 300, width: 240, height: 100, onClicked() {} }),
        ),
        ...['en', 'fr'].map((language) => LanguageButton.create(language, () => {})),
        DoubleRewardButton.create(() => {}),
      ],
      { columns: 2, margin: { x: 20, y: 20 } },
    );
    // The dimensions keep the column inside the stage, with 30 free on either side and room for
    // the bar above.
    const column = Layout.create([...bars, round, buttons], {
      direction: VERTICAL,
      margin: 40,
      x: 0,
      dimensions: { width: stage.width - 60, height: stage.height - 300 },
    });
    column.setPosition(stage.width / 2, stage.height / 2 - 40);
    stage.addChild(column);
    // Added to the stage itself, so the column neither places nor scales it.
    stage.addChild(BandButton.create({ onClicked() {} }));
  },
};

/** Signing in with every network. */
const signIn: GallerySection = {
  name: 'sign-in',
  async build(stage) {
    prepareForWindows(stage);
    await loadBundles(['social_buttons']);
    const { icon, content } = styles.FbButton;
    // Names from both style tables, each once: a network that has only a picture or only a content
    // still gets its button.
    const sources = [...new Set([...Object.keys(content), ...Object.keys(icon.image)])];
    // Four columns on a stage wider than 1100, otherwise two.
    const buttons = GridLayout.create(
      sources.map((source) => FbButton.create({ login: true, source, width: 360 })),
      { columns: stage.width > 1100 ? 4 : 2, margin: { x: 20, y: 20 } },
    );
    // However many networks there are, the grid is fitted into the stage before it is centred.
    fitToBox(buttons, { width: stage.width - 60, height: stage.height - 260 });
    buttons.setPosition(stage.width / 2, stage.height / 2 - 40);
    stage.addChild(buttons);
  },
};

const wait: GallerySection = {
  name: 'wait',
  build(stage) {
    prepareForWindows(stage);
    // Opened directly and not through mirvane.meta, unlike the windows made by windowSection.
    new WaitWindow().open();
  },
};

/**
 * Functions and not windows, so a new window is made whenever a page is built.
 */
export const windowSections: GallerySection[] = [
  windowSection('window', () => plain()),
  windowSection('window-long', () => plain(MORE)),
  windowSection('window-tabs', () => withTabs()),
  windowSection('window-tabs-long', () => withTabs(MORE)),
  windowSection('window-bare', () => bare()),
  windowSection('window-bare-long', () => bare(MORE)),
  windowSection('window-offline', () => new NoConnectionWindow()),
  windowSection('window-storage', () => new LocalStorageDisabledWindow()),
  windowSection('window-reload', () => new ReloadWindow()),
  windowSection('window-restart', () => new RestartWindow()),
  wait,
  signIn,
  parts,
];
