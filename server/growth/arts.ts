// Martial arts: the four tiers have a module each and much in common.
import type { ArtRecord } from '#net/link/protocol';
import { Belongings } from '#server/base/belongings';
import type { Role } from '#server/base/role';
import { demandLevel, demandOpen, rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';

type Table = 'wuxueeffect1' | 'wuxueeffect2' | 'wuxueskill1';

/** The arts of a tier that each role knows, by id. */
class Arts extends Belongings<ArtRecord> {
  constructor(
    module: string,
    readonly table: Table,
    readonly gate: number,
    /** Arts that the hero has learned automatically at a level. */
    readonly taught: (level: number) => number[] = () => [],
  ) {
    super(
      () => Object.fromEntries(taught(1).map((id) => [id, { level: 1 }])),
      (role, changed) => role.tell(module, 'onUpdate', changed),
    );
  }

  teach(role: Role, level: number): void {
    for (const id of this.taught(level)) if (!this.of(role)[id]) this.put(role, id, { level: 1 });
  }

  levelUp(role: Role, id: number): object {
    demandOpen(role, this.gate);
    const level = this.get(role, id).level + 1;
    const row = rowOf(this.table, { wuxueId: id, lv: level }, 'insufficient_conditions');
    demandLevel(role, row.conditionRoleLv);
    role.pay([[row.ItemId, row.ItemNum]]);
    this.change(role, id, { level });
    return {};
  }

  /** Raises all arts that the role knows to a level, or to their highest one. */
  train(role: Role, level: number): void {
    for (const id of Object.keys(this.of(role)).map(Number)) {
      const top = rows(this.table).findLast((row) => row.wuxueId === id)!.lv;
      this.change(role, id, { level: Math.min(level, top) });
    }
  }
}

/** Inner methods, taught by the realm. */
export const methods = new Arts('WuxueEffect1', 'wuxueeffect1', 110001, (realm) =>
  rows('wuxueeffect1').flatMap((row) => (row.lv === 1 && row.conditionPetLv <= realm ? row.wuxueId : [])),
);
/** Techniques, taught by the body. */
export const techniques = new Arts('WuxueEffect2', 'wuxueeffect2', 110003, (body) =>
  rows('wuxueeffect2').flatMap((row) => (row.lv === 1 && row.conditionRefiningLv <= body ? row.wuxueId : [])),
);
/** Ultimate skills, each learned from its scroll. */
export const ultimates = new Arts('WuxueSkill1', 'wuxueskill1', 110004);

/** Divine skills; their levels are those of the ultimate skills that they stand on. */
export const divines = new Belongings<ArtRecord>(
  () => ({}),
  (role, changed) => role.push('WuxueSkill2', 'onUpdate', changed),
);

/** The level that an ultimate or divine skill has in battle. */
export function skillLevel(role: Role, id: number): number {
  const needed = rows('wuxueskill2').find((row) => row.wuxueId === id)?.needSkillId ?? [id];
  const levels = needed.map((one) => ultimates.of(role)[one]?.level ?? 0);
  return Math.ceil(levels.reduce((sum, level) => sum + level, 0) / levels.length);
}
