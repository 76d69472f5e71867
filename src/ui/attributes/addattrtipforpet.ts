import {
  type AttributeGroup,
  type Attributes,
  addattrtip,
  attributeRows,
  USUAL_DAMAGE,
} from '#ui/attributes/addattrtip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/addattrtipforpet': addattrtipforpet;
  }
}

const CRITICAL_DAMAGE = 1005;

const between = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);
const groups: [title: number, ids: number[]][] = [
  [400986, [1, 2, 3]],
  [400987, between(1012, 1016)],
  [400988, [1008, ...between(1001, 1007), 1010, 1011, ...between(1022, 1029)]],
  [400989, [1030, ...between(1032, 1044), ...between(2001, 2003)]],
];

/** The attributes of the player's own hero, under four titles. */
export class addattrtipforpet extends addattrtip {
  protected override groups(attributes: Attributes): AttributeGroup[] {
    const value = (id: number) => (attributes[`ATTR_${id}`] ?? 0) + (id === CRITICAL_DAMAGE ? USUAL_DAMAGE : 0);
    return groups.map(([title, ids]) => ({ title, rows: attributeRows(ids.map((id) => [id, value(id)])) }));
  }
}
