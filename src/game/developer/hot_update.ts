/**
 * Live reload: when a dialog's file changes, the new version replaces the dialog while the game runs. Once a second the
 * server is asked when a watched file was last changed. Only for pages under development, where a developer calls it from the browser's
 * console: `HotUpdate.watchForDialog('InboxDialog')`.
 */
import { clock, director, http, log, timers } from '../../engine';
import { Dialog } from '../dialogs/dialog';
import { hostPage } from '../platform/host_page';
import { Integration } from '../platform/integration';
import { type DialogName, dialogs } from '../platform/registry';

/** ms */
const checkDelay = 1000;

const isDevelopment = (): boolean => !Integration.isNative && Boolean(hostPage().development);

/** `undefined` for a path on another server than the page's own. */
function addressOf(path: string): string | undefined {
  const page = new URL(globalThis.document?.baseURI ?? 'http://localhost/');
  const address = new URL(path, page);
  return address.origin === page.origin ? address.href : undefined;
}

/** "InboxDialog" is in a file "inbox_dialog" somewhere in this folder; the server finds it. */
const fileOf = (dialogName: string): string =>
  `src/game/dialogs/${Dialog.prototype.decamelcase(dialogName)}.ts`;

const isDialogClass = (value: unknown): value is new (...args: never[]) => Dialog =>
  typeof value === 'function' && value.prototype instanceof Dialog;

function reopen(name: DialogName, args: readonly unknown[]): void {
  for (const child of director.scene?.children ?? []) {
    if (child instanceof Dialog) child.closeDialog(() => child.onClose());
  }
  const DialogClass = dialogs.get(name) as (new (...args: unknown[]) => object) | undefined;
  if (DialogClass) new DialogClass(...args);
}

export const HotUpdate = {
  /** By path: what the server said at the last check. */
  modified: new Map<string, string>(),
  callbacks: new Map<string, () => void>(),

  /** A browser runs each address only once, so every reload needs a new one. */
  importFile: (address: string): Promise<Record<string, unknown>> =>
    import(/* @vite-ignore */ `${address}?t=${clock.now()}`),

  /** The callback runs after each reload. */
  watch(path: string, callback?: () => void): void {
    if (!isDevelopment()) return;
    if (callback) HotUpdate.callbacks.set(path, callback);
    timers.after(checkDelay, () => void HotUpdate.check(path));
  },

  /** Any status but 200 ends the watch. */
  async check(path: string): Promise<void> {
    const address = addressOf(path);
    if (!isDevelopment() || !address) return;
    const { status, headers } = await http.send({ method: 'HEAD', url: address });
    if (status !== 200) return;
    const before = HotUpdate.modified.get(path);
    const now = headers['last-modified'] ?? '';
    HotUpdate.modified.set(path, now);
    const watchOn = () => HotUpdate.watch(path);
    if (before && before !== now) {
      log.info(`${path} changed`);
      await HotUpdate.replace(path, watchOn);
    } else watchOn();
  },

  /** The dialogs in the file take the place of those that are registered under their names. */
  async replace(path: string, continuation?: () => void): Promise<void> {
    const address = addressOf(path);
    if (!isDevelopment() || !address) return;
    try {
      for (const [name, value] of Object.entries(await HotUpdate.importFile(address))) {
        if (isDialogClass(value)) dialogs.register(name as DialogName, value);
        // After a change to what all dialogs use, such as the texts, the file comes with its own copy of all that.
        else if (dialogs.get(name as DialogName))
          log.warn(`${name} is still the old one: files that all dialogs use have changed. Reload the page`);
      }
      HotUpdate.callbacks.get(path)?.();
    } catch (error) {
      log.error(`${path} is watched no longer`, error);
      return;
    }
    continuation?.();
  },

  /** After each change all dialogs close, and this one opens with the given arguments. */
  watchForDialog(name: DialogName, path = fileOf(name), ...args: unknown[]): void {
    HotUpdate.watch(path, () => {
      try {
        reopen(name, args);
      } catch (error) {
        log.error(error);
      }
    });
  },
};
