/**
 * Covers the map, its menus and its dialogs, for whatever flies across the screen, such as the clouds between two
 * episodes, and new items for the album passed on by a dialog. An item grows in place while the dialog closes, and
 * then the album opens and takes it. Until then nothing else can be touched.
 */
import {
  backInOut,
  call,
  chase,
  dialogStack,
  Layer,
  type Node,
  scaleTo,
  sequence,
  together,
  wait,
} from '../../engine';
import type { AlbumOptions } from '../dialogs/collection/collection_dialog';
import { type Place, pointOn } from '../layout/places';
import { positions } from '../layout/positions';
import type { EpisodeId, LevelId } from '../models/ids';
import { dialogs } from '../platform/registry';

export class AnimationLayer extends Layer {
  /** s */
  static readonly scaleDuration = 0.5;
  /** s, for the dialog to leave */
  static readonly delayDuration = 0.4;

  private carried: { readonly item: Node; readonly place: Place } | undefined;

  animateSouvenir(levelId: LevelId, souvenir: Node, lifted: () => void): void {
    this.carry(souvenir, positions.levelSouvenirPicture, 1.6, lifted, { levelId, souvenir });
  }

  animateFact(levelId: LevelId, fact: Node, lifted: () => void): void {
    this.carry(fact, positions.levelFactTextAnimation, 1.2, lifted, { levelId, fact });
  }

  animatePhotograph(finishedEpisode: EpisodeId, photograph: Node, lifted: () => void): void {
    this.carry(photograph, positions.takePhotoPicture, 0.7, lifted, { finishedEpisode, photograph });
  }

  private carry(item: Node, place: Place, scale: number, lifted: () => void, album: AlbumOptions): void {
    const { scaleDuration, delayDuration } = AnimationLayer;
    const start = item.parent?.toNode(item.position, this) ?? pointOn(this, place);
    this.addChild(item);
    item.position = start;
    dialogStack.push(item);
    this.carried = { item, place };
    item.run(
      sequence(
        together(
          scaleTo(scaleDuration, scale).ease(backInOut()),
          chase(scaleDuration, () => pointOn(this, place)),
        ),
        call(lifted),
        wait(delayDuration),
        call(() => dialogs.open('CollectionDialog', album)),
      ),
    );
  }

  updateView(): void {
    this.contentSize = positions.screenSize();
    const { item, place } = this.carried ?? {};
    if (item?.parent === this && place) item.position = pointOn(this, place);
  }

  /** Anything in flight when the player leaves the map doesn't come back with it. */
  override onExit(): void {
    this.removeAllChildren();
    super.onExit();
  }
}
