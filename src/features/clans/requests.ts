import { asPlayer } from '../../framework/core/RestClient.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { WaitWindow } from '../../framework/ui/windows/WaitWindow.ts';
import { mirvane } from '../../mirvane.ts';

type Answer = Readonly<Record<string, unknown>>;

/** One of the three follows each request. */
export interface Outcome {
  /** The server need not tell anything: an empty answer is a success. */
  readsNothing?: boolean;
  onSuccess(answer: Answer): void;
  /** The server says why not. The player reads it when nothing else is given. */
  onRefused?(error: unknown, answer: Answer): void;
  onFailure(): void;
}

export function tellRefusal(error: unknown): void {
  mirvane.notification.create(typeof error === 'string' ? error : 'ClanErrors.connectionError');
}

export function tellFailure(): void {
  mirvane.notification.create('ClanErrors.connectionError');
}

function sort(outcome: Outcome): (answer: unknown) => void {
  const { onSuccess, onRefused = tellRefusal, onFailure, readsNothing } = outcome;
  return (received) => {
    const answer = readsNothing && !received ? {} : received;
    if (!isRecord(answer)) onFailure();
    else if (answer.error) onRefused(answer.error, answer);
    else onSuccess(answer);
  };
}

/** Looks up something in the player's name. */
export function lookUp(path: string, outcome: Outcome): void {
  mirvane.restClient.get(path, undefined, sort(outcome), outcome.onFailure, asPlayer());
}

/** Does something in the player's name. */
export function request(path: string, data: object, outcome: Outcome): void {
  mirvane.restClient.post(path, data, sort(outcome), outcome.onFailure, asPlayer());
}

/** The game waits for the answer. */
export function requestAndWait(path: string, data: object, outcome: Outcome): void {
  WaitWindow.show();
  const { onSuccess, onRefused = tellRefusal, onFailure, readsNothing } = outcome;
  const then =
    <Values extends unknown[]>(handle: (...values: Values) => void) =>
    (...values: Values) => {
      WaitWindow.hide();
      handle(...values);
    };
  request(path, data, {
    readsNothing,
    onSuccess: then(onSuccess),
    onRefused: then(onRefused),
    onFailure: then(onFailure),
  });
}
