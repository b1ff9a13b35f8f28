/*
 * Runs the same start of the game against an imitation of each social network and checks what
 * reaches the game server. `open` creates the game for a platform, puts the imitated page into the
 * globals and replaces HTTP by a server that stores reports in `told`. `start` then requests the
 * profile and the friends, and the tests compare `told` and the player's name. The networks and
 * the server share the lists `friends` and `playing`, which are reset before each test and can be
 * changed within one.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setHttp } from '../../../engine';
import { provideServices } from '../../platform/services/services';
import { TestGame } from '../../testing/game';
import { provideHostCallbacks } from '../host_callbacks';
import type { NetworkCallbacks } from '../network_pages';
import { socialNetwork } from './social_network';

type Values = Readonly<Record<string, unknown>>;
type Answer = (...answer: unknown[]) => void;

/** The player is 3. */
let friends: number[];
/**
 * Those of `friends` who play. The imitations read it at each request, so a test can change it
 * between two starts.
 */
let playing: number[];
beforeEach(() => {
  friends = [11, 12, 13];
  playing = [11, 12];
});
/**
 * '11,12' becomes [11, 12]. The filter is needed for an empty text, which would otherwise become
 * the id 0.
 */
const idsOf = (list: unknown): number[] => String(list).split(',').filter(Boolean).map(Number);

const vkUser = (id: number) => ({
  id,
  first_name: 'Ann',
  last_name: `${id}`,
  photo_100: `//p/${id}`,
  sex: 1,
});
/**
 * Responses to VK's methods, used by both its desktop and its mobile page.
 */
const vkMethods: Readonly<Record<string, (parameters: Values) => unknown>> = {
  'apps.get': () => ({ count: 1, items: ['similar'] }),
  'friends.get': () => ({ items: friends }),
  // Asked about nobody, VK returns the player.
  'users.get': ({ user_ids }) => (user_ids ? idsOf(user_ids) : [3]).map(vkUser),
};
/**
 * OK gives ids as text, unlike the other networks here, so the tests also cover comparing '11'
 * with 11.
 */
const okUser = (uid: number) => ({
  uid: `${uid}`,
  name: `Ann ${uid}`,
  first_name: 'Ann',
  last_name: `${uid}`,
  pic128x128: `//p/${uid}`,
});
const okMethods: Readonly<Record<string, (parameters: Values) => unknown>> = {
  'friends.getAppUsers': () => ({ uids: playing.map(String) }),
  'friends.get': () => friends.map(String),
  'users.getInfo': ({ uids }) => idsOf(uids).map(okUser),
};
const exeUser = (uid: number) => ({ uid, name: 'Ann', last_name: `${uid}`, photo_100: `//p/${uid}` });

/** The desktop host takes its time, and doesn't say which request it responds to. */
const answerLate = (method: string, response: unknown) =>
  void setTimeout(() => (globalThis as NetworkCallbacks).exeApiCallback?.(method, { response }), 2);

/**
 * The globals that each platform's page provides, by name; `open` stubs them one by one.
 */
const pages: Readonly<Record<string, Values>> = {
  vk: {
    VK: {
      api: (method: string, asked: Values, answer: Answer) =>
        answer({ response: vkMethods[method]?.(asked) }),
    },
  },
  vk_mobile: {
    vkBridge: {
      // The mobile page returns a promise, where the desktop page calls a function.
      send: async (_: string, { method, params }: { method: string; params: Values }) => ({
        response: vkMethods[method]?.(params),
      }),
    },
  },
  ok: {
    FAPI: {
      Client: {
        // Method and parameters arrive in one object here, and as separate arguments on the mobile
        // page below.
        call: (asked: { method: string }, answer: Answer) => answer('ok', okMethods[asked.method]?.(asked)),
      },
    },
  },
  ok_mobile: {
    OKSDK: {
      REST: {
        call: (method: string, asked: Values, answer: Answer) => answer('ok', okMethods[method]?.(asked)),
      },
    },
  },
  facebook: {
    FB: {
      // Any other status would keep the game from asking Facebook at all.
      getLoginStatus: (answer: Answer) => answer({ status: 'connected' }),
      // The path contains the id of the player, 3. The extra field `other` shows that just the id
      // and the name are passed on to the server.
      api: (path: string, _: Values, answer: Answer) =>
        answer(
          path === '/3/friends'
            ? { data: playing.map((id) => ({ id, name: `Ann ${id}`, other: 1 })) }
            : { first_name: 'Ann', last_name: '3' },
        ),
    },
  },
  exe: {
    exeApi: {
      users: { get: ({ user_ids }: Values) => answerLate('users.get', idsOf(user_ids).map(exeUser)) },
      friends: {
        // Ids without profiles, so the game has to make a second request for names and pictures.
        getAppUsers: () => answerLate('friends.getAppUsers', playing),
        get: () => answerLate('friends.get', friends.map(exeUser)),
      },
    },
  },
};

let game: TestGame;
/** What is reported to the game server, by the last word of the URL. */
let told: Record<string, { readonly friends?: Values[]; readonly social_data?: Values }>;

/**
 * A test can pass its own page, for instance one that fails; otherwise the platform's usual one is
 * used, or none if it has no entry.
 */
function open(platform: string, page: Values = pages[platform] ?? {}): void {
  game = new TestGame({ build: 'web', platform });
  game.player.id = 3;
  told = {};
  setHttp(async ({ url, body }) => {
    const sent = JSON.parse(String(body));
    // The question of who plays isn't a report, so it is left out. Others are stored under the
    // file name without its ending, so a URL ending in update_friends.json gives 'update_friends'.
    // A second report of the same name replaces the first.
    if (!url.includes('check_installed')) told[/(\w+)\.json/.exec(url)?.[1] ?? url] = sent;
    // Plays the part of the server that knows who plays: asked about 11, 12 and 13 it returns 11
    // and 12. Requests without such a list get none back.
    const friend_ids = sent.friend_ids?.filter((id: unknown) => playing.includes(Number(id)));
    return {
      status: 200,
      text: JSON.stringify({ event_type: 'installed_friends_checked', friend_ids }),
      headers: {},
    };
  });
  for (const [name, value] of Object.entries(page)) vi.stubGlobal(name, value);
  provideHostCallbacks();
  provideServices({ socialNetwork });
}

afterEach(() => {
  // The stubbed pages and HTTP are shared by the whole process, so they must be restored before
  // the next platform is opened.
  vi.unstubAllGlobals();
  setHttp();
  game.close();
});

/** As at the start of the game: the profile and the friends are requested in parallel. */
async function start(): Promise<void> {
  // Not awaited yet, so that its request overlaps with those for the friends; it is awaited at the
  // end so that the tests see its result.
  const profile = game.player.checkSocialData();
  // The friends who don't play are requested only if the first step returned true.
  if (await socialNetwork.updateInstalledFriends()) await socialNetwork.updateUninstalledFriends([5]);
  await profile;
}

test.each(Object.keys(pages))(
  '%s: the player and every friend are reported to the server, each once',
  async (platform) => {
    open(platform);
    await start();
    // Ids are reported in the form the network gave them: text on OK, numbers elsewhere.
    const id = (number: number) => (platform.startsWith('ok') ? `${number}` : number);
    const friend = (number: number) => ({
      id: id(number),
      name: `Ann ${number}`,
      ...(platform === 'facebook' ? {} : { pic: `//p/${number}` }),
    });
    // Long lists are shuffled before they are cut, so the order of a report isn't fixed and has to
    // be restored for the comparison.
    const byId = (a: Values, b: Values) => Number(a.id) - Number(b.id);
    expect(game.player.name).toBe('Ann 3');
    expect(told.update_social_data?.social_data).toMatchObject({ last_name: '3' });
    expect(told.update_friends?.friends?.toSorted(byId)).toEqual(playing.map(friend));
    // With friends 11, 12 and 13, of whom 11 and 12 play, 13 is the one left. Facebook doesn't
    // list such friends, so there is no report at all; VK alone adds similar games, the others
    // send an empty list.
    expect(told.update_not_installed_friends).toEqual(
      platform === 'facebook'
        ? undefined
        : {
            app_friends_data: platform.startsWith('vk') ? vkMethods['apps.get']?.({}) : [],
            friends: [friend(13)],
          },
    );
  },
);

test("on VK at most 300 friends are reported, and a player without any isn't their own friend", async () => {
  open('vk');
  // The ids 100 to 799, of which 100 to 449 play. That leaves 350 on each side, both above the
  // limit of 300.
  friends = Array.from({ length: 700 }, (_, i) => 100 + i);
  playing = friends.slice(0, 350);
  await start();
  const reported = () =>
    [told.update_friends, told.update_not_installed_friends].map((report) => report?.friends);
  // Counts different ids, so a friend reported twice would make the number smaller than 300.
  expect(reported().map((list) => new Set(list?.map(({ id }) => id)).size)).toEqual([300, 300]);
  friends = [];
  playing = [];
  // With nobody to ask about, the imitated VK returns player 3, who has to be removed. The reports
  // are still sent, with empty lists that replace those of the first start.
  await start();
  expect(reported()).toEqual([[], []]);
});

// Each network fails in its own way: an error in the response, a rejected promise, an error
// status, a player who isn't logged in, and a host that provides no page object.
test.each([
  [
    'vk',
    { VK: { api: (_: string, _asked: Values, answer: Answer) => answer({ error: { error_code: 6 } }) } },
  ],
  ['vk_mobile', { vkBridge: { send: () => Promise.reject({ error_data: { error_code: 6 } }) } }],
  [
    'ok',
    { FAPI: { Client: { call: (_: Values, answer: Answer) => answer('error', null, { error_code: 6 }) } } },
  ],
  ['facebook', { FB: { getLoginStatus: (answer: Answer) => answer({ status: 'unknown' }) } }],
  ['exe', {}],
])('%s: a network that returns nothing changes nothing', async (platform, page) => {
  open(platform, page);
  // Remembered before the start, to show that a missing profile doesn't overwrite the name.
  const { name } = game.player;
  await start();
  expect([told, game.player.name]).toEqual([{}, name]);
});
