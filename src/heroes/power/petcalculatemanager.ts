import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { counted } from '#data/records/counted';
import { onRoleEnd } from '#data/records/roleend';
import { requests } from '#data/requests';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import { type AttributeMap, type AttributesByID, addAttr, initAttr, valuesByID } from '#heroes/power/attributes';
import { fightPoint } from '#heroes/power/fightpoint';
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
  /** Returns the protagonist; set in `src/heroes/hero/register.ts`. */
  protagonist: () => Hero | undefined = () => undefined;
  /** The protagonist's power at the last `checkAttrTip`. */
  #power = 0;

  constructor() {
    onRoleEnd(() => {
      this.#power = 0;
    });
    // While a request waits, its sender calls `checkAttrTip` after the answer.
    const look = () => this.#power && !requests.waiting.length && this.checkAttrTip();
    eventmanager.getInstance().on(UI_EVT.RECORDS_TOLD, look, this);
  }

  /**
   * Adds a function for the attributes that a feature gives every hero; called in its `register.ts`. The function is
   * called again after changes in the stores (`owned`, `ownedrecord`) or the role's level that it has read.
   */
  addSource(count: () => AttributeMap): void {
    this.#sources.push(counted(count));
  }

  /** Computes the sum for a hero, who caches it. */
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
    return fightPoint(map, (id) => weights?.[id]?.factor);
  }

  /** Fight points that these attributes would add to the protagonist. */
  gainOf(attributes: AttributesByID): number {
    const hero = this.protagonist();
    if (!hero) return 0;
    const grown = { ...hero.grown, more: initAttr(attributes) };
    return this.getFightPointByAttr(this.getAttr({ grown })) - hero.getPower();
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
