/*
 * Passes short messages from the game to whichever view has set the two listeners, and picks the
 * kind of view that suits the project. Messages get through from setGame until the game stops;
 * outside that time they are dropped. With no view built yet the listeners do nothing.
 */
import { Messages } from '../../framework/core/Messages.ts';
import { mirvane } from '../../mirvane.ts';
import type { LevelGame } from '../game/LevelGame.ts';
import { ExclamationViewActor } from './ExclamationViewActor.ts';
import { ExclamationViewBase } from './ExclamationViewBase.ts';
import { ExclamationViewQuendal } from './ExclamationViewQuendal.ts';
import { ExclamationViewWords } from './ExclamationViewWords.ts';
import { SUNG } from './praises.ts';

export type ExclamationType = 'normal' | 'warning' | 'congrats';

const SINGING_PROJECTS = ['quendal', 'taldric'];
const WORD_TYPES = ['board', 'solitaire', 'differences'];

/** Cheers and warns the player while a level is played. The newest view shows it. */
export class Exclamation {
  private enabled = false;
  onShowListener: (message: string, type: ExclamationType) => void = () => {};
  onHideListener: () => void = () => {};

  setGame(game: LevelGame): void {
    game.on('stop', () => this.disable());
    this.enabled = true;
  }

  disable(): void {
    // Hides once per game: a second call finds it disabled and does not reach the listener.
    if (!this.enabled) return;
    this.enabled = false;
    this.onHideListener();
  }

  show(message: string, type: ExclamationType = 'normal'): void {
    if (this.enabled) this.onShowListener(message, type);
  }

  createView(): ExclamationViewBase {
    const { name, type } = mirvane.config;
    // Names are tested before types, because quendal may be a board game and would otherwise get
    // the view with words.
    if (SINGING_PROJECTS.includes(name)) return ExclamationViewQuendal.create(this);
    if (WORD_TYPES.includes(type)) return ExclamationViewWords.create(this);
    return name === 'morvish' ? ExclamationViewActor.create(this) : ExclamationViewBase.create(this);
  }

  getCongratulations(): readonly string[] {
    // Sung praises are bare keys, which the view itself turns into texts and sounds.
    return SINGING_PROJECTS.includes(mirvane.config.name) ? SUNG : Messages.get<string[]>('congratulations');
  }
}
