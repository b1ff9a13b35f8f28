/**
 * One step of a cascade: its chains go off one after another, each with the effect of its kind, then its pieces
 * leave. A crystal's chain holds back the chains after it until it has played.
 */
import { log } from '../../../../engine';
import { AudioManager, audioManager } from '../../../assets/audio_manager';
import { Chain } from '../../model/matches/chain';
import { pause } from '../clock';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { timing } from '../timing';
import { animateChainExplosion } from './chains/chain_explosion';
import { animateElementExplosions } from './element_explosions';

const { match_1, match_2, match_3, match_4, match_5 } = AudioManager.sounds;
const matchSounds = [match_1, match_2, match_3, match_4, match_5] as const;

/** The pitch rises with every step of a move, up to the last sound. */
function playSoundForMatch({ level }: Match3ElementsLayer): void {
  audioManager.playSound(matchSounds[level.matchNumber - 1] ?? match_5);
}

/** Resolves when every chain has ended. */
export async function animateMatchedElements(
  view: Match3ElementsLayer,
  chains: readonly Chain[],
): Promise<void> {
  playSoundForMatch(view);
  const { matchedChainDelta, matchedChainMaxDuration } = timing;
  const stagger = Math.min(matchedChainDelta, matchedChainMaxDuration / chains.length) / 1000;
  const animatedCells = new Set<number>();
  const play = async (chain: Chain, slot: number): Promise<void> => {
    await pause(view, slot * stagger);
    await animateChainExplosion(view, chain);
    await animateElementExplosions(view, chain, animatedCells);
  };
  const start = (some: readonly Chain[]) =>
    some.map((chain, slot) => play(chain, slot).catch((error) => report(chain, error)));

  const blocking = chains.findIndex(({ type }) => Chain.blockingTypes.includes(type));
  const early = start(blocking < 0 ? chains : chains.slice(0, blocking + 1));
  if (early.length < chains.length) await early.at(-1);
  await Promise.all([...early, ...start(chains.slice(early.length))]);
}

/** An error in an effect must not stop the board. */
function report(chain: Chain, error: unknown): void {
  log.error(`The chain ${chain.typeName()} could not be shown`, error);
}
