/**
 * What the dialogs of the regatta and the theater have in common. The schedule of the events comes from a server:
 * without it a dialog asks for a connection and retries, and when the schedule arrives a new dialog replaces it.
 * Otherwise it shows how much time the event has left and closes when it is over.
 */
import { Sprite } from '../../../engine';
import { Button } from '../../components/buttons/button';
import { ComponentHelper } from '../../components/component_helper';
import type { Pair } from '../../data/layout/table';
import { GameEvents } from '../../events/game_events';
import { putOn } from '../../layout/places';
import type { TimedEventName } from '../../models/ids';
import { getCurrentPlayer } from '../../models/player/current_player';
import { type EventStatus, eventStatus } from '../../models/player/timed_events';
import { t } from '../../platform/i18n';
import { shortTimeFormat } from '../../platform/time';
import { endpoints } from '../../transport/server/endpoints';
import { Dialog } from '../dialog';
import { DialogManager } from '../dialog_manager';
import type { Looks } from '../parts';

const dialogOf = { regatta: 'RegattaEventDialog', theater: 'TheaterEventDialog' } as const;
/** s, between two requests for the schedule */
const pause = 3;

export abstract class TimedEventDialog<Settings extends Looks<object>> extends Dialog<Settings> {
  protected readonly player = getCurrentPlayer();
  /** As of when the dialog was opened. */
  readonly eventStatus: EventStatus;

  constructor(
    private readonly event: TimedEventName,
    settings: Settings,
  ) {
    super({ settings });
    this.eventStatus = this.player.getEventStatus(event);
  }

  override onEnter(): void {
    super.onEnter();
    this.addCustomListener(GameEvents.eventsDataLoaded, () => this.makeWay());
  }

  /** What the player does after "Play". */
  protected abstract play(): void;

  override onClose(): void {
    this.runNextDialog();
  }

  protected playLevelOfJourney(): void {
    DialogManager.addToQueue('StartLevelDialog', { args: this.player.level });
    this.runNextDialog();
  }

  /** Closes in favour of the dialog with the new schedule. */
  private makeWay(): void {
    this.closeDialog(() => {
      if (this.player.isEventAvailableForShow(this.event)) {
        DialogManager.addToQueue(dialogOf[this.event], { begin: true });
      }
      this.runNextDialog();
    });
  }

  // ---- its parts

  protected get needsInternet(): boolean {
    return this.eventStatus === eventStatus.needInternet;
  }

  protected get needsMinLevel(): boolean {
    return this.eventStatus === eventStatus.needToReachMinLevel;
  }

  /** What prevents the player from taking part, if anything. */
  protected get obstacle(): string | undefined {
    if (this.needsInternet) return t('game_event_dialog.no_internet');
    const level = this.player.gameEventsData?.[this.event]?.minLevel;
    return this.needsMinLevel ? t('game_event_dialog.not_available', { level }) : undefined;
  }

  /** `timeAt`: next to the clock drawn on the plate. */
  protected createCountdown(frame: string, timeAt: Pair): Sprite {
    const plate = new Sprite(frame);
    const label = putOn(plate, this.createText(), timeAt);
    ComponentHelper.addTimer({
      component: label,
      label,
      timeFormatter: shortTimeFormat,
      getDurationCallback: () => this.player.eventTimeLeft(this.event, this.player.time),
      removeCallback: () => this.closeDialog(() => this.onClose()),
    });
    return plate;
  }

  protected createPlayButton(title: string): Button {
    const button = new Button(this.needsInternet ? t('game_event_dialog.try_again') : title).setName('play');
    return button.addClickEventListener(() => {
      if (this.needsInternet) this.tryAgain();
      else this.closeDialog(() => this.play());
    });
  }

  private tryAgain(): void {
    this.disableButtons();
    this.scheduleOnce(() => this.enableButtons(), pause);
    endpoints.loadEventsData();
  }
}
