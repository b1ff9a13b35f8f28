/**
 * The file for each resource key. Keys are grouped by when they are needed; most paths follow from the key by a few
 * rules. Paths are relative to the game's resource folder.
 */
import { availableLocales } from '../../../locales/languages';

/**
 * Resource key to path. Several keys may lead to the same file.
 */
export type ResourceSet = Readonly<Record<string, string>>;

/**
 * Both the landscape and the portrait table are checked against this, so a new group has to be
 * added to both before the code passes the type check.
 */
export interface ResourceTable {
  readonly base_files: ResourceSet;
  readonly secondary_files: ResourceSet;
  readonly dialog_files: ResourceSet;
  /** The invitations, and the album's pages for events. */
  readonly event_files: ResourceSet;
  readonly sale_files: ResourceSet;
  readonly newbie_offer_files: ResourceSet;
  readonly promotion_files: ResourceSet;
}

/** Keys whose paths follow one rule, in the order given. */
function files<Key extends string>(path: (key: string) => string, ...keys: Key[]) {
  // `Object.fromEntries` returns a record with arbitrary text as keys, so the cast puts back the
  // exact names taken from the arguments. `KeysOf` depends on them: without the cast the listed
  // keys would be missing from `ResourceKey`. The rule receives the whole key, including endings
  // such as "_png".
  return Object.fromEntries(keys.map((key) => [key, path(key)])) as { readonly [Name in Key]: string };
}

/**
 * `match3_png` becomes `res/match3_1080.png`. The ending has to be removed first, or it would stay
 * in the middle of the file name.
 */
const sheet = (key: string) => `res/${key.replace('_png', '')}_1080.png`;
/**
 * Only for pictures named exactly like their key and stored as PNG. The JPG background and the two
 * buttons, whose files have other names, are therefore written out in the table.
 */
const preloader = (key: string) => `res/preloader/${key}.png`;
/**
 * Serves both as a rule for `files` and as a direct call. The direct call is for keys that differ
 * from their file name: `event_halloween_bg` is stored as `event_halloween.png`.
 */
const background = (key: string) => `res/backgrounds/${key}.png`;
/**
 * Takes a file name, never the key. `ok_friday_sale_text` and `ok_game_friday_text` both lead to
 * `game_friday_text.png`, so replacing that file changes the sale and the promotion alike.
 */
const webOnly = (name: string) => `res/backgrounds/web_only/${name}.png`;

/**
 * `gift_ready_json` becomes `res/animations/json/gift_ready.json`.
 */
const skeleton = (key: string) => `res/animations/json/${key.replace('_json', '')}.json`;

/**
 * `as const satisfies` verifies the groups and still keeps each key by name for `ResourceKey`. In
 * a group, a later line with the same key would silently replace what an earlier `files` call
 * produced.
 */
const landscape = {
  base_files: {
    ...files(sheet, 'match3_png', 'match3_frames_png', 'match3_particles_png', 'glow_png', 'first_level_png'),
    ui_0_png: 'res/ui_1080-0.png',
    ui_1_png: 'res/ui_1080-1.png',
    ui_2_png: 'res/ui_1080-2.png',
    ui_3_png: 'res/ui_1080-3.png',
    ...files(
      preloader,
      'preloader_progress',
      'preloader_progress_bar',
      'preloader_logo',
      'preloader_sparkle',
      'preloader_text_bg',
    ),
    preloader_bg: 'res/preloader/preloader_bg.jpg',
    preloader_button_blue: 'res/preloader/button_blue_big.png',
    preloader_button_green: 'res/preloader/button_green_big.png',
    match3_bg: 'res/backgrounds/match3_bg.jpg',
    ...files(background, 'regatta_event_bg', 'present_bg'),
    gifts_bg: background('bg_dialog_gifts'),
    animations_atlas: 'res/animations/all_animations.atlas',
    animations_png: 'res/animations/all_animations.png',
    // Also on the web, as host pages don't include skeletons.
    ...files(skeleton, 'gift_opening_json', 'gift_ready_json', 'piggy_json', 'chest_json', 'spidey_json'),
    doc_privacy: 'res/privacy_policy.html',
    doc_terms: 'res/terms_and_conditions.html',
  },
  secondary_files: {
    ...files(
      sheet,
      'match3_hidden_items_png',
      'match3_backings_png',
      'match3_wrappers_png',
      'match3_mouse_png',
      'match3_conveyers_png',
      'match3_sands_png',
      'gacha_png',
      'shop_png',
    ),
    maintenance_bg: background('maintenance_bg'),
  },
  dialog_files: {
    ...files(background, 'dialog_bg', 'dialog_bg_hard', 'dialog_bg_bonus', 'collection_bg'),
    theater_bg: background('theater_dw'),
  },
  event_files: {
    event_halloween_bg: background('event_halloween'),
    event_new_year_bg: background('event_new_year'),
    event_valentines_day_bg: background('event_valentines_day'),
    event_march_eight_bg: background('event_march_eight'),
    collection_event_bg: background('collection_event_bg'),
  },
  sale_files: {
    new_year_sale_2019_bg: background('new_year_sale_2019_bg'),
    black_friday_sale_bg: background('black_friday_sale'),
    ok_friday_sale_bg: webOnly('game_friday'),
    ok_friday_sale_text: webOnly('game_friday_text'),
    vk_friday_sale_bg: webOnly('vk_friday_sale'),
    vk_friday_sale_timer: webOnly('vk_friday_sale_timer'),
    vk_friday_sale_badge: webOnly('vk_friday_sale_badge'),
  },
  newbie_offer_files: {
    special_offer_newbie_png: 'res/special_offer_newbie_1080.png',
    special_offer_newbie: background('special_offer_newbie'),
  },
  promotion_files: {
    ok_game_friday_bg: webOnly('game_friday_dw'),
    ok_game_friday_logo: webOnly('game_friday_logo'),
    ok_game_friday_text: webOnly('game_friday_text'),
  },
} as const satisfies ResourceTable;

/** Added where the phone's portrait view exists: both orientations are then always listed. */
const portrait = {
  base_files: {
    match3_bg_vertical: 'res/backgrounds/match3_bg_vertical.jpg',
    vertical_0_png: 'res/vertical_1080-0.png',
    vertical_1_png: 'res/vertical_1080-1.png',
    vertical_gifts_bg: background('bg_dialog_gifts_vertical'),
  },
  secondary_files: { selfie_girl_vertical: background('selfie_girl_vertical') },
  dialog_files: {
    collection_bg_vertical: background('collection_bg_vertical'),
    theater_bg_vertical: background('theater_dw_vertical'),
  },
  event_files: { collection_event_bg_vertical: background('collection_event_bg_vertical') },
  sale_files: {
    new_year_sale_2019_bg_vertical: background('new_year_sale_2019_bg_vertical'),
    black_friday_sale_bg_vertical: background('black_friday_sale_vertical'),
    ok_friday_sale_bg_vertical: webOnly('game_friday_vertical'),
    vk_friday_sale_bg_vertical: webOnly('vk_friday_sale_vertical'),
    vk_friday_sale_badge_vertical: webOnly('vk_friday_sale_badge_vertical'),
  },
  newbie_offer_files: { special_offer_newbie_vertical: background('special_offer_newbie_vertical') },
  promotion_files: { ok_game_friday_bg_vertical: webOnly('game_friday_dw_vertical') },
} as const satisfies ResourceTable;

/**
 * The second table holds only additions and is no use without the first. Both have the same group
 * names, so they must be joined group by group: spreading one table over the other would replace
 * the whole landscape `base_files` with the few portrait ones. Within a group the keys don't
 * collide, as the portrait ones have names of their own.
 */
export const resolutionSpecificResources = {
  '1920x1080': landscape,
  '1920x1080_vertical': portrait,
} as const;

/** The pictures of text, one sheet for each language. */
export const textSprites: Readonly<Record<string, ResourceSet>> = Object.fromEntries(
  availableLocales.map((locale) => [locale, { text_png: `res/text_1080_${locale}.png` }]),
);

/**
 * Mirrors `sheet`: `match3_plist` becomes `res/match3_1080.plist`, beside `res/match3_1080.png`.
 * Change the two rules together, or a sheet and its frame list will no longer share a name.
 */
const frameList = (key: string) => `res/${key.replace('_plist', '')}_1080.plist`;

/** On the native build every sheet has its frame list in a file next to it. */
export const nativeOnlyFiles = {
  ui_0_plist: 'res/ui_1080-0.plist',
  ui_1_plist: 'res/ui_1080-1.plist',
  ui_2_plist: 'res/ui_1080-2.plist',
  ui_3_plist: 'res/ui_1080-3.plist',
  vertical_0_plist: 'res/vertical_1080-0.plist',
  vertical_1_plist: 'res/vertical_1080-1.plist',
  ...files(
    frameList,
    'match3_plist',
    'match3_frames_plist',
    'match3_particles_plist',
    'match3_hidden_items_plist',
    'match3_backings_plist',
    'match3_wrappers_plist',
    'match3_mouse_plist',
    'match3_conveyers_plist',
    'match3_sands_plist',
    'gacha_plist',
    'special_offer_newbie_plist',
    'shop_plist',
  ),
  ...Object.fromEntries(
    availableLocales.map((locale) => [`text_${locale}_plist`, `res/text_1080_${locale}.plist`]),
  ),
  progressive_reward_png: 'res/progressive_reward_1080.png',
  progressive_reward_plist: 'res/progressive_reward_1080.plist',
  font_ttf: 'res/fonts/rubik_black.woff2',
  ...files(
    skeleton,
    'daily_chest_change_json',
    'daily_chest_open_json',
    'daily_chest_select_json',
    'daily_reward_chest_json',
  ),
} as const satisfies ResourceSet;

/** The "*" stands for an encoding the device can play. */
export const universalResources = {
  sound_file: 'res/audio/sounds.*',
  level_music_loop: 'res/audio/level_music_loop.*',
  theater_level: 'res/audio/theater_level.*',
  theater_map: 'res/audio/theater_map.*',
} as const satisfies ResourceSet;

/**
 * Collects the keys of each group separately and then joins them. A plain `keyof` on the union of
 * the groups would give only the keys that all groups have in common, which here is none. For
 * `landscape` the result contains `dialog_bg` and `gacha_png`, but not group names such as
 * `dialog_files`.
 */
type KeysOf<Sets> = { [Name in keyof Sets]: keyof Sets[Name] }[keyof Sets];

/** Everything that has a file. Those of episodes contain the episode's number or name. */
export type ResourceKey =
  | KeysOf<typeof landscape>
  | KeysOf<typeof portrait>
  | keyof typeof nativeOnlyFiles
  | keyof typeof universalResources
  | 'text_png'
  | 'text_plist'
  | `${string}location_${string}_jpg`
  | `selfie_${string}_jpg`
  | `souvenir_${string}_png`;
