import type { bullet } from '#battle/bullet/bullet';
import { type SECTION_FIRE_OPPO, SECTION_FIRE_POS, type sectionfire } from '#battle/emitters/baseprop';
import type { firebase } from '#battle/emitters/firebase';
import type { baseentity } from '#battle/entity/baseentity';
import type { skillpart } from '#battle/entity/skillpart';
import { LiveList } from '#battle/world/livelist';

interface Call {
  valid: boolean;
  readonly fire: firebase;
  readonly section: sectionfire;
  readonly source: bullet | undefined;
  readonly target: baseentity | undefined;
  /** Milliseconds to the next emitter, and how many are still to come. */
  time: number;
  left: number;
}

/** Second stages that wait to begin: emitters called by bullets, or by the firing or end of another emitter. */
export class sectionqueue {
  readonly #calls = new LiveList<Call>();

  constructor(readonly part: skillpart) {}

  /** Calls a second stage, now or after its delay. A bullet that ends can only call one without a delay. */
  check(fire: firebase, trigger: SECTION_FIRE_OPPO, source?: bullet, target?: baseentity): void {
    const section = fire.prop.sectionFire;
    if (!section || section.sectionFireOppo !== trigger || section.tiggerCount <= 0) return;
    const call = {
      valid: true,
      fire,
      section,
      source,
      target,
      time: section.firstTiggerTime,
      left: section.tiggerCount,
    };
    if (call.time <= 0) this.#spawn(call);
    if (call.valid) this.#calls.add(call);
  }

  onTimer(dt: number): void {
    const calls = this.#calls.items;
    if (!calls.length) return;
    for (let i = calls.length - 1; i >= 0; i--) {
      const call = calls[i];
      call.time -= dt * 1000;
      if (call.source?.valid === false) call.valid = false;
      else if (call.time <= 0) this.#spawn(call);
    }
    this.#calls.sweep();
  }

  /** An attempt counts even if its chance fails. */
  #spawn(call: Call): void {
    const { fire, section, source } = call;
    const { part } = this;
    call.time += section.tiggerDelay;
    call.valid = --call.left > 0;
    if (!part.battle.random.isChanceHitRand(section.tiggerRate)) return;
    const place = this.#placeOf(call);
    if (!place || !section.prefab_fire) {
      call.valid = false;
      return;
    }
    const next = part.addFire(section.prefab_fire, section.sectionFireID, fire.skillData);
    if (!next) return;
    next.sectionFireCfg = { ...place, fireAngle: (source ?? part.bindEntity).angle };
    next.dmgFactor = (fire.dmgFactor * section.dmgFactor) / 10000;
  }

  /** Without a bullet, the second stage begins at the owner. */
  #placeOf({ section, source, target }: Call): { x: number; y: number } | null {
    const owner = this.part.bindEntity;
    if (!source || section.sectionFirePos === SECTION_FIRE_POS.绑定角色原点)
      return { x: owner.centerX, y: owner.centerY };
    if (section.sectionFirePos === SECTION_FIRE_POS.命中目标原点) {
      return target ? { x: target.centerX, y: target.centerY } : null;
    }
    return { x: source.x, y: source.y };
  }
}
