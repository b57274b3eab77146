/*
 * Runs GitButtons against a fake server that answers from a table and records what it was asked.
 * The answers come synchronously, so a whole push or revert is over when the call returns and
 * nothing has to be awaited. The cases cover the reading of the status and the data and outcome of
 * commands.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useServices } from '../../../test/services.ts';
import { GitButtons } from './GitButtons.ts';

let replies: Record<string, unknown>;
let sent: [path: string, data: unknown][];

beforeEach(() => {
  sent = [];
  const answer = (
    path: string,
    data: unknown,
    onSuccess: (reply: unknown) => void,
    onFailure: () => void,
  ) => {
    sent.push([path, data]);
    // The word after gitcommands/ picks the reply, such as status, push or revert; an undefined
    // reply plays a failed request.
    const reply = replies[/gitcommands\/(\w+)/.exec(path)![1]!];
    if (reply === undefined) onFailure();
    else onSuccess(reply);
  };
  useServices('facebook', {
    restClient: { getBase: () => '', get: answer, post: answer, sendRaw() {} },
    friends: { getPlayer: () => ({ name: 'Ada' }) },
  } as never);
});
afterEach(() => void vi.unstubAllGlobals());

/** The developer picks the file "a". */
function open(status: unknown): GitButtons {
  replies = { status, push: 'ok', revert: 'ok' };
  const buttons = new GitButtons('a&b');
  buttons.askForFile = (_status, _action, onChosen) => onChosen('a');
  buttons.checkStatus();
  return buttons;
}

it.each([
  ['need push', GitButtons.NEED_PUSH],
  [{ newFiles: [], changedFiles: [] }, GitButtons.NO_CHANGES],
  [{ newFiles: ['a'] }, GitButtons.CAN_PUSH],
  [undefined, GitButtons.STATUS_ERROR],
])('knows what can be done after %j', (reply, status) => {
  expect(open(reply).status).toBe(status);
  // The folder a&b shows that the name is encoded, as a bare & would end the parameter.
  expect(sent).toEqual([['/gitcommands/status?folder=a%26b', undefined]]);
});

it('publishes with a comment where something is to be committed, and takes back after a question', () => {
  const page = { prompt: vi.fn<() => string | null>(() => 'new trees'), alert: vi.fn(), confirm: () => true };
  vi.stubGlobal('window', page);
  // The data of the latest such command, or undefined if none was sent.
  const last = (action: string) => sent.filter(([path]) => path === `/gitcommands/${action}`).at(-1)?.[1];
  open({ newFiles: ['a'] }).push();
  expect(last('push')).toMatchObject({ file: 'a', comment: 'user: Ada\ncomment: "new trees"' });
  open('need push').push();
  expect(last('push')).toMatchObject({ comment: 'user: Ada' });
  page.prompt.mockReturnValue(null);
  // Forgets the earlier pushes, so that last finds one only if the cancelled prompt let it
  // through.
  sent = [];
  const buttons = open({ changedFiles: ['a'] });
  buttons.push();
  expect([last('push'), buttons.status]).toEqual([undefined, GitButtons.CAN_PUSH]);
  // Any reply but 'ok' is an error, shown as JSON, hence the quotes in the expected alert.
  replies.revert = 'no way';
  buttons.revert();
  expect([last('revert'), page.alert.mock.calls, buttons.status]).toMatchObject([
    { file: 'a' },
    [['Revert error: "no way"']],
    GitButtons.REVERT_ERROR,
  ]);
});
