import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { counted } from '#data/records/counted';
import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import { type AttributeMap, addAttr, initAttr, valuesByID } from '#heroes/power/attributes';
import { Server } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** Attributes that a rate raises, each with its rate. */
const raised = [
  [1, 101],
  [2, 201],
  [3, 301],
  [1030, 1031],
  [1008, 1009],
  [1012, 1017],
  [1013, 1018],
  [1014, 1019],
  [1015, 1020],
  [1016, 1021],
] as const;

const SPEED = 'ATTR_1030';

/** What the two halves of the fight point count: base values with their weights, and the attributes that raise them. */
const halves = [
  {
    base: { 2: 26, 1012: 3, 1013: 3, 1014: 3, 1015: 3, 1016: 3 },
    rates: [
      1002, 1003, 1005, 1007, 1022, 1024, 1026, 1028, 1034, 1035, 1036, 1037, 1038, 1039, 1040, 1041, 1042, 1043, 1044,
    ],
  },
  { base: { 1: 1, 1008: 55, 3: 55 }, rates: [1001, 1004, 1006, 1010, 1011, 1023, 1025, 1027, 1029, 1031, 1032, 1033] },
];

interface Hero {
  /** What each way of growing has added. */
  readonly grown: Readonly<Record<string, AttributeMap>>;
  getPower(): number;
  getSumAttr(): AttributeMap;
}

/** Sums up attributes and values them as one number, the fight point. */
export class petcalculatemanager {
  static readonly instance = new petcalculatemanager();

  readonly #sources: (() => AttributeMap)[] = [];
  /** The protagonist, given by the hero store. */
  protagonist: () => Hero | undefined = () => undefined;
  /** The protagonist's power when it was last looked at. */
  #power = 0;

  constructor() {
    onRoleEnd(() => {
      this.#power = 0;
    });
  }

  /**
   * What a feature adds to every hero, as a whole map; told in its `register.ts`. It is counted anew after changes in the
   * stores (`owned`, `ownedrecord`) or the role's level that it was counted from.
   */
  addSource(count: () => AttributeMap): void {
    this.#sources.push(counted(count));
  }

  /** The sum for a hero; the hero itself keeps it. */
  getAttr({ grown }: Pick<Hero, 'grown'>): AttributeMap {
    const sum = initAttr();
    for (const way of Object.values(grown)) addAttr(sum, way);
    for (const source of this.#sources) addAttr(sum, source());
    sum[SPEED] += setting('pet_effect_speed_start');
    for (const [id, rate] of raised) {
      sum[`ATTR_${id}`] = Math.floor(sum[`ATTR_${id}`] * (1 + sum[`ATTR_${rate}`] / 10000));
    }
    return sum;
  }

  getFightPointByAttr(map: AttributeMap): number {
    const weights = clientdb.instance.getData('effecttype');
    let points = 0;
    for (const { base, rates } of halves) {
      let value = 0;
      for (const [id, weight] of Object.entries(base)) value += weight * map[`ATTR_${id}`];
      let factor = 1;
      for (const id of rates) factor += (map[`ATTR_${id}`] * (weights?.[id]?.factor ?? 0)) / 1000000;
      points += value * factor;
    }
    return Math.floor(points);
  }

  /** Shows how the power has changed since the last call and tells the servers; `silent`: the player isn't told. */
  checkAttrTip(silent = false): void {
    const hero = this.protagonist();
    if (!hero) return;
    const [oldValue, value] = [this.#power, hero.getPower()];
    if (value === oldValue) return;
    this.#power = value;
    Server.Player.tellPower(value, valuesByID(hero.getSumAttr()));
    if (silent) return;
    const title = text(101033);
    tipsmanager.instance.showAttrChangeTip({ title, oldValue, value, addValue: value - oldValue }, []);
    eventmanager.getInstance().emit(UI_EVT.PLAYER_UPDATE_MSG);
  }
}
