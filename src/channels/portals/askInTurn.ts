import { host } from '../../engine/host.ts';
import { once } from '../../engine/util/callbacks.ts';
import { CODE_SUCCEED, type ResultCallback } from '../../features/social/Social.ts';

/** For portals that would take faster questions for an attack. Milliseconds. */
export const PATIENCE = 500;

/** Asks one friend after the other, each once the one before has answered. Tells in the end who has accepted. */
export function askInTurn(
  ids: readonly string[],
  ask: (id: string, answer: ResultCallback) => void,
  onEnd: (reached: string[]) => void,
  pause = 0,
): void {
  const reached: string[] = [];
  const askNext = ([id, ...others]: readonly string[]) => {
    if (id === undefined) {
      onEnd(reached);
      return;
    }
    const onAnswer = once((code: number) => {
      if (code === CODE_SUCCEED) reached.push(id);
      if (pause && others.length > 0) host.setTimeout(() => askNext(others), pause);
      else askNext(others);
    });
    ask(id, onAnswer);
  };
  askNext(ids);
}
