import { INSTRUMENT_ESSENCE } from '#data/goods';
import { instruments, qualityOf, tints } from './balance/instruments';
import { table } from './balance/table';

/** Essence that the player gets for another draw of a complete instrument, by quality. */
const essence: Record<number, number> = { 3: 30, 4: 40, 5: 50, 6: 60, 8: 80 };

export default table(
  { int: 'id quality faqiType faqiCamp invertItem invertNum', string: 'name icon instruction' },
  () =>
    instruments.map((one) => ({
      id: one.id,
      name: one.name,
      icon: `faqi_${one.icon}@${tints[one.school]}`,
      instruction: one.text,
      quality: qualityOf(one),
      faqiType: one.active ? 1 : 2,
      faqiCamp: one.school,
      invertItem: INSTRUMENT_ESSENCE,
      invertNum: essence[qualityOf(one)],
    })),
);
