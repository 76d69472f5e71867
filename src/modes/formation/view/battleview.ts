import { battlemanager } from '#modes/formation/battlemanager';
import type { FightEvent } from '#modes/formation/fight/events';
import type { FormationBattle } from '#modes/formation/formationmode';
import { battlereport } from '#modes/formation/view/battlereport';
import { playback } from '#modes/formation/view/playback';
import { baseview } from '#ui/views/baseview';

const manager = battlemanager.instance;

/** Plays a formation battle, which was decided before it began. */
export class battleview extends baseview {
  #battle: FormationBattle | undefined;
  #playback: playback | undefined;

  /** Again for the next battle, if one follows without a way home. */
  override receive(): void {
    const battle = manager.getBattleConfig();
    if (!battle || battle === this.#battle) return;
    this.#battle = battle;
    const report = new battlereport(battle);
    this.#playback = new playback(battle.fought, {
      enter() {},
      see: (event: FightEvent) => report.tell(event),
      over: () => (battle.fought.won ? manager.onWin(battle) : manager.onFail(battle)),
    });
  }

  skip(): void {
    this.#playback?.skip();
  }

  override update(dt: number): void {
    this.#playback?.step(dt);
  }

  /** Whoever leaves by another way has left the battle too. */
  override onDestroy(): void {
    if (this.#battle === manager.getBattleConfig()) manager.leave();
    super.onDestroy();
  }
}
