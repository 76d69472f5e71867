import { ENEMY_POS, SOLDIER_SIDE } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { CheckKind } from '#modes/formation/battlerecords';
import type { FightEvent } from '#modes/formation/fight/events';
import type { FormationBattle } from '#modes/formation/formationmode';
import type { soldiercfg } from '#modes/formation/soldiercfg';

const manager = battlemanager.instance;
const isOurs = (place: number) => place > 0 && place < ENEMY_POS;

/** Collects what servers and popups need to know, in the order in which the player sees it. */
export class battlereport {
  #bigRound = 0;
  #round = 0;
  #wave = 0;
  /** What each side has done in this big round. */
  #totals = [newTotals(), newTotals()];

  constructor(readonly battle: FormationBattle) {}

  tell(event: FightEvent): void {
    const { battleType } = this.battle;
    switch (event.kind) {
      case 'round':
        this.#round = event.round;
        break;
      case 'wave':
        this.#wave = event.wave;
        break;
      case 'skill':
      case 'art':
        if (isOurs(event.by)) this.#check(event.by, event.kind === 'art' ? CheckKind.ART : CheckKind.SKILL, 1);
        break;
      case 'hurt':
        this.#hurt(event);
        break;
      case 'heal':
        this.#totals[isOurs(event.at) ? 0 : 1].cureValue += event.amount;
        break;
      case 'end':
        this.#endRound(event.won);
        break;
    }
    if (event.kind !== 'hurt' || !event.falls) return;
    const side = isOurs(event.at) ? SOLDIER_SIDE.OUR : SOLDIER_SIDE.ENEMY;
    manager.setDeadPetList(battleType, this.#bigRound, side, this.at(event.at)?.petID ?? 0);
    if (isOurs(event.at)) this.#check(event.at, CheckKind.FALLEN, this.#round);
  }

  /** Who stands at a place of the fight. */
  at(place: number): soldiercfg | undefined {
    const { ourFightList, enemyFightList } = this.battle;
    if (isOurs(place)) return ourFightList[this.#bigRound]?.[0];
    const team = enemyFightList[Math.max(this.#bigRound, this.#wave)] ?? [];
    return team.length === 1 ? team[0] : team.find(({ battlePos }) => battlePos === place);
  }

  #hurt({ by, at, damage, how }: FightEvent<'hurt'>): void {
    const [struck, other] = isOurs(at) ? [0, 1] : [1, 0];
    this.#totals[struck].hurtValue += damage;
    this.#totals[other].atkValue += damage;
    if (isOurs(by)) this.#check(by, how === 'art' ? CheckKind.ART_HURT : CheckKind.SKILL_HURT, damage);
  }

  #check(place: number, kind: CheckKind, value: number): void {
    const { teamPos = 1 } = this.at(place) ?? {};
    manager.setCheckInfo(this.battle.battleType, teamPos, kind, value);
  }

  #endRound(won: boolean): void {
    const { battleType } = this.battle;
    manager.setBigRoundResult(battleType, this.#bigRound, won);
    for (const [i, place] of [1, ENEMY_POS + 1].entries()) {
      const fighter = this.at(place);
      if (fighter?.gear) manager.addPetResult(battleType, this.#bigRound, fighter.battlePos, this.#totals[i]);
    }
    this.#bigRound++;
    this.#wave = 0;
    this.#totals = [newTotals(), newTotals()];
  }
}

const newTotals = () => ({ atkValue: 0, cureValue: 0, hurtValue: 0 });
