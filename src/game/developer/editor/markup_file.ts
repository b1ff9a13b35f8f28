/**
 * The file in which the map editor saves an episode: its landscape and portrait entries of the markup table, unchanged.
 * `src/game/data/locations/markup.ts` takes such files into the game. Also the markup that a new episode begins with.
 */
import type { ConnectorPath, LevelMarkup, LocationMarkup, MarkupTable } from '../../data/locations/markup';
import type { EpisodeId } from '../../models/ids';
import { LevelLogic } from '../../models/level_logic';
import { Locations } from '../../models/locations';

const portrait = 'vertical_';

export const markupKeys = (episode: EpisodeId): readonly string[] => [`${episode}`, `${portrait}${episode}`];

/** An entry that is missing is left out. */
export function writeMarkup(markup: MarkupTable, episode: EpisodeId): string {
  return JSON.stringify(Object.fromEntries(markupKeys(episode).map((key) => [key, markup[key]])));
}

// ---- a new episode

const levelCount = 20;
/** Percent of the map's height. */
const heightOf = (index: number): number => Math.floor((100 * index) / 22);

/** The regular levels in a column, the bonus levels to the left of those that they branch from. */
export function createEmptyMarkup(episode: number): LocationMarkup {
  const regular = Array.from({ length: levelCount }, (_, i): LevelMarkup => {
    return { id: LevelLogic.levelNumberByIndex(episode, i + 1), position: [50, heightOf(i + 1)] };
  });
  const bonus = Object.entries(LevelLogic.bonusLevelsRelations).map(
    ([number, index]): LevelMarkup => ({
      id: LevelLogic.bonusLevelNumberByIndex(episode, Number(number)),
      position: [25, heightOf(index)],
      path: {
        origin: { x: -80, y: 0 },
        cp1: { x: -20, y: 20 },
        cp2: { x: 20, y: -20 },
        destination: { x: 80, y: 0 },
      },
      friendSide: 'left',
    }),
  );
  return { levels: [...regular, ...bonus] };
}

// ---- reading

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isPlace = (value: unknown): boolean =>
  isRecord(value) && Number.isFinite(value.x) && Number.isFinite(value.y);

const curvePoints = ['origin', 'cp1', 'cp2', 'destination'] as const satisfies (keyof ConnectorPath)[];

const isEpisode = (key: string): boolean =>
  /^[1-9]\d*$/.test(key) || Locations.isEventEpisode(key) || key === Locations.theaterEpisode;

function isLevelOf(episode: string, id: unknown): boolean {
  if (typeof id === 'number') {
    return Number.isInteger(id) && LevelLogic.episodeByLevel(id) === Number(episode);
  }
  return typeof id === 'string' && /^(.+)_[1-9]\d*$/.exec(id)?.[1] === episode;
}

function isLevelMarkup(value: unknown, episode: string): value is LevelMarkup {
  if (!isRecord(value) || !isLevelOf(episode, value.id)) return false;
  const { position, friendSide, path } = value;
  return (
    Array.isArray(position) &&
    position.length === 2 &&
    position.every(Number.isFinite) &&
    [undefined, 'left', 'right'].includes(friendSide as string | undefined) &&
    (path === undefined || (isRecord(path) && curvePoints.every((name) => isPlace(path[name]))))
  );
}

function isEntry([key, value]: [string, unknown]): boolean {
  const episode = key.startsWith(portrait) ? key.slice(portrait.length) : key;
  return (
    isEpisode(episode) &&
    isRecord(value) &&
    Array.isArray(value.levels) &&
    value.levels.every((level) => isLevelMarkup(level, episode))
  );
}

/** `undefined` when any part of the text isn't markup. */
export function readMarkup(text: string): MarkupTable | undefined {
  try {
    const table: unknown = JSON.parse(text);
    return isRecord(table) && Object.entries(table).every(isEntry) ? (table as MarkupTable) : undefined;
  } catch {
    return undefined;
  }
}
