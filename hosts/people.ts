/**
 * The people of the stand-in networks: the player, friends who play the game and friends who don't. The page's
 * network objects and the game server share this data.
 */
export interface Person {
  /** On the network. */
  readonly id: number;
  readonly firstName: string;
  readonly lastName: string;
  readonly gender: 'female' | 'male';
  /** The regular level that a friend has reached; 0 for one who doesn't play. */
  readonly level: number;
}

const table: readonly (readonly [
  firstName: string,
  lastName: string,
  gender: Person['gender'],
  level: number,
])[] = [
  ['Mia', 'Berg', 'female', 3],
  ['Noah', 'Lind', 'male', 6],
  ['Sofia', 'Conti', 'female', 14],
  ['Leo', 'Martin', 'male', 27],
  ['Aiko', 'Sato', 'female', 58],
  ['Ivan', 'Orlov', 'male', 120],
  ['Elif', 'Demir', 'female', 0],
  ['Paul', 'Weber', 'male', 0],
];

export const friends: readonly Person[] = table.map(([firstName, lastName, gender, level], i) => ({
  id: 101 + i,
  firstName,
  lastName,
  gender,
  level,
}));

export const playingFriends = friends.filter(({ level }) => level > 0);
export const otherFriends = friends.filter(({ level }) => level === 0);

/** Anybody who isn't a friend is a player on this machine. */
export function personOf(id: unknown): Person {
  const known = friends.find((friend) => friend.id === Number(id));
  return known ?? { id: Number(id), firstName: 'Alex', lastName: `Reed ${id}`, gender: 'male', level: 0 };
}

export const nameOf = ({ firstName, lastName }: Person): string => `${firstName} ${lastName}`;

/** The URL of a small picture. */
export const portraitOf = ({ id }: Person): string => `/portraits/${id}.png`;
