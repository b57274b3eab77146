/*
 * Lists the windows that belong to no single feature, such as settings, languages and leaving the
 * game, as gallery sections. Most are a name and a function that makes the window. Some are
 * wrapped so that they are built while another platform is in place, with the links that such a
 * channel offers; the wrapper sets this up first, then runs the build it was given.
 */
import { operator } from '../boot/config/operator.ts';
import { FacebookCanvas } from '../boot/platform/channels/FacebookCanvas.ts';
import type { PromotedGame } from '../features/hud/Promotion.ts';
import { AboutWindow } from '../features/hud/windows/AboutWindow.ts';
import { ConfirmExitWindow } from '../features/hud/windows/ConfirmExitWindow.ts';
import { LanguagesWindow } from '../features/hud/windows/LanguagesWindow.ts';
import { PromotionWindow } from '../features/hud/windows/PromotionWindow.ts';
import { RateWindow } from '../features/hud/windows/RateWindow.ts';
import { SettingsWindow } from '../features/hud/windows/SettingsWindow.ts';
import { TutorialFinishWindow } from '../features/hud/windows/TutorialFinishWindow.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { windowSection } from './windows.ts';

/** A channel where players sign in, find help and read about the game. */
function onFacebook({ name, build }: GallerySection): GallerySection {
  // A new section with a name of its own; the given one is unchanged and can be listed beside it.
  // Its build is taken out of the object and called alone, so it must not rely on this.
  return {
    name: `${name}-facebook`,
    build(stage) {
      const { platform, config } = mirvane;
      // Replaced before the build, so that a window made there already finds the new platform. The
      // cleaner puts the earlier one back.
      mirvane.platform = new FacebookCanvas();
      config.helpURL.facebook = 'https://example.com/help';
      // Filled in only where nothing is set, so a configured address stays; the help address above
      // is replaced each time.
      operator.termsUrl ||= 'https://example.com/terms';
      operator.privacyUrl ||= 'https://example.com/privacy';
      stage.addCleaner(() => {
        mirvane.platform = platform;
      });
      return build(stage);
    },
  };
}

/** No game of the family has a page yet. */
const orchard: PromotedGame = {
  id: 'orchard',
  title: 'The orchard',
  description: 'Plant, graft and harvest on an island full of fruit trees!',
  bundleName: 'promotion_orchard_en',
  sources: {},
};

/**
 * Listed twice below, as it is and wrapped, which gives settings and settings-facebook.
 */
const settings = windowSection('settings', () => new SettingsWindow());

/**
 * Windows are given as functions, so this list makes none of them itself.
 */
export const commonWindowSections: GallerySection[] = [
  settings,
  onFacebook(settings),
  windowSection('languages', () => new LanguagesWindow()),
  onFacebook(windowSection('about', () => new AboutWindow())),
  windowSection('leave', () => new ConfirmExitWindow()),
  windowSection(
    'leave-with-rewards',
    () =>
      new ConfirmExitWindow({ text: 'ConfirmExitWindow.text', reward: { gold: 5, coins: 40, energy: 0 } }),
  ),
  windowSection('rate', () => new RateWindow()),
  windowSection('other-game', () => new PromotionWindow(orchard)),
  windowSection('lessons-finished', () => new TutorialFinishWindow()),
];
