/*
 * Congratulates a player who has run out of levels and points to the stores where the game can be
 * had. Inside a native app, or on a platform without store links, the content shows at most the
 * button of the player's own store; elsewhere it shows a row of stores. Both ways build their
 * buttons through generateStoreButton, which gives nothing for a store that lacks an address or a
 * picture.
 */
import { styles } from '../../boot/base/styles.ts';
import { system } from '../../boot/native/system.ts';
import { frame, url } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { hasFrame } from '../../boot/resources/resolve.ts';
import { byPlatform } from '../../boot/shortcuts.ts';
import { onClick } from '../../engine/listeners.ts';
import type { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Fireworks } from '../../framework/ui/views/Fireworks.ts';
import { createMessage } from '../../framework/ui/windows/message.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';

/**
 * Each name serves as a key in the config, as part of the picture's id and as a possible platform
 * source, so the three must agree. The order is that of the buttons.
 */
const STORES = ['android', 'ios', 'amazon'] as const;
type Store = (typeof STORES)[number];
const storePicture = composed(STORES, (store) => frame('store_links', `${store}_png`));
const COLUMNS = 2;

/**
 * With noopener the new page gets no hold on this window.
 */
const openPage = (address: string) => void window.open(address, '_blank', 'noopener');

/** The player has passed every level there is. */
export class FinisherWindow extends Window {
  override listBundles(): readonly string[] {
    // The store pictures lie in this bundle, and generateStoreButton looks there for their frames.
    return ['store_links'];
  }

  protected override onWindowLoaded(): void {
    const { button } = styles.FinisherWindow;
    const help = byPlatform(mirvane.config.helpURL);
    super.onWindowLoaded({
      name: 'finisherwindow',
      title: 'FinisherWindow.title',
      content: this.generateContent(),
      showSound: url('victorywindow', 'win_effect'),
      button: { ...button, text: 'FinisherWindow.Button.text', onPressed: () => help && openPage(help) },
    });
    this.addChild(Fireworks.create(), 3);
  }

  private generateContent(): Node {
    const { platform } = mirvane;
    const isAlone = system.isNative || platform.traits.storeLinks === 'none';
    const rows = isAlone ? this.createOwnStore(platform.source) : this.createStores();
    return Layout.create([this.createText('FinisherWindow.GroupText'), ...rows], {
      direction: VERTICAL,
      margin: styles.FinisherWindow.margin,
      x: 0,
    });
  }

  private createOwnStore(source: string): (Node | undefined)[] {
    // A source that is none of the stores finds nothing, and the text then stands without a
    // button.
    const store = STORES.find((each) => each === source);
    return [store && this.generateStoreButton(store), this.createText('FinisherWindow.AllAndStoreText')];
  }

  private createStores(): (Node | undefined)[] {
    // Stores without a button drop out here, because flatMap adds nothing for an empty list.
    const buttons = STORES.flatMap((store) => this.generateStoreButton(store) ?? []);
    const all = this.createText('FinisherWindow.AllPassedText');
    // Without buttons the line about stores would point at nothing, so it is left out too.
    if (buttons.length === 0) return [all];
    const { buttonsMargin: margin } = styles.FinisherWindow;
    // The row takes the first two buttons: if android has no address, ios and amazon are shown.
    const row = Layout.create(buttons.slice(0, COLUMNS), { direction: HORIZONTAL, margin });
    return [row, this.createText('FinisherWindow.StoreText'), all];
  }

  private generateStoreButton(store: Store): Node | undefined {
    const address = mirvane.config[store]?.url;
    if (!address || !hasFrame('store_links', `${store}_png`)) return undefined;
    const button = new Sprite(storePicture(store));
    onClick(button, () => openPage(address));
    return button;
  }

  private createText(key: string): Node {
    return createMessage(key, styles.FinisherWindow.text.width);
  }
}
