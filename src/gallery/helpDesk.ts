/*
 * Shows the help desk's chat with a scripted server in place of the real one. Building a section
 * puts the script over mirvane.restClient, loads a chat and hands its scene to
 * scenes.replaceScene. What the player writes or accepts changes the records of that build, and
 * the next get returns them. The scene's cleaner puts the real client back.
 */
import { Chat } from '../features/social/chat/Chat.ts';
import { ChatScene } from '../features/social/chat/ChatScene.ts';
import { installChatStyles } from '../features/social/chat/styles.ts';
import type { RestClient } from '../framework/core/RestClient.ts';
import { Placements } from '../levels/placements/Placements.ts';
import { listPlacements } from '../levels/placements/table.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';

const desk = { userId: '7', isResponse: 1, readByUser: 1, tag: '', status: 'open', dialogueId: '2' };
const own = { ...desk, isResponse: 0 };
const earlier = { status: 'resolved', dialogueId: '1', postDate: '2026-05-02T09:12:00' };
const today = '2026-05-04T18:30:00';

/** What somebody has written with the help desk. */
const conversation: Record<string, unknown>[] = [
  { ...own, ...earlier, message: 'My dwarf sits on a tree and does not come down.' },
  {
    ...desk,
    ...earlier,
    message: 'Oh dear! Tap the tree twice, then he remembers that he is afraid of heights.',
  },
  { ...own, postDate: today, message: 'Thank you! Now he has hidden his pickaxe.' },
  { ...desk, postDate: today, message: 'We have found it, and something else beside it:' },
  {
    ...desk,
    postDate: today,
    tag: 'gift',
    message: JSON.stringify({
      presents: [
        { type: 'gold', amount: 20 },
        { type: 'lives', amount: 50 },
        { type: 'unit', code: 'woodchest', stage: 1 },
      ],
    }),
  },
  {
    ...desk,
    postDate: today,
    tag: 'takengift',
    message: JSON.stringify({ presents: [{ type: 'coins', amount: 100 }] }),
  },
  { ...desk, postDate: today, tag: 'gift', message: JSON.stringify({ progress: { level: 11, episode: 0 } }) },
];

/** Stands in for the server. Whatever is said to it is answered with the same words. */
function scriptServer(records: Record<string, unknown>[]): Pick<RestClient, 'get' | 'post'> {
  // The id is the record's index, and acceptGift finds the record by it, so records may only be
  // appended, never removed or reordered.
  const list = () => records.map((record, index) => ({ id: String(index), ...record }));
  return {
    // The path is ignored. The list is made when the 100 ms are over, so it holds what was posted
    // meanwhile.
    get: (_path, _data, onSuccess) => void setTimeout(() => onSuccess?.(list()), 100),
    post: (path, data, onSuccess) => {
      const { message, id } = data as { message?: string; id?: string };
      if (path === '/chat/message') {
        const time = { postDate: new Date().toISOString() };
        // Question and answer share one time; only their order in the list puts the question
        // first.
        records.push(
          { ...own, ...time, message },
          { ...desk, ...time, message: `"${message}" We will ask the dwarf.` },
        );
      } else if (path === '/chat/acceptGift') records[Number(id)]!.tag = 'takengift';
      setTimeout(() => onSuccess?.({}), 800);
    },
  };
}

const create = (name: string, records: () => Record<string, unknown>[]): GallerySection => ({
  name,
  build() {
    const { flags, meta, restClient, scenes } = mirvane;
    flags.noTransitionAnimation = true;
    installChatStyles();
    mirvane.placements ??= new Placements({ displaySceneIntro: listPlacements().displaySceneIntro! }).start();
    // Object.create keeps the real client's other methods within reach while get and post are
    // covered on the new object alone, so the real client stays unchanged and can simply be put
    // back.
    mirvane.restClient = Object.assign(Object.create(restClient), scriptServer(records()));
    const chat = new Chat();
    chat.load();
    const scene = new ChatScene(chat);
    scene.addCleaner(() => {
      mirvane.restClient = restClient;
    });
    // There is no board to go back to.
    scene.closeAction = () => {
      chat.closing = false;
      if (chat.presents.areWaiting()) chat.presents.give();
    };
    meta.displayIfFree({ focus: 'gallery', action: (done) => scenes.replaceScene(scene, done) });
  },
});

/**
 * Each build gets copies, for acceptGift overwrites a tag; without them a gift taken once would be
 * taken at the next opening too.
 */
export const helpDeskSections: GallerySection[] = [
  create('help-desk', () => conversation.map((record) => ({ ...record }))),
  create('help-desk-empty', () => []),
];
