import { ask } from '#data/ask';
import { clientdb } from '#data/tables/clientdb';
import { petmanager } from '#heroes/hero/petmanager';
import type { PetRecord } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const tips = tipsmanager.instance;

/** Opens the training screen after these changes to the hero, of which the servers don't know. */
function stand(changes: Partial<PetRecord>): void {
  const hero = petmanager.instance.getOnePosPet()!;
  petmanager.instance.updatePet({ [hero.getID()]: { ...hero.getData(), ...changes } });
  scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.PET_TRAIN_VIEW);
}

/** The same right before the next stage: the tribulation is missing, and what `missing` names. */
function before(missing: { breaks?: number; seconds?: number } = {}): void {
  const { level, condition1, condition2 } = nextStage();
  stand({
    level: level - 1,
    curpercent: clientdb.instance.getPetLvInfoByLv(level - 1)!.times,
    breakLv: condition1 - (missing.breaks ?? 0),
    throughLv: condition2 - 1,
    through_time: missing.seconds ? ask.serverTime() + missing.seconds : 0,
  });
}

/** Always the same one, whatever was shown before. */
const nextStage = () => clientdb.instance.rows('petlv').filter((row) => row.stageSmall === 1)[3];

export default {
  'realm/breakthrough': () => before({ breaks: 5 }),
  'realm/tribulation': () => before(),
  'realm/cooling': () => before({ seconds: 3599 }),
  'realm/last': () => {
    const { level, times, condition1, condition2 } = clientdb.instance.rows('petlv').at(-1)!;
    stand({ level, curpercent: times, breakLv: condition1, throughLv: condition2 });
  },
  'prefab/actor/throughsuctips': () => {
    const { level, condition1, condition2 } = nextStage();
    stand({ level, curpercent: 0, breakLv: condition1, throughLv: condition2 });
    tips.showTip('prefab/actor/throughsuctips');
  },
  'prefab/actor/usecditemtips': () => {
    before({ seconds: 3599 });
    tips.showTip('prefab/actor/usecditemtips');
  },
  'prefab/actor/usethoughtitemtips': () => tips.showTip('prefab/actor/usethoughtitemtips', console.log),
} satisfies Samples;
