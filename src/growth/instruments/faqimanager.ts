import { battleMode } from '#battle/entry/battlemode';
import { levelmanager } from '#battle/mainline/levelmanager';
import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import { counted } from '#data/records/counted';
import { localstoragemanager } from '#data/records/localstoragemanager';
import { owned } from '#data/records/owned';
import { ownedrecord } from '#data/records/ownedrecord';
import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';
import { faqidata } from '#growth/instruments/faqidata';
import type { LimitedPool } from '#growth/instruments/pool';
import { type AttributeMap, addAttr, effectsOf, initAttr, setTypeAttrByAttr } from '#heroes/power/attributes';
import type { FaqiGrid, FaqiPlan, FaqiRecord } from '#net/link/protocol';

/** Slot -> instrument id, 0 for an empty slot. */
type Slots = Readonly<Record<number, number>>;
/** Its slots by kind of instrument. */
type Plan = Readonly<Record<number, Slots>>;

/** Which star of an instrument counts. */
type Stars = (instrument: faqidata) => number;
const now: Stars = ({ star }) => star;
const risen: Stars = ({ risenStar }) => risenStar;

const db = clientdb.instance;
const device = localstoragemanager.instance;
const MEMBERS = [1, 2, 3, 4, 5, 6] as const;

const byID = (grids: readonly FaqiGrid[]) => Object.fromEntries(grids.map((grid) => [grid.protoId, grid]));

const planOf = ({ content }: FaqiPlan): Plan =>
  Object.fromEntries(
    content.map(({ type, comb }) => [type, Object.fromEntries(comb.map(({ pos, protoId }) => [pos, protoId]))]),
  );

/** What an update has changed for the screens. */
export interface Changes {
  /** An instrument left its slot in the current plan. */
  isTakenDown: boolean;
  isPoolRisen: boolean;
}

/** The player's magic instruments: their stars, the plans that place them, the card pool and the handbook. */
export class faqimanager {
  static readonly instance = new faqimanager();

  readonly #bag = new owned<faqidata, FaqiGrid>((grid, id, known = new faqidata(id)) => {
    if (!known.getBase()) {
      console.error(`法器id错误--->${id}`);
      return undefined;
    }
    known.setGrid(grid);
    return known;
  });
  readonly #record = new ownedrecord(() => ({
    currPlanId: 0,
    plans: {} as Readonly<Record<number, Plan>>,
    gacha: { lv: 0, prog: 0, nextFree: 0 },
    guide: [] as FaqiRecord['guide'],
  }));
  /** The list shown last, for the buttons that lead to the next instrument or the previous one. */
  #browsed: faqidata[] = [];
  /** Whether automatic draws are on. */
  isAuto = false;
  /** Pools of running activities, given by the activities' `register.ts`. */
  limitedPools: () => readonly LimitedPool[] = () => [];

  constructor() {
    onRoleEnd(() => {
      this.#browsed = [];
      this.isAuto = false;
    });
  }

  // --- what the server tells

  onInit({ grids, plans, ...record }: FaqiRecord): void {
    this.#bag.set(byID(grids));
    this.#record.set({ ...record, plans: Object.fromEntries(plans.map((plan) => [plan.id, planOf(plan)])) });
    this.#place();
  }

  onUpdate({ grids, plans, ...record }: Partial<FaqiRecord>): Changes {
    const { plans: old, currPlanId, gacha } = this.#record.fields;
    if (grids) this.#bag.update(byID(grids));
    const changed = Object.fromEntries((plans ?? []).map((plan) => [plan.id, planOf(plan)]));
    this.#record.update({ ...record, plans: { ...old, ...changed } });
    this.#place();
    const next = changed[currPlanId];
    return {
      isTakenDown: !!next && entries(old[currPlanId]).some(([kind, slot, id]) => id && next[kind]?.[slot] !== id),
      isPoolRisen: this.cardPoolLv !== gacha.lv,
    };
  }

  /** Tells every instrument its slot in the current plan. */
  #place(): void {
    for (const instrument of this.#bag.all) instrument.pos = -1;
    for (const [, slot, id] of entries(this.#record.fields.plans[this.curSelIndex])) {
      const instrument = this.#bag.get(id);
      if (instrument) instrument.pos = slot;
    }
  }

  // --- instruments

  /** The player's own, else a new one that isn't activated. */
  getFaqiData(id: number): faqidata {
    return this.#bag.get(id) ?? this.createFaqiData(id);
  }
  createFaqiData(id: number): faqidata {
    return new faqidata(id);
  }

  /** Those of a kind, or all: first what is in use, then the best. */
  getBagList(kind: number): faqidata[] {
    this.#browsed = this.#ofKind(kind).sort(
      (a, b) =>
        Number(b.pos > 0) - Number(a.pos > 0) ||
        b.quality - a.quality ||
        b.star - a.star ||
        a.faqiType - b.faqiType ||
        b.prog - a.prog ||
        b.baseID - a.baseID,
    );
    return [...this.#browsed];
  }

  /** The previous and the next instrument in the list shown last; the first one follows after the last one. */
  getLastShowFaqi(id: number): faqidata | undefined {
    return this.#leaf(id, -1);
  }
  getNextShowFaqi(id: number): faqidata | undefined {
    return this.#leaf(id, 1);
  }
  #leaf(id: number, by: number): faqidata | undefined {
    const at = this.#browsed.findIndex((one) => one.baseID === id);
    return at < 0 ? this.#browsed[0] : this.#browsed.at((at + by) % this.#browsed.length);
  }

  /** Activated instruments without a slot in the current plan, the lowest quality first. */
  getUnuseDataByTp(kind: number): faqidata[] {
    const spare = this.#ofKind(kind).filter((one) => one.isActive && one.pos < 0);
    return spare.sort((a, b) => a.quality - b.quality || a.star - b.star || a.baseID - b.baseID);
  }

  #ofKind(kind: number): faqidata[] {
    return this.#bag.all.filter((one) => !kind || one.faqiType === kind);
  }

  // --- plans

  get curSelIndex(): number {
    return this.#record.fields.currPlanId;
  }

  /** The plan that a battle mode uses. */
  getSkillIndex(battleType: number): number {
    const name = battleMode(battleType)?.ownPlan;
    return name ? Number(device.getItem(name)) || 1 : this.curSelIndex;
  }
  /** Does nothing for modes without a plan of their own: they use the current plan, which the server keeps. */
  setSkillIndex(battleType: number, plan: number): void {
    const name = battleMode(battleType)?.ownPlan;
    if (name) device.setItem(name, String(plan));
  }

  getFaQiByType(kind: number, battleType: number = GATHER_BATTLE_TYPE.主线关卡): Slots {
    return this.#record.fields.plans[this.getSkillIndex(battleType)]?.[kind] ?? {};
  }
  /** The instrument in a slot, 0 without one; -1 when the plan has no such slot. */
  getFaQiByPos(kind: number, slot: number, plan = this.curSelIndex): number {
    return this.#record.fields.plans[plan]?.[kind]?.[slot] ?? -1;
  }
  getFaQiSlotIsUnlock(kind: number, slot: number): boolean {
    const row = db.getData('faqiSlot')?.[kind]?.[slot];
    return !!row && levelmanager.instance.getCurMapId() >= row.openMap;
  }

  // --- the card pool

  get cardPoolLv(): number {
    return this.#record.fields.gacha.lv;
  }
  get cardPoolProg(): number {
    return this.#record.fields.gacha.prog;
  }
  get nextFreeTime(): number {
    return this.#record.fields.gacha.nextFree;
  }

  // --- the handbook: the level of a group is the lowest star in it

  #levels(starOf: Stars): Map<number, number> {
    const levelOf = (id: number) => {
      const instrument = this.#bag.get(id);
      return instrument ? starOf(instrument) : -1;
    };
    const groups = db.rows('faqiguide').map((row) => {
      const members = MEMBERS.map((n) => row[`faqiID${n}`]).filter((id) => id > 0);
      return [row.id, Math.min(...members.map(levelOf))] as const;
    });
    return new Map(groups);
  }
  readonly #groups = counted(() => this.#levels(now));

  getGuideLv(group: number): number {
    return this.#groups().get(group) ?? -1;
  }
  /** The highest level whose reward was taken, -1 without any. */
  getGuideRewardIndex(group: number): number {
    return this.#record.fields.guide.find(({ id }) => id === group)?.rewarded ?? -1;
  }

  /** The next level of a group that gives a reward; absent once all were taken. */
  getNextReward(group: number): Row<'faqiguidelv'> | undefined {
    const taken = this.getGuideRewardIndex(group);
    const levels = Object.values(db.getData('faqiGuideLv')?.[group] ?? {});
    return levels.find((row) => row.guideLv > taken && row.rewardItem && row.rewardNum);
  }
  isRewardWaiting(group: number): boolean {
    const next = this.getNextReward(group);
    return !!next && next.guideLv <= this.getGuideLv(group);
  }

  // --- attributes

  /** What all instruments and the groups of the handbook give the hero. */
  getAttr(): AttributeMap {
    return this.#sum(now, this.#groups());
  }
  /** The same, as if all stars were raised for which there are enough draws. */
  getRisenAttr(): AttributeMap {
    return this.#sum(risen, this.#levels(risen));
  }
  #sum(starOf: Stars, groups: ReadonlyMap<number, number>): AttributeMap {
    const sum = initAttr();
    for (const instrument of this.#bag.all) addAttr(sum, instrument.attrAt(starOf(instrument)));
    for (const [group, level] of groups) {
      const row = db.getData('faqiGuideLv')?.[group]?.[level];
      setTypeAttrByAttr(sum, effectsOf(row, 'guideEffectType', 'guideEffectValue'));
    }
    return sum;
  }

  // --- what waits for the player

  isRedPoint(): boolean {
    return this.isDrawRed() || this.isCanStarUpRed() || this.isGuideCanGet();
  }
  /** Level of the card pool that opens the pools of activities. */
  get limitedLevel(): number {
    return setting('need_lv_limitedTimeGacha');
  }
  /** The player has a ticket for one of the open pools. */
  isDrawRed(): boolean {
    const limited = this.cardPoolLv < this.limitedLevel ? [] : this.limitedPools();
    const pools = [db.getData('faqidraw')?.[this.cardPoolLv], ...limited];
    return pools.some((pool) => pool && pool.ticketId > 0 && db.getDataByID(pool.ticketId)!.getCount() > 0);
  }
  isCanStarUpRed(): boolean {
    return this.#bag.all.some((one) => one.canStarUp);
  }
  isGuideCanGet(): boolean {
    return db.rows('faqiguide').some(({ id }) => this.isRewardWaiting(id));
  }
}

const entries = (plan: Plan = {}): [kind: number, slot: number, id: number][] =>
  Object.entries(plan).flatMap(([kind, slots]) =>
    Object.entries(slots).map(([slot, id]): [number, number, number] => [Number(kind), Number(slot), id]),
  );
