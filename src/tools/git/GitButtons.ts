/*
 * Holds the state of one content folder as a number and moves it through asynchronous server
 * calls. A status query sorts the reply into nothing to do, changes to commit, or commits to
 * publish. Push and revert repeat that query, let the injected chooser pick a file, and only then
 * post the command. Changes of the number are announced as statusChanged, while the last reply
 * stays in gitStatus for the chooser and the next command.
 */
import { EventEmitter } from '../../engine/EventEmitter.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';

/** Committed, and not yet published. */
export const NEED_PUSH_REPLY = 'need push';

export interface GitChanges {
  newFiles: readonly string[];
  changedFiles: readonly string[];
}
export type GitStatus = typeof NEED_PUSH_REPLY | GitChanges;
export type GitAction = 'push' | 'revert';

/** Milliseconds until a command is given up. */
const TIMEOUT = 30_000;
const CONFIRMATION = 'Are you sure to revert all local changes?';

/** Publishes what has changed in a folder of the content, or takes it back, through the server of its editor. */
export class GitButtons extends EventEmitter<{ statusChanged: [status: number] }> {
  static readonly NO_CHANGES = 0;
  static readonly CAN_PUSH = 1;
  static readonly NEED_PUSH = 2;
  static readonly RUNNING_COMMAND = 3;
  static readonly PUSH_ERROR = 4;
  static readonly REVERT_ERROR = 5;
  static readonly STATUS_ERROR = 6;

  status = GitButtons.NO_CHANGES as number;
  /** What the server has said last. */
  gitStatus: GitStatus | undefined;

  /** Lets the developer choose one of the changed files, or all; set by the view. */
  askForFile: (status: GitStatus, action: GitAction, onChosen: (file?: string) => void) => void = () => {};

  constructor(readonly folder: string) {
    super();
  }

  setStatus(status: number): void {
    // A repeated status is silent, so listeners hear of real changes only.
    if (status === this.status) return;
    this.status = status;
    this.trigger('statusChanged', status);
  }

  /** While a command runs nobody is asked. */
  checkStatus(done: () => void = () => {}, isShown = false): void {
    if (this.status === GitButtons.RUNNING_COMMAND) return;
    // A shown check also locks out other checks and commands until its answer comes; a quiet one
    // leaves the old status in place meanwhile.
    if (isShown) this.setStatus(GitButtons.RUNNING_COMMAND);
    const answer = (status: number) => {
      // Set before done runs, because choose reads the new status there.
      this.setStatus(status);
      done();
    };
    mirvane.restClient.get(
      `/gitcommands/status?folder=${encodeURIComponent(this.folder)}`,
      undefined,
      (reply) => {
        this.gitStatus = readStatus(reply);
        answer(classify(this.gitStatus));
      },
      () => answer(GitButtons.STATUS_ERROR),
    );
  }

  push(): void {
    this.choose('push', [GitButtons.NEED_PUSH, GitButtons.CAN_PUSH], (file) => {
      // Commits already made need no comment. An empty text still publishes, with the author line
      // alone, but null from a cancelled prompt stops here.
      const comment = this.gitStatus === NEED_PUSH_REPLY ? '' : window.prompt('Enter commit comment:', '');
      if (comment === null) return;
      const author = `user: ${mirvane.friends?.getPlayer().name ?? ''}`;
      this.send('push', file, { comment: comment ? `${author}\ncomment: "${comment}"` : author });
    });
  }

  revert(): void {
    this.choose('revert', [GitButtons.CAN_PUSH, GitButtons.PUSH_ERROR], (file) => {
      const question = file ? `Are you sure to revert file: ${file}?` : CONFIRMATION;
      if (window.confirm(question)) this.send('revert', file);
    });
  }

  /** Others may have changed something: what can be chosen is asked for anew. */
  private choose(action: GitAction, allowed: readonly number[], onChosen: (file?: string) => void): void {
    if (!allowed.includes(this.status)) return;
    this.checkStatus(() => {
      // Tested again with the fresh status: a revert begun in PUSH_ERROR goes on if the folder now
      // reads CAN_PUSH, and ends without a question if it reads NEED_PUSH.
      if (allowed.includes(this.status)) this.askForFile(this.gitStatus!, action, onChosen);
    }, true);
  }

  private send(action: GitAction, file: string | undefined, more: object = {}): void {
    const failed = action === 'push' ? GitButtons.PUSH_ERROR : GitButtons.REVERT_ERROR;
    this.setStatus(GitButtons.RUNNING_COMMAND);
    mirvane.restClient.post(
      `/gitcommands/${action}`,
      { folder: this.folder, status: this.gitStatus, file, ...more },
      (reply) => {
        if (reply === 'ok') {
          // Leaves RUNNING_COMMAND first, since checkStatus returns at once while a command runs.
          this.setStatus(GitButtons.NO_CHANGES);
          this.checkStatus();
          return;
        }
        window.alert(`${action === 'push' ? 'Push' : 'Revert'} error: ${JSON.stringify(reply)}`);
        this.setStatus(failed);
      },
      () => this.setStatus(failed),
      { timeout: TIMEOUT },
    );
  }
}

function readStatus(reply: unknown): GitStatus {
  if (reply === NEED_PUSH_REPLY) return reply;
  // A reply of another shape counts as an empty record, so both lists are empty and the folder
  // reads as NO_CHANGES.
  const fields = new RecordFields(isRecord(reply) ? reply : {});
  return { newFiles: fields.texts('newFiles') ?? [], changedFiles: fields.texts('changedFiles') ?? [] };
}

function classify(status: GitStatus): number {
  if (status === NEED_PUSH_REPLY) return GitButtons.NEED_PUSH;
  const hasChanges = status.newFiles.length + status.changedFiles.length > 0;
  return hasChanges ? GitButtons.CAN_PUSH : GitButtons.NO_CHANGES;
}
