/** The maps of all places, each in both forms and cut into an upper and a lower half. */
import type { Picture, Pictures } from '../../lib/sources';
import { drawMap } from '../../motifs/maps/map';
import type { MapPlace } from '../../motifs/maps/place';
import { paris } from './paris';

/** By the number of the episode. */
export const places: Readonly<Record<number, MapPlace>> = { 1: paris };

function map(episode: number, place: MapPlace, orientation: 'landscape' | 'portrait'): Picture {
  const [width, height, prefix] = orientation === 'landscape' ? [1920, 2700, ''] : [1080, 2800, 'vertical_'];
  const half = height / 2;
  const file = (part: number) => `res/locations/1080/${prefix}${episode}_${part}.jpg`;
  return {
    width,
    height,
    draw: () => drawMap(place, orientation, episode % 2 === 0),
    files: {
      [file(1)]: { part: { x: 0, y: 0, width, height: half } },
      [file(2)]: { part: { x: 0, y: half, width, height: half } },
    },
  };
}

export default Object.entries(places).flatMap(([episode, place]) => [
  map(Number(episode), place, 'landscape'),
  map(Number(episode), place, 'portrait'),
]) satisfies Pictures;
