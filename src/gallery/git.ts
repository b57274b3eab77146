import { mirvane } from '../mirvane.ts';
import { GitButtons } from '../tools/git/GitButtons.ts';
import { GitButtonsView } from '../tools/git/GitButtonsView.ts';
import { installGitStyles } from '../tools/git/styles.ts';
import type { GallerySection } from './GallerySection.ts';
import { prepareForWindows } from './windows.ts';

/** The two buttons of the content's editor, and a server that says yes to everything. */
export const section: GallerySection = {
  name: 'git-buttons',
  build(stage) {
    const { restClient } = mirvane;
    installGitStyles();
    prepareForWindows(stage);
    let status = { newFiles: ['island/well.json'], changedFiles: ['island/map.json', 'island/units.json'] };
    // The reply is worked out after the 600 milliseconds, so a get tells the status of that later
    // moment.
    const answer = (reply: () => unknown, onSuccess?: (reply: unknown) => void) =>
      void setTimeout(() => onSuccess?.(reply()), 600);
    // The real client is the prototype, so whatever is not replaced here still works through it.
    mirvane.restClient = Object.assign(Object.create(restClient), {
      get: (_path: string, _data: unknown, onSuccess: () => void) => answer(() => status, onSuccess),
      post: (_path: string, { file }: { file?: string }, onSuccess: () => void) => {
        // A post with a file drops that one: island/map.json leaves island/units.json among the
        // changed. Without a file both lists become empty.
        const rest = (files: string[]) => files.filter((name) => file && name !== file);
        status = { newFiles: rest(status.newFiles), changedFiles: rest(status.changedFiles) };
        answer(() => 'ok', onSuccess);
      },
    });
    stage.addCleaner(() => {
      mirvane.restClient = restClient;
    });
    const view = stage.addChild(GitButtonsView.create(new GitButtons('island')));
    view.setPosition(stage.width / 2 - view.width / 2, stage.height / 2);
  },
};
