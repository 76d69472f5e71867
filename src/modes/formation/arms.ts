import { DIVINE } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { specialequipmanager } from '#equipment/special/specialequipmanager';
import { wuxuemanager } from '#growth/arts/wuxuemanager';
import { features } from '#main/features';
import type { soldiercfg } from '#modes/formation/soldiercfg';

const db = clientdb.instance;
const arts = wuxuemanager.instance;

type Skill = Row<'skill'>;

/** What a hero strikes with. Its name, picture and shape are those of the same skill in the stages. */
export interface Arms {
  readonly instruments: readonly { readonly row: Row<'faqi'>; readonly skill: Skill }[];
  /** They come in turn. */
  readonly arts: readonly Skill[];
  readonly beasts: readonly { readonly row: Row<'animalinfo'>; readonly skill: Skill }[];
  /** Skills of his own weapon, which replace the first strike and the first art of a fight. */
  readonly opening: { readonly strike?: Row<'skillnew'>; readonly art?: Row<'skillnew'> };
}

/** For a hero without instruments, flying swords; without arts, 一剑开天. */
const FIRST_INSTRUMENT = 233_001;
const FIRST_ART = 3001;

function artOf(id: number): Skill {
  const row = id < DIVINE ? arts.getJueJiConfigData(id, 1) : arts.getShenGongConfigData(id, 1);
  return db.getSkillByCfgID(row?.skillID ?? 0)!;
}

/** The art that comes after `used` others. */
export function artAfter({ arts, opening: { art } }: Arms, used: number): Skill {
  const own = arts[used % arts.length];
  return used || !art ? own : { ...own, name: art.name, folder: 'skillicon', icon: art.code };
}

export function armsOf({ petID, gear, role }: soldiercfg): Arms {
  const instruments = gear?.instruments.length ? gear.instruments : [FIRST_INSTRUMENT];
  const known = (role ? (role.fightSkill?.wuxue ?? []) : features.wuxue()).filter(({ id }) => id > 0);
  const special = (type: 1 | 2) => {
    const id = specialequipmanager.instance.getSkillIDByBaseID(petID, type, { star: gear?.star ?? 0 });
    return id ? db.getData('skillnew')?.[id] : undefined;
  };
  return {
    opening: { strike: special(1), art: special(2) },
    instruments: instruments.map((id) => {
      const row = db.getData('faqi')![id];
      return { row, skill: db.getSkillByCfgID(db.getData('faqiStarLv')![id][0].faqiSkill1)! };
    }),
    arts: (known.length ? known : [{ id: FIRST_ART }]).map(({ id }) => artOf(id)),
    beasts: (gear?.beasts ?? []).map(({ ID, star }) => ({
      row: db.getData('animalinfo')![ID],
      skill: db.getSkillByCfgID(db.getAnlStarById(ID, star)?.skill ?? 0)!,
    })),
  };
}
