import type { Row } from '#data/tables/tables';

/** Cards for any hero of a quality have the id 499, then the quality, then the camp; this one means all camps. */
const ALL_CAMPS = 4;
const FAMILY = 499;

export const isHeroCard = (itemID: number): boolean => Math.floor(itemID / 100) === FAMILY;

/** Whether such a hero can be given for a material: his own id, or a card that fits him. */
export function asksFor(material: number, { ID, baseQuality, camp }: Pick<Row<'pet'>, 'ID' | 'baseQuality' | 'camp'>) {
  if (!isHeroCard(material)) return material === ID;
  const [quality, wanted] = [Math.floor(material / 10) % 10, material % 10];
  return baseQuality === quality && (wanted === ALL_CAMPS || wanted === camp);
}

/** Whether one card can be given instead of another: both have the same quality, and one of them means all camps. */
export function replaces(given: number, asked: number): boolean {
  const isSameFamily = isHeroCard(asked) && Math.floor(given / 10) === Math.floor(asked / 10);
  return given === asked || (isSameFamily && [given % 10, asked % 10].includes(ALL_CAMPS));
}
