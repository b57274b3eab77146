import { once } from '../engine/util/callbacks.ts';
import { CODE_SUCCEED } from '../features/social/Social.ts';
import { SocialManager } from '../features/social/SocialManager.ts';

function none(): void {}

/** Takes the code by which a network ends a sign-in; only the first one counts. */
export function answerLogin(onSuccess = none, onFailure = none): (code: number) => void {
  return once((code) => {
    if (code === CODE_SUCCEED && SocialManager.onLogin()) onSuccess();
    else {
      SocialManager.onFailedLogin();
      onFailure();
    }
  });
}
