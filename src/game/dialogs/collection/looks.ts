/**
 * Where things are on the album's page. The page's picture has a place for each of them, so the two change together.
 * In landscape, souvenirs and notes are in columns beside the photograph, in portrait in rows below and above it.
 */
import { Button } from '../../components/buttons/button';
import { Label } from '../../components/label';
import { from } from '../../layout/places';
import type { Looks } from '../parts';

export const settings = {
  normal: {
    page: 'collection_bg',
    spring: from.top(0, -14),
    springRotation: 0,
    cross: from.topRight(-26, -26),
    edge: from.bottomRight(-34, 46),
    episodeName: { at: from.top(0, -105), room: 600 },
    dottedLine: { at: from.top(0, -150), frame: 'dotted_line.png' },
    leftArrow: { at: [-866, 0], frame: 'arrow_left.png' },
    rightArrow: { at: [866, 0], frame: 'arrow_right.png' },
    eventPage: 'collection_event_bg',
    rewardText: { at: from.bottom(0, 196), room: 620 },
    rewardNode: from.bottom(0, 98),
    collectionsGainedText: { at: from.bottom(0, 150), fontSize: Label.sizes.medium_large, room: 620 },
    collect: Button.sizes.medium,
  },
  vertical: {
    page: 'collection_bg_vertical',
    spring: from.left(14, 0),
    springRotation: 90,
    cross: from.topRight(-32, -26),
    edge: from.bottomRight(-34, 46),
    episodeName: from.top(0, -105),
    dottedLine: { at: from.top(0, -150), frame: 'vertical_dotted_line.png' },
    leftArrow: { at: [-476, 0], frame: 'vertical_arrow_left.png' },
    rightArrow: { at: [476, 0], frame: 'vertical_arrow_right.png' },
    eventPage: 'collection_event_bg_vertical',
    rewardText: { at: from.bottom(22, 282), room: 620 },
    rewardNode: from.bottom(22, 170),
    collectionsGainedText: { at: from.bottom(22, 230), fontSize: Label.sizes.medium_large, room: 620 },
    collect: Button.sizes.big,
  },
} as const satisfies Looks;

/** Where the items are on the page. Those of events have places of their own. */
export const itemPlaces = {
  normal: {
    photograph: [0, 14],
    souvenir1: from.bottomLeft(232, 722),
    souvenir2: from.bottomLeft(232, 492),
    souvenir3: from.bottomLeft(232, 262),
    fact1: from.bottomLeft(1396, 770),
    fact2: from.bottomLeft(1396, 594),
    fact3: from.bottomLeft(1396, 418),
    fact4: from.bottomLeft(1396, 242),
    event: {
      photograph: [-260, 0],
      souvenir1: from.bottomLeft(1060, 610),
      souvenir2: from.bottomLeft(1320, 610),
      souvenir3: from.bottomLeft(1190, 360),
    },
  },
  vertical: {
    photograph: [22, 8],
    souvenir1: from.bottomLeft(256, 468),
    souvenir2: from.bottomLeft(532, 468),
    souvenir3: from.bottomLeft(808, 468),
    fact1: from.bottomLeft(370, 1342),
    fact2: from.bottomLeft(694, 1342),
    fact3: from.bottomLeft(370, 1166),
    fact4: from.bottomLeft(694, 1166),
    event: {
      photograph: [22, 220],
      souvenir1: from.bottomLeft(340, 600),
      souvenir2: from.bottomLeft(724, 600),
      souvenir3: from.bottomLeft(532, 370),
    },
  },
} as const;

/** The positions of the event tabs, at the bottom of the page next to its folded corner. */
export const tabPlaces = [76, 168, 260, 352].map((x) => from.bottomLeft(x, 10));

/** s */
export const moveDuration = 0.25;
