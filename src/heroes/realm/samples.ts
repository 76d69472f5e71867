import { ask } from '#data/ask';
import { clientdb } from '#data/tables/clientdb';
import { petmanager } from '#heroes/hero/petmanager';
import type { PetRecord } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

/** The training screen with a hero who has come so far, unknown to the servers. */
function stand(changes: Partial<PetRecord>): void {
  const hero = petmanager.instance.getOnePosPet()!;
  petmanager.instance.updatePet({ [hero.getID()]: { ...hero.getData(), ...changes } });
  scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.PET_TRAIN_VIEW);
}

/** The same before the next stage. */
function before(missing: Partial<Record<'breakLv' | 'throughLv' | 'through_time', number>>): void {
  const level = petmanager.instance.getOnePosPet()!.getLevel();
  const rows = clientdb.instance.rows('petlv');
  const next = rows.find((row) => row.level > level && row.stageSmall === 1)!;
  stand({
    level: next.level - 1,
    curpercent: rows[next.level - 2].times,
    breakLv: next.condition1 - (missing.breakLv ?? 0),
    throughLv: next.condition2 - (missing.throughLv ?? 0),
    through_time: missing.through_time ?? 0,
  });
}

const cooling = () => before({ throughLv: 1, through_time: ask.serverTime() + 3599 });

export default {
  'realm/breakthrough': () => before({ breakLv: 5, throughLv: 1 }),
  'realm/tribulation': () => before({ throughLv: 1 }),
  'realm/cooling': cooling,
  'realm/last': () => {
    const last = clientdb.instance.rows('petlv').at(-1)!;
    stand({ level: last.level, curpercent: last.times, breakLv: last.condition1, throughLv: last.condition2 });
  },
  'prefab/actor/usecditemtips': () => {
    cooling();
    tipsmanager.instance.showTip('prefab/actor/usecditemtips');
  },
  'prefab/actor/usethoughtitemtips': () =>
    tipsmanager.instance.showTip('prefab/actor/usethoughtitemtips', (index: number) => console.log(index)),
} satisfies Samples;
