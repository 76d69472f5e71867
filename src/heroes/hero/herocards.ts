import type { Row } from '#data/tables/tables';

/** Cards that stand for any hero of a quality tell it in their ids, and a camp; this one means all camps. */
const ALL_CAMPS = 4;
const FAMILY = 499;

export const isHeroCard = (itemID: number): boolean => Math.floor(itemID / 100) === FAMILY;

/** Whether a card, or a hero's own row, asks for such a hero. */
export function asksFor(material: number, { ID, baseQuality, camp }: Pick<Row<'pet'>, 'ID' | 'baseQuality' | 'camp'>) {
  if (!isHeroCard(material)) return material === ID;
  const [quality, wanted] = [Math.floor(material / 10) % 10, material % 10];
  return baseQuality === quality && (wanted === ALL_CAMPS || wanted === camp);
}

/** Whether a card may be given where another one is asked for: of the same quality, and one of them means all camps. */
export function replaces(given: number, asked: number): boolean {
  const isSameFamily = isHeroCard(asked) && Math.floor(given / 10) === Math.floor(asked / 10);
  return given === asked || (isSameFamily && [given % 10, asked % 10].includes(ALL_CAMPS));
}
