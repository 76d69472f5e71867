import type { Instruments } from '#battle/picks/arsenal';
import type { BeastRecord } from '#battle/role/animal';
import { clientdb } from '#data/tables/clientdb';

const db = clientdb.instance;

/** The beasts that run along, and the stages from which they do. */
const beasts = [
  { code: 'animal_001', beast: 101, pos: 1, from: 12 },
  { code: 'animal_003', beast: 103, pos: 2, from: 25 },
];
/** Stages until a beast has another star. */
const STAR = 15;

export const beastsAt = (stage: number): BeastRecord[] =>
  beasts
    .filter(({ from }) => from <= stage)
    .map(({ code, beast, pos, from }) => {
      const star = Math.min(Math.floor((stage - from) / STAR), 5);
      return { code, pos, skill: db.getAnlStarById(beast, star)!.skill };
    });

/** From these stages on a player owns the instruments of a quality. */
const owned: Readonly<Record<number, number>> = { 3: 1, 4: 4, 5: 11, 6: 21, 8: 41 };
/** The first instrument stays in the first slot. */
const FIRST = 233001;

/** What a player has placed by a stage: the best in each open slot. */
export function arsenalAt(stage: number): Instruments {
  const all = db.rows('faqi').filter(({ quality }) => owned[quality] <= stage);
  const has = new Set(all.map(({ id }) => id));
  const slots = (kind: number) => {
    const best = all.filter(({ faqiType }) => faqiType === kind).sort((a, b) => b.quality - a.quality || a.id - b.id);
    const placed = [...best.filter(({ id }) => id === FIRST), ...best.filter(({ id }) => id !== FIRST)];
    return Object.fromEntries(placed.map(({ id }, i) => [i + 1, id]));
  };
  return {
    getFaQiByType: slots,
    getFaQiSlotIsUnlock: (kind, slot) => (db.getData('faqiSlot')?.[kind]?.[slot]?.openMap ?? stage) < stage,
    getUnuseDataByTp: () => [],
    getFaqiData: (id) => {
      const { faqiSkill1, faqiSkill2, faqiBuff } = db.getData('faqiStarLv')![id][0];
      return { curSkillId: faqiSkill1 || faqiSkill2, buff: faqiBuff };
    },
    getGuideLv: (group) => {
      const row = db.getData('faqiguide')![group];
      const members = ([1, 2, 3, 4, 5, 6] as const).map((n) => row[`faqiID${n}`]).filter((id) => id > 0);
      return members.every((id) => has.has(id)) ? 0 : -1;
    },
  };
}
