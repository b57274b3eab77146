import { beforeEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { useServices } from '../../../test/services.ts';
import { type FacebookReply, page } from '../../boot/platform/kits.ts';
import type { User } from '../../levels/User.ts';
import { mirvane } from '../../mirvane.ts';
import { MobileFacebook } from '../apps/MobileFacebook.ts';
import { BaseFB, type GraphCallback } from './BaseFB.ts';
import { FacebookAgent } from './FacebookAgent.ts';

const clock = useTestClock();
// The void keeps the result of useServices from vitest, which would take a returned function for a
// clean-up step.
beforeEach(() => void useServices('android', { user: { id: '7' } as User }));

/** The Graph has so many pages of friends, and fails from one of them on. */
class Graph extends BaseFB {
  asked: string[] = [];
  constructor(
    private readonly pages: number,
    private readonly failing = Number.POSITIVE_INFINITY,
  ) {
    super();
  }

  /**
   * The length of the log after the push is the number of the page, so one Graph serves one
   * listing only. With two pages, the first answer carries the cursor 'c1&' and the second has an
   * empty paging, which ends the list.
   */
  override api(path: string, _method: string, callback?: GraphCallback): void {
    this.asked.push(path);
    const page = this.asked.length;
    if (page >= this.failing) {
      callback?.(1, undefined);
      return;
    }
    const data = Array.from({ length: 100 }, (_, index) => ({ id: `${page}_${index}` }));
    const paging = page < this.pages ? { next: 'more', cursors: { after: `c${page}&` } } : {};
    callback?.(0, { data, paging });
  }
}

// The last three columns are the code, the number of friends and the number of questions. Of 21
// pages only 20 are fetched, which gives 2000 friends. An error on page two still gives code 0
// with the 100 friends from page one, while an error on page one gives its code and no list. The
// Graphs are built while the tests are collected, before beforeEach has run.
it.each([
  ['two pages', new Graph(2), 0, 200, 2],
  ['more pages than anybody has', new Graph(21), 0, 2000, 20],
  ['an error on the first page', new Graph(2, 1), 1, undefined, 1],
  ['an error on the second page', new Graph(3, 2), 0, 100, 2],
])('lists friends: %s', (_, graph, code, count, questions) => {
  const onFriends = vi.fn();
  graph.listFriends(onFriends);
  expect(onFriends).toHaveBeenCalledOnce();
  const [answer, friends] = onFriends.mock.calls[0]!;
  expect([answer, friends?.length, graph.asked.length]).toEqual([code, count, questions]);
  // The ampersand in the cursor has to arrive as %26, or it would start another parameter.
  if (questions > 1) expect(graph.asked[1]).toMatch(/&limit=100&after=c1%26$/);
});

it('tells the server of accounts that are gone, and puts what is shared into one address', () => {
  const post = vi.fn();
  mirvane.restClient.post = post;
  class Gone extends Graph {
    constructor(private readonly code: number) {
      super(0);
    }
    /**
     * Answers with the code from the constructor, so the page count of 0 given to Graph plays no
     * part.
     */
    override api(_path: string, _method: string, callback?: GraphCallback): void {
      callback?.(this.code, {});
    }
    /**
     * Opens the protected method to the test.
     */
    getLink = () => this.getShareDialogLink({ name: 'A & B', description: '100 %', picture: '/a.png' });
  }
  // Both codes are failures, but only 100 stands for a lost account, so exactly one post is
  // expected. The slash in the id is encoded and cannot add a step to the path.
  for (const code of [1, 100]) new Gone(code).aboutUser('a/b', () => {});
  expect(post.mock.calls.map(([path]) => path)).toEqual(['/users/blacklist/add/a%2Fb']);
  Object.assign(mirvane.config, { deployment: 'https://game.test' });
  // Reading the address back with URL decodes the values. 'A & B' comes out whole only if its
  // ampersand was encoded, and the picture has to carry the deployment in front.
  const { pathname, searchParams } = new URL(new Gone(1).getLink());
  expect([pathname, ...searchParams.values()]).toEqual([
    '/zelvora-rest/share/',
    'A & B',
    '100 %',
    'https://game.test/a.png',
  ]);
});

it('gives the kit for pages the names that it has for things', () => {
  const asked: object[] = [];
  let reply: FacebookReply | undefined = { post_id: '1' };
  const agent = new FacebookAgent({
    ui: (question: object, answer: (reply?: FacebookReply) => void) => {
      asked.push(question);
      answer(reply);
    },
  } as unknown as ConstructorParameters<typeof FacebookAgent>[0]);
  const codes: number[] = [];
  const onAnswer = (code: number) => codes.push(code);
  agent.dialog({ dialog: 'feedDialog', link: 'page', caption: 'Game' }, onAnswer);
  agent.dialog({ dialog: 'messageLink', link: 'page' }, onAnswer);
  // The kit's own error code has to reach the caller unchanged.
  reply = { error_code: 4201 };
  agent.dialog(
    { dialog: 'shareOpenGraph', url: 'a', preview_property_name: 'isle', action_type: 'b' },
    onAnswer,
  );
  // No reply at all counts as a failure with code 1.
  reply = undefined;
  agent.canvas.pay({ product: 'gold', type: 'subscription' }, onAnswer);
  agent.canvas.pay({ product: 'gold', action: 'cancel_subscription', subscription_id: '5' }, onAnswer);
  // This name has no kit method, so the agent refuses it without asking the kit. That is why there
  // are six codes but only five questions.
  agent.dialog({ dialog: 'other' }, onAnswer);
  expect(codes).toEqual([0, 0, 4201, 1, 1, 1]);
  // The action properties are compared as text, so the order of the keys counts: first the
  // property named by preview_property_name, then the object's own fields. The action type stays
  // outside.
  expect(asked).toEqual([
    { method: 'share', href: 'page', caption: 'Game' },
    { method: 'send', href: 'page', link: 'page' },
    {
      method: 'share_open_graph',
      action_type: 'b',
      action_properties: JSON.stringify({ isle: 'a', url: 'a', preview_property_name: 'isle' }),
    },
    { method: 'pay', action: 'create_subscription', product: 'gold' },
    { method: 'pay', action: 'cancel_subscription', product: 'gold', subscription_id: '5' },
  ]);
});

it('asks the app one thing at a time, and gives up what it never answers', () => {
  const asked: [path: string, tag: string][] = [];
  page.FacebookPlugin = { api: (path, _method, _parameters, tag) => void asked.push([path, tag]) };
  page.socialAnswers = { onInit() {}, onLogin() {} };
  const social = new MobileFacebook();
  social.initialize(() => {});
  social.onInit('{"userID":"1","accessToken":"t","graphDomain":"gaming","instantUserID":"9"}');
  // The id expected is instantUserID, not userID, and the token is expected in a longer form than
  // the plain 't'.
  expect([social.getUserID(), social.getAccessToken()]).toEqual(['9', 'instant_1|t']);
  const log: unknown[] = [];
  const answer = (tag: string, record: object) => page.socialAnswers!.onApi!(tag, JSON.stringify(record));
  // One question is already out before 'a', and slice(1) leaves it out below. Its answer makes
  // room for the next one.
  answer('api', { data: [] });
  for (const path of ['a', 'b', 'c'])
    social.api(path, 'get', (code, response) => log.push([path, code, response]));
  // After 30 seconds without an answer 'a' fails with code 1, and 'b' goes out under the new tag
  // 'api1'.
  clock.advance(30_000);
  // This comes under the old tag and must not be taken for the answer to 'b'. As 'b' is then
  // answered in time, 'c' keeps the tag 'api1'.
  answer('api', { late: true });
  answer('api1', { id: 'b' });
  answer('api1', { error: { code: 190 } });
  expect(asked.slice(1)).toEqual([
    ['a', 'api'],
    ['b', 'api1'],
    ['c', 'api1'],
  ]);
  expect(log).toEqual([
    ['a', 1, undefined],
    ['b', 0, { id: 'b' }],
    ['c', 190, { error: { code: 190 } }],
  ]);
});

it('asks the kit for what the player has agreed to, counts for it, and signs him out', () => {
  const counted: unknown[] = [];
  let reply: FacebookReply | undefined = { authResponse: { userID: '7', accessToken: 'a' } };
  const agent = new FacebookAgent({
    login: (answer: (reply?: FacebookReply) => void, options: object) => {
      counted.push(options);
      answer(reply);
    },
    logout: (answer: (reply?: FacebookReply) => void) => answer(reply),
    api: (_path: string, _method: string, _parameters: object, answer: (reply: FacebookReply) => void) =>
      answer({
        data: [
          { permission: 'email', status: 'declined' },
          { permission: 'friends', status: 'granted' },
        ],
      }),
    AppEvents: { logEvent: (...event: unknown[]) => counted.push(event) },
  } as unknown as ConstructorParameters<typeof FacebookAgent>[0]);
  mirvane.social.loginPopup = true;
  agent.requestPermissions(['email', 'friends']);
  // Taking the entries out with splice empties the list, so the later check sees the events alone.
  expect(counted.splice(0)).toEqual([{ scope: 'email,friends', return_scopes: true, display: 'popup' }]);
  const onList = vi.fn();
  agent.getPermissionList(onList);
  expect(onList).toHaveBeenCalledWith(0, { permissions: ['friends'] });
  // A number is passed on as the value and an object as the parameters; whatever is left out
  // becomes null.
  agent.logEvent('a');
  agent.logEvent('b', 2);
  agent.logEvent('c', { d: 1 });
  expect(counted).toEqual([
    ['a', null, null],
    ['b', 2, null],
    ['c', null, { d: 1 }],
  ]);
  // A sign-out without a reply has failed, so the session from requestPermissions must survive it.
  // Only a reply with an authResponse ends it.
  reply = undefined;
  agent.logout();
  const isStillThere = agent.isLoggedIn();
  reply = { authResponse: { userID: '7', accessToken: 'a' } };
  agent.logout();
  expect([isStillThere, agent.isLoggedIn()]).toEqual([true, false]);
});
