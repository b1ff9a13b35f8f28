/** What covers the screen while the player waits for a response. */
export interface WaitingOverlay {
  /** Covers the running scene, invisibly at first. */
  showWithDelay(backdrop?: boolean): void;
  /** Removes the overlay, whoever showed it. */
  hide(): void;
}

export const noWaitingOverlay = (): WaitingOverlay => ({ showWithDelay() {}, hide() {} });
