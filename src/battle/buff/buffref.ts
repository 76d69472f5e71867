import type { baseentity } from '#battle/entity/baseentity';

export interface BuffRef {
  readonly buffID: number;
  readonly buffLevel: number;
}

const known = new Map<string, BuffRef>();

/** Reads "7+1", which in tables means level 1 of buff 7. */
export function buffRef(text: string): BuffRef {
  let ref = known.get(text);
  if (!ref) {
    const [buffID, buffLevel] = text.split('+').map(Number);
    ref = { buffID, buffLevel };
    known.set(text, ref);
  }
  return ref;
}

/** Applies buffs to a fighter. */
export function applyBuffs(target: baseentity, refs: readonly string[], source: baseentity): void {
  for (const text of refs) {
    const { buffID, buffLevel } = buffRef(text);
    target.buffPart.trigBuff(buffID, buffLevel, source);
  }
}

/** Like `applyBuffs`, but each has a chance in ten-thousandths; without one it always comes. */
export function rollBuffs(
  target: baseentity,
  refs: readonly string[],
  rates: readonly number[],
  source: baseentity,
): void {
  for (let i = 0; i < refs.length; i++) {
    if (!target.battle.random.isChanceHitRand(rates[i] ?? 10000)) continue;
    const { buffID, buffLevel } = buffRef(refs[i]);
    target.buffPart.trigBuff(buffID, buffLevel, source);
  }
}
