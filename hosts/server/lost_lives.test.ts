/**
 * Lives between friends on the pages of all networks, over a bad connection to the game server: the player asks,
 * gives and accepts at random, boxes are cancelled, fail or respond late, and the page is closed at any moment. In
 * the end each friend has exactly the lives delivered by the network, and the player those given by friends.
 */
import { expect, test, vi } from 'vitest';
import { setLog } from '../../src/engine';
import { requestNetworks } from '../../src/game/testing/request_networks';
import type { HostName } from '../pages/page';
import { BadLine } from '../testing/bad_line';
import { readInbox } from './friends';

const livesAtFirst = 5;
/** They wait in the inbox of a new player. */
const giftsAtFirst = 2;
/** ms: each page loads the entire game, which takes a while on a busy machine. */
const patience = 180_000;
const buttons = ['send', 'accept', 'help', 'closeButton'];

class Visitor {
  /** What the network has delivered to whom. */
  readonly delivered = { ask_live: [] as number[], send_live: [] as number[], invite: [] as number[] };
  /** The levels started on the server, each once, however often it was requested. */
  readonly levelsStarted = new Set<unknown>();
  private storage: ReadonlyMap<string, string> = new Map();

  constructor(private readonly line: BadLine) {}

  /** Opens the page, presses random things, and closes it whatever is going on. */
  async visit(steps: number) {
    // The game of each page is a separate program.
    vi.resetModules();
    const engine = await import('../../src/engine');
    const { ScreenGame } = await import('../../src/game/testing/screen_game');
    const { definePictures } = await import('../../src/game/testing/layout_faults');
    const { setHostPage } = await import('../../src/game/platform/host_page');
    const { dialogs } = await import('../../src/game/platform/registry');
    const { services } = await import('../../src/game/platform/services/services');
    const { InboxDialog } = await import('../../src/game/dialogs/friends/inbox_dialog');
    const { Player } = await import('../../src/game/models/player/player');
    const { setSignature } = await import('../../src/game/transport/server/request_client');
    const { initiateEvent } = await import('../../src/game/transport/actions/game_events');
    const { resumeRequestReports } = await import('../../src/game/transport/friends/request_reports');
    const { provideHostCallbacks } = await import('../../src/game/integration/host_callbacks');
    const { requestManager } = await import('../../src/game/integration/requests/requests');

    const { line } = this;
    const { platform, random, happens } = line;
    const network = requestNetworks[platform]?.(() => {});
    for (const [name, value] of Object.entries(network?.page ?? {})) vi.stubGlobal(name, value);

    const game = new ScreenGame({ build: 'web', platform });
    game.device.now = Date.now();
    for (const [key, text] of this.storage) game.device.texts.set(key, text);
    definePictures();
    const page = line.page();
    setHostPage(page);
    setSignature(page.signatureName, page.signatureValue);
    const player = Player.setCurrentPlayer(page.playerState);
    const connection = line.connect(({ eventName, data }, id) => {
      if (eventName === 'start_level' && !data?.failure) this.levelsStarted.add(id);
    });
    engine.setHttp(connection.send);

    let isBoxOpen = false;
    services.requests = {
      ...requestManager,
      send(receiver, key, message) {
        isBoxOpen = true;
        requestManager.send(receiver, key, message);
        engine.timers.after(happens(0.3) ? 3000 : 1, () => endBox(key, Number(receiver)));
      },
    };
    const endBox = (key: keyof typeof this.delivered, receiver: number) => {
      isBoxOpen = false;
      const { sent, cancelled, failed } = network?.answers ?? {};
      const refuse = random() < 0.5 ? cancelled : failed;
      if (happens(0.3)) refuse?.();
      else {
        this.delivered[key].push(receiver);
        sent?.();
      }
    };
    provideHostCallbacks();
    requestManager.init();
    resumeRequestReports();

    const live = async (seconds: number) => {
      // A network shows one box at a time.
      do await game.play(seconds);
      while (connection.answersDue > 0 || isBoxOpen);
    };
    const press = async (name: string) => {
      if (game.find(name)) game.tap(name);
      await live(line.isCalm ? 1 : 0.1 + random());
    };
    const loseLevel = async () => {
      initiateEvent('start_level', { levelId: 2, startupBoosters: '' });
      await live(0.1);
      initiateEvent('lose_level', { levelId: 2, score: 0 });
      await live(0.1);
    };
    for (let step = 0; step < steps; step += 1) {
      const choice = random();
      if (game.open.length > 0) await press(buttons[Math.floor(choice * buttons.length)] ?? '');
      else if (choice < 0.4) await loseLevel();
      else if (choice < 0.7) InboxDialog.create();
      else dialogs.open('AskFriendsDialog', 'ask_live');
    }
    if (line.isCalm) {
      await live(7);
      for (const _ of game.open) await press('closeButton');
    }
    connection.isOpen = false;
    this.storage = new Map(game.device.texts);
    const end = { lives: player.lives, open: game.open };
    engine.setHttp();
    game.close();
    vi.unstubAllGlobals();
    return end;
  }
}

test.each(Object.keys(requestNetworks) as HostName[])(
  '%s: no life is given twice or lost',
  async (platform) => {
    setLog(() => {});
    const line = await BadLine.start(platform, 2);
    const visitor = new Visitor(line);
    const { delivered, levelsStarted } = visitor;
    for (let visits = 0; visits < 4; visits += 1) await visitor.visit(25);
    line.isCalm = true;
    const end = await visitor.visit(10);

    const { playerState } = line.page();
    const { lifeSentTo, appRequests } = readInbox();
    const giftsLeft = appRequests.filter(({ type_name }) => type_name === 'send_live').length;
    const accepted = giftsAtFirst + delivered.ask_live.length - giftsLeft;
    const lives = livesAtFirst - levelsStarted.size + accepted;
    expect([playerState?.lives, end]).toEqual([lives, { lives, open: [] }]);
    // VK's mobile page delivers lives to new friends without a box.
    const isBoxless = platform === 'vk_mobile';
    const newFriend = 105;
    expect(lifeSentTo.filter((id) => !isBoxless || id !== newFriend).toSorted()).toEqual(
      delivered.send_live.toSorted(),
    );
    expect(delivered.send_live.length + accepted).toBeGreaterThan(2);

    setLog();
    await line.stop();
  },
  patience,
);
