import type { baseentity } from '#battle/entity/baseentity';

export interface BuffRef {
  readonly buffID: number;
  readonly buffLevel: number;
}

const known = new Map<string, BuffRef>();

/** "7+1", as tables name a level of a buff. */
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

/** The same, each by its chance in ten-thousandths; one without a chance always comes. */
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
