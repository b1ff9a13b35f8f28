/** Presets that play together at one point, in the order in which they are drawn. */
import type { PresetName } from './presets';

/**
 * Reordering a list changes what lies on top: `projectile` begins with its shade, so the two
 * trails are drawn over it. `satisfies` rejects a name that is not a preset, while `as const`
 * keeps the lists exact and unchangeable for the type check. Not every preset belongs to a set;
 * `coins_glow`, for one, does not.
 */
export const particleSetData = {
  arrow_horizontal: ['arrow_horizontal_front'],
  arrow_vertical: ['arrow_vertical_front'],
  arrow_projectile: ['arrow_projectile_projectile', 'arrow_projectile_shadow'],
  balloon: ['balloon_1', 'balloon_2'],
  big_explosion: ['big_explosion_3', 'big_explosion_2', 'big_explosion_1'],
  create_balloon: ['create_balloon_front'],
  create_crystal: [
    'create_crystal_4_front',
    'create_crystal_2_front',
    'create_crystal_5_front',
    'create_crystal_1_front',
    'create_crystal_3_front',
  ],
  create_horizontal_arrow: ['create_horizontal_arrow_right_front', 'create_horizontal_arrow_left_front'],
  create_vertical_arrow: ['create_vertical_arrow_top_front', 'create_vertical_arrow_bottom_front'],
  create_dirt: ['create_dirt_light', 'create_dirt_dark'],
  crystal_projectile: ['crystal_projectile_front', 'crystal_projectile_back'],
  explosion: ['explosion_front'],
  fountain: ['fountain_drops', 'fountain_sprinkler'],
  goal_projectile: ['goal_projectile_2', 'goal_projectile_back', 'goal_projectile_1'],
  projectile: ['projectile_back', 'projectile_2', 'projectile_1'],
  star_explode_big: ['star_explode_big_lines', 'star_explode_big_sparks', 'star_explode_big_waves'],
  star_explode_small: ['star_explode_small_waves', 'star_explode_small_sparks'],
  star_projectile_big: ['star_projectile_big_front', 'star_projectile_big_galo'],
  star_projectile_small: ['star_projectile_small_front'],
} as const satisfies Record<string, readonly PresetName[]>;

/**
 * No set shares its name with a preset: `explosion` is a set and `explosion_front` its preset. The
 * type check therefore catches one being passed for the other.
 */
export type ParticleSetName = keyof typeof particleSetData;
