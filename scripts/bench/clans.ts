/*
 * Times the chat tab of a clan, once by building it anew and once by posting into a tab that is
 * already shown. Both entries go through prepareChat, which loads the font, sets up services and
 * pictures, and puts stubs for network, sound and platform into mirvane before the chat starts.
 * The chat is stored in mirvane.clanMessages and has loaded its messages before a tab is created.
 */
import { useManifest } from '../../src/boot/resources/bundles.ts';
import { director } from '../../src/engine/Director.ts';
import { EventEmitter } from '../../src/engine/EventEmitter.ts';
import { host } from '../../src/engine/host.ts';
import { Scene } from '../../src/engine/Scene.ts';
import { ClanMessages } from '../../src/features/clans/ClanMessages.ts';
import { MESSAGE_TYPE_ENERGY, PHRASE_TYPES } from '../../src/features/clans/ClansConfig.ts';
import { UserClan } from '../../src/features/clans/UserClan.ts';
import { ClansChatTab } from '../../src/features/clans/windows/ClansChatTab.ts';
import { installClanStyles } from '../../src/features/clans/windows/styles.ts';
import { Metha } from '../../src/framework/core/Metha.ts';
import { WideMode } from '../../src/framework/ui/WideMode.ts';
import { type Mirvane, mirvane } from '../../src/mirvane.ts';
import type { BenchEntry } from './entries.ts';
import { prepareServices } from './island.ts';
import { loadFont } from './labels.ts';
import { openAgain } from './openAgain.ts';
import { makeBundles } from './pictures.ts';

const SIZE = { width: 1310, height: 940 };
const MESSAGES = 300;
const PICTURES = {
  avatar: ['avatar_frame', 'avatar_frame2', 'user_avatar', 'default_avatar'],
  buttons: ['button_png', 'button_on_png', 'button_disabled_png', 'blue_button_png', 'energy_icon_png'],
  clan: ['table_bg', 'table_fg'],
  my_clan_window: [
    ...['massage_content_bg', 'massage_content_orange_bg', 'massage_arrow', 'massage_orange_arrow'],
    ...['massage_green_title_bg', 'massage_blue_title_bg', 'phrases_bg', 'phrases_arrow', 'chat_icon'],
    ...['bar_clanwindow', 'bg_clanwindow', 'clan_gift'],
  ],
  reward_icons: ['reward_energy_png'],
};

/**
 * Seven players take turns by id: messages 0, 7 and 14 come from player0, who is also the user, so
 * own and foreign messages both occur.
 */
const say = (messageId: number, type: number) => ({
  ...{ messageId, clanId: '1', type, date: host.now(), playerId: `player${messageId % 7}` },
  playerName: 'Balthazar',
});

/** Members have talked for weeks, and every tenth time somebody has asked for energy. */
async function prepareChat(): Promise<ClanMessages> {
  await loadFont();
  prepareServices();
  useManifest(makeBundles('chat', PICTURES), { resolutions: {} } as never);
  // Every call of post below counts this up first, so the ids it hands out start at 301, above the
  // 0 to 299 of the prepared messages.
  let last = MESSAGES;
  // Index 0, 10, 20 and so on ask for energy, 30 in all; the others cycle through six phrase
  // types, so index 13 takes PHRASE_TYPES[1].
  const messages = Array.from({ length: MESSAGES }, (_, index) =>
    say(index, index % 10 ? PHRASE_TYPES[index % 6]! : MESSAGE_TYPE_ENERGY),
  );
  const nothing = () => undefined;
  Object.assign(mirvane, {
    audio: { playSound: nothing },
    eventBus: new EventEmitter(),
    flags: {},
    info: { getValue: nothing },
    meta: new Metha(),
    platform: { getDeviceId: nothing },
    restClient: {
      // Answers before post returns, whatever the path, so no frame has to wait for a reply.
      post: (_path: string, _data: object, onSuccess: (answer: object) => void) =>
        onSuccess({ messages, messageId: ++last }),
    },
    social: { getAccessToken: nothing },
    toolbar: { resetByType: nothing },
    user: { id: 'player0', haveDeviceId: () => false },
    userClan: new UserClan().update({ id: '1' }),
    wideMode: new WideMode(),
  } as unknown as Partial<Mirvane>);
  installClanStyles();
  const chat = new ClanMessages().start();
  mirvane.clanMessages = chat;
  chat.loadMessages();
  return chat;
}

export const clanEntries: BenchEntry[] = [
  {
    name: 'opening a chat of 300 messages',
    budget: { milliseconds: 60 },
    async prepare() {
      await prepareChat();
      return openAgain((scene) => scene.addChild(ClansChatTab.create(SIZE)));
    },
  },
  {
    name: 'writing into a chat of 300 messages',
    budget: { milliseconds: 5 },
    async prepare() {
      const chat = await prepareChat();
      const scene = new Scene();
      scene.addChild(ClansChatTab.create(SIZE));
      director.runSceneNow(scene);
      return {
        frame() {
          chat.postMessage(PHRASE_TYPES[0]!);
          // Takes the first message away after each post; without this the list would grow from
          // frame to frame, and later frames would measure a longer chat than the name says.
          chat.messages.shift();
          director.step(1 / 60);
        },
      };
    },
  },
];
