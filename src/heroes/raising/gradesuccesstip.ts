import { commondefine } from '#data/commondefine';
import type { petdata } from '#heroes/hero/petdata';
import { herorisen } from '#heroes/raising/herorisen';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/gradesuccesstip': gradesuccesstip;
  }
}

/** A hero has completed a grade. */
export class gradesuccesstip extends herorisen {
  override receive(hero: petdata): void {
    const { name } = hero.getBase();
    const grade = hero.getBigGrade();
    const before = hero.after({ grade: hero.getData().grade - commondefine.PET_GRADE_NEED_TIME });
    this.celebrate(hero, before, grade > 1 ? `${name}+${grade - 1}` : name, `${name}+${grade}`);
  }
}
