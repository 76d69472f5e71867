import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { effectsOf, initAttr, sumByID } from '#heroes/power/attributes';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import type { Growth } from '#net/link/protocol';
import type { Player, System } from './player';

const db = clientdb.instance;

type Level = Row<'wuxueEffect1'> | Row<'wuxueEffect2'> | Row<'wuxueSkill1'> | Row<'wuxueSkill2'>;

interface Art<R extends Level> {
  levels: R[];
  /** The level that the player has. */
  level: number;
  /** Fight points of a level. */
  worth: number;
}

function artsOf<R extends Level>(rows: R[]): Art<R>[] {
  const worth = (row: R) => petcalculatemanager.instance.getFightPointByAttr(initAttr(effectsOf(row)));
  return [...new Set(rows.map(({ wuxueId }) => wuxueId))].map((id) => {
    const levels = rows.filter(({ wuxueId }) => wuxueId === id);
    return { levels, level: 0, worth: worth(levels[0]) };
  });
}

/** Inner methods, techniques, ultimate and divine skills. */
export class Arts implements System {
  readonly #methods = artsOf(db.rows('wuxueEffect1'));
  readonly #techniques = artsOf(db.rows('wuxueEffect2'));
  readonly #ultimates = artsOf(db.rows('wuxueSkill1'));
  readonly #divines = artsOf(db.rows('wuxueSkill2'));

  constructor(readonly hero: Growth) {}

  grow(player: Player): boolean {
    if (!player.opens(110001)) return false;
    for (const art of this.#methods) if (this.hero.level >= art.levels[0].conditionPetLv) art.level ||= 1;
    let grew = this.#raise(player, this.#methods, 3101);
    if (player.opens(110003)) {
      const isTaught = (art: Art<Row<'wuxueEffect2'>>) => this.hero.body.bodyId >= art.levels[0].conditionRefiningLv;
      for (const art of this.#techniques) if (isTaught(art)) art.level ||= 1;
      grew = this.#raise(player, this.#techniques, 3102) || grew;
    }
    if (player.opens(110004)) {
      for (const art of this.#ultimates) {
        const { unlockItem, unlockItemNum } = art.levels[0];
        if (!art.level && player.raise([{ itemId: unlockItem, need: unlockItemNum }], 3103)) art.level = 1;
      }
      grew = this.#raise(player, this.#ultimates) || grew;
    }
    for (const art of this.#divines) {
      const needed = art.levels[0].needSkillId.map((id) => this.#ultimates[id - 3001].level);
      const isOpen = player.opens(110005) && Math.min(...needed) > 0;
      if (isOpen && !art.level) player.did(3104);
      art.level = isOpen ? Math.ceil(needed.reduce((sum, level) => sum + level) / needed.length) : 0;
    }
    return grew;
  }

  /** Raises first the art that gives most for its price. */
  #raise(player: Player, arts: Art<Exclude<Level, Row<'wuxueSkill2'>>>[], mission?: number): boolean {
    for (let grew = false; ; grew = true) {
      const next = arts
        .filter((art) => art.level && art.level < art.levels.length)
        .sort((a, b) => a.levels[a.level].ItemNum / a.worth - b.levels[b.level].ItemNum / b.worth)
        .find(({ levels, level }) => {
          const { ItemId: itemId, ItemNum: need } = levels[level];
          return player.raise([{ itemId, need }], mission);
        });
      if (!next) return grew;
      next.level++;
    }
  }

  /** Notes for a skill that is learned and can still rise. */
  notes(player: Player): number | undefined {
    const learned = this.#ultimates.filter(({ levels, level }) => level && level < levels.length);
    return learned.length ? player.draw(learned).levels[1].ItemId : undefined;
  }

  attributes() {
    const all: Art<Level>[] = [...this.#methods, ...this.#techniques, ...this.#ultimates, ...this.#divines];
    return initAttr(sumByID(...all.map((art) => effectsOf(art.levels[art.level - 1]))));
  }
}
