/** What lies over the screen while the player waits for an answer. */
export interface WaitingOverlay {
  /** Covers the running scene, at first unseen. */
  showWithDelay(backdrop?: boolean): void;
  /** Uncovers it, whoever covered it. */
  hide(): void;
}

export const noWaitingOverlay = (): WaitingOverlay => ({ showWithDelay() {}, hide() {} });
