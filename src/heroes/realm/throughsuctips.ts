import { clientdb } from '#data/tables/clientdb';
import { petmanager } from '#heroes/hero/petmanager';
import { changesBy } from '#heroes/power/changes';
import { risen } from '#heroes/training/risen';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/actor/throughsuctips': throughsuctips;
  }
}

/** A tribulation is passed: the next stage begins. */
export class throughsuctips extends risen {
  override onLoad(): void {
    super.onLoad();
    this.redraw();
  }

  override redraw(): void {
    const db = clientdb.instance;
    const hero = petmanager.instance.getOnePosPet()!;
    const [before, now] = [hero.getLevel() - 1, hero.getLevel()].map((level) => {
      const row = db.getPetLvInfoByLv(level);
      return row ? db.getState(row.phase, row.stageBig, 0) : '';
    });
    this.tell(before, now, changesBy(db.getThoughInfoByLv(hero.throughLv), hero.grown.thoughLvAttr, true));
  }
}
