import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type HttpRequest, log, setHttp } from '../../engine';
import { Dialog } from '../dialogs/dialog';
import { setHostPage } from '../platform/host_page';
import { dialogs } from '../platform/registry';
import { ScreenGame } from '../testing/screen_game';
import { HotUpdate } from './hot_update';

let game: ScreenGame;
let asked: HttpRequest[];
let modified: string;

beforeEach(() => {
  game = new ScreenGame({ build: 'web', platform: 'vk' });
  setHostPage({ development: true });
  asked = [];
  modified = 'Monday';
  setHttp(async (request) => {
    asked.push(request);
    return { status: 200, text: '', headers: { 'last-modified': modified } };
  });
});

afterEach(() => {
  HotUpdate.modified.clear();
  HotUpdate.callbacks.clear();
  vi.restoreAllMocks();
  setHttp();
  setHostPage();
  game.close();
});

test('a changed dialog opens again as it is in its file now', async () => {
  const opened: unknown[] = [];
  class RateDialog extends Dialog {
    constructor(...args: unknown[]) {
      super();
      opened.push(args);
      this.displayDialog();
    }
  }
  const importFile = vi.spyOn(HotUpdate, 'importFile').mockResolvedValue({ RateDialog });
  HotUpdate.watchForDialog('RateDialog', undefined, 5);
  dialogs.open('ErrorDialog');
  await game.play(2.5);
  expect(importFile).not.toHaveBeenCalled();

  modified = 'Tuesday';
  await game.play(3);
  const address = 'http://localhost/src/game/dialogs/rate_dialog.ts';
  expect([importFile.mock.calls, opened, game.open]).toEqual([[[address]], [[5]], ['RateDialog']]);
  expect(new Set(asked.map(({ method, url }) => `${method} ${url}`))).toEqual(new Set([`HEAD ${address}`]));
});

test('a dialog that the running game can no longer take says that the page has to be reloaded', async () => {
  const warn = vi.spyOn(log, 'warn').mockReturnValue();
  // Its base class isn't the running game's own.
  vi.spyOn(HotUpdate, 'importFile').mockResolvedValue({ RateDialog: class {} });
  await HotUpdate.replace('src/game/dialogs/rate_dialog.ts');
  expect(warn).toHaveBeenCalledWith(expect.stringMatching(/^RateDialog .* Reload the page$/));
});

test.each([
  ['a file on another server', () => HotUpdate.watch('https://example.com/dialog.ts'), true],
  ['anything on a page for players', () => HotUpdate.watch('src/dialog.ts'), false],
])('%s is never asked for', async (_what, watch, development) => {
  setHostPage({ development });
  watch();
  await game.play(1.5);
  expect(asked).toEqual([]);
});
