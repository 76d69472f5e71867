import { dice } from '#art/paint';
import { gemLevel } from '#assets/res/config/balance/curves';
import { PRIVILEGE } from '#data/commondefine';
import { BEAST_CAGE, CHEST_KEY, DIAMOND, EXPERIENCE, GEAR_KEY, GOLD, GRADE_STONE } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import type { AttributeMap } from '#heroes/power/attributes';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { price } from '#server/base/rules';
import { rows } from '#server/base/tables';
import { QUICK_MINUTES } from '#server/modules/Onhook';
import { Arts } from './arts';
import { Beasts } from './beasts';
import { dropsOf } from './drops';
import { Equipment } from './equipment';
import { Fashion } from './fashion';
import { Gems } from './gems';
import { Instruments } from './instruments';
import { halfPriced, merchantsLots, type Offer } from './offers';
import { Player, pairs, type System } from './player';
import { newGrowth, Realm, Refining } from './realm';
import { Ride } from './ride';
import { sources } from './sources';

const db = clientdb.instance;
/** Diamonds for a market chest without a key. */
const CHEST_PRICE = 150;
const power = new petcalculatemanager();

/** Fight point that a stage is built for; a good player wins with a little less. */
export const needed = (stage: number) => 0.95 * (4500 + 2000 * stage + 22 * stage ** 3);

/** What a player who comes every day does for missions, by type: journeys, boxes, letters, the altar, treasures. */
const DAILY = { 103: 1, 104: 2, 105: 4, 106: 1, 2021: 1, 3401: 1, 3501: 2 };

/** Plays half an hour a day, in two visits, and spends all that it gets. */
export class FreePlayer extends Player {
  constructor(
    seed: number,
    readonly hasCard = false,
  ) {
    super(dice(seed));
  }

  readonly #hero = newGrowth();
  readonly #gems = new Gems();
  readonly #arts = new Arts(this.#hero);
  readonly #fashion = new Fashion();
  readonly #systems: Record<string, System> = {
    realm: new Realm(this.#hero),
    refining: new Refining(this.#hero),
    equipment: new Equipment(),
    gems: this.#gems,
    instruments: new Instruments(),
    arts: this.#arts,
    beasts: new Beasts(),
    fashion: this.#fashion,
    mounts: new Ride('mounts'),
    wings: new Ride('wing'),
  };
  /** What each system gives by now. */
  readonly #given = Object.fromEntries(
    Object.entries(this.#systems).map(([name, system]) => [name, system.attributes(this)]),
  );
  /** The beginner's tasks that are left. */
  readonly tasks = [...rows('newbietask')];
  #chests = 0;
  #purchases = 0;
  /** The merchant's goods of today, until they are bought. */
  #merchant?: Offer;

  /** Visits of the day at which nothing could be raised. */
  idleVisits = 0;
  /** Called when a stage is won for the first time, before its rewards. */
  onStage: (stage: number) => void = () => {};

  // --- what the hero is

  /** The attributes from all systems, or from all but one. */
  sum(without?: string): AttributeMap {
    const grown = Object.fromEntries(Object.entries(this.#given).filter(([name]) => name !== without));
    return power.getAttr({ grown });
  }

  fightPoint(without?: string): number {
    return power.getFightPointByAttr(this.sum(without));
  }

  numbers(): Record<string, number> {
    const sum = this.sum();
    const value = (id: number) => sum[`ATTR_${id}`];
    return {
      level: this.level,
      stage: this.stage,
      'fight point': power.getFightPointByAttr(sum),
      attack: value(2),
      life: value(1),
      defence: value(3),
      recovery: value(1008),
      'each element': value(1012),
      'damage %': value(1022) / 100,
      'cooldown %': value(1034) / 100,
    };
  }

  /** What the hero would lose without each system, in percent of all losses. */
  shares(): Record<string, number> {
    const all = this.fightPoint();
    const losses = Object.keys(this.#given).map((name) => [name, all - this.fightPoint(name)] as const);
    const total = losses.reduce((sum, [, loss]) => sum + loss, 0);
    return Object.fromEntries(losses.map(([name, loss]) => [name, (100 * loss) / total]));
  }

  override give(id: number, count: number): void {
    const gem = db.getData('gongfa')![id];
    if (!gem) super.give(id, count);
    else for (let i = 0; i < count; i++) this.#gems.find(gem.level);
  }

  // --- what others do differently

  /** Whether he looks there for something to raise. */
  protected looksAt(_system: string): boolean {
    return true;
  }

  /** Called when the next stage is still too hard. */
  protected beaten(): void {}

  protected get buys(): boolean {
    return true;
  }

  // --- a day

  playDay(): void {
    this.wake();
    this.idleVisits = 0;
    for (const [mission, times] of Object.entries(DAILY)) this.did(Number(mission), times);
    // Two chests are free each day, a cage each week.
    for (const key of [GEAR_KEY, CHEST_KEY]) this.give(key, 1);
    if (this.day % 7 === 1) this.give(BEAST_CAGE, 1);
    const isFirst = this.day === 1;
    this.#visit(8, isFirst ? 0 : 8, isFirst ? 5 : 2);
    this.#collect();
    this.#visit(20, isFirst ? 1 : 16, isFirst ? 3 : 4);
  }

  #visit(hour: number, idleHours: number, battles: number): void {
    const before = this.steps;
    this.now = 86400 * this.day + 3600 * hour;
    this.#travel(idleHours);
    this.#grow();
    for (let i = 0; i < battles; i++) {
      this.#fight();
      this.#grow();
    }
    this.#shop();
    this.#grow();
    if (this.steps === before) this.idleVisits++;
  }

  /** What the privilege card gives of a kind. */
  #privilege(kind: PRIVILEGE): number {
    return (this.hasCard && rows('privilege').find(({ privilege }) => privilege === kind)?.param) || 0;
  }

  readonly #raise = (kind: PRIVILEGE) => 1 + this.#privilege(kind) / 10_000;

  /** What the idle chest holds after so many hours. */
  #travel(hours: number, source = 'idle chest'): void {
    const stage = db.getData('map')![Math.max(1, this.stage)];
    const finds = db.getData('onhookreward')![stage.chapter];
    this.earn(source, [
      [EXPERIENCE, 60 * hours * stage.expRewardPerMin * this.#raise(PRIVILEGE.IDLE_EXP)],
      [GOLD, 60 * hours * stage.goldRewardPerMin * this.#raise(PRIVILEGE.IDLE_GOLD)],
      ...pairs(finds.itemId, finds.itemNum, hours),
    ]);
  }

  #grow(): void {
    const grown = new Set<string>();
    for (let before = -1, now = 0; before !== now; now = this.deeds - this.tasks.length) {
      before = now;
      this.#openChests();
      for (const [name, system] of Object.entries(this.#systems)) {
        if (this.looksAt(name) && system.grow(this)) grown.add(name);
      }
      this.#claimTasks();
    }
    for (const name of grown) this.#given[name] = this.#systems[name].attributes(this);
  }

  #claimTasks(): void {
    const isDone = ({ condType, condParam: [goal, isDaily] }: Row<'newbietask'>) =>
      this.missionValue(condType, !!isDaily) >= goal;
    while (this.tasks[0] && isDone(this.tasks[0])) {
      this.earn("beginner's tasks", price(this.tasks.shift()!, 'reward#', 'num#'));
    }
  }

  /** The next stage as soon as the hero is strong enough, else the last one again. */
  #fight(): void {
    const next = db.getData('map')![this.stage + 1];
    const wins = next && this.fightPoint() >= needed(this.stage + 1);
    if (wins) this.onStage(++this.stage);
    else this.beaten();
    const row = db.getData('map')![this.stage];
    if (wins) this.earn('stages', pairs(row.firstRewardId, row.firstRewardNum));
    else if (row) this.earn('stages', pairs(row.rewardPreview, row.rewardPreviewNum));
  }

  /** What modes and events bring on this day. */
  #collect(): void {
    const { level, stage } = this;
    const goods = Object.entries(sources).map(([name, source]) => [name, source(this)] as const);
    this.yesterday = { level, stage };
    for (const [name, gifts] of goods) this.earn(name, gifts);
    this.#travel(QUICK_MINUTES / 60, 'quick journey');
    this.give(DIAMOND, this.#privilege(PRIVILEGE.DIAMONDS));
    if (!this.buys) return;
    for (const offer of halfPriced(this.day)) this.#accept(offer);
    this.#merchant = merchantsLots(level);
  }

  // --- spending

  #accept({ source, diamonds, goods }: Offer): boolean {
    const isPaid = this.pay([{ itemId: DIAMOND, need: diamonds }]);
    if (isPaid) this.earn(source, goods);
    return isPaid;
  }

  #openChests(): void {
    while (this.opens(140003) && this.pay([{ itemId: CHEST_KEY, need: 1 }])) this.#openChest();
  }

  #openChest(): void {
    const chest = db.getMarketDrawCfgByLvAndDrawType(this.level, 1)!;
    const isSpecial = ++this.#chests % chest.specialTimes1 === 0;
    const drops = dropsOf(isSpecial ? chest.specialRewardId1 : chest.normalRewardId);
    const { id, count } = this.draw(drops, ({ weight }) => weight);
    const notes = id === GRADE_STONE ? this.#arts.notes(this) : undefined;
    const isGem = !!db.getData('gongfa')![id];
    if (notes) this.give(notes, 30);
    else this.give(isGem ? id + gemLevel(this.level) - 1 : id, count);
  }

  #shop(): void {
    if (!this.buys) return;
    this.did(601);
    // Exchanges coins and the stones of broken equipment for materials, two offers in turn.
    for (const shop of ['shop_knight', 'shop_decompose'] as const) {
      const [first, second] = rows(shop);
      for (let i = 0; ; i++) {
        const goods = i % 2 ? second : first;
        if (!this.pay([{ itemId: goods.currencyType[0], need: goods.currencyValue[0] }])) break;
        this.give(goods.objID, goods.objNum);
      }
    }
    // Every third time diamonds go into a fashion, otherwise to the merchant or into a chest.
    while (this.opens(140003) && this.count(DIAMOND) >= 600) {
      const fashions = [4, 5].map((quality) => this.#fashion.missing(quality));
      const wanted = this.#purchases++ % 3 ? [] : fashions;
      const goods = rows('shop_jd').find((row) => wanted.includes(row.itemId) && this.level >= row.needLevel);
      const cost = rows('shop_jdprice').find((row) => row.jdIndex === goods?.index);
      if (goods && cost) {
        this.give(DIAMOND, -cost.diamond);
        this.give(goods.itemId, 1);
      } else if (this.#merchant) {
        this.#accept(this.#merchant);
        this.#merchant = undefined;
      } else {
        this.give(DIAMOND, -CHEST_PRICE);
        this.#openChest();
      }
    }
  }
}
