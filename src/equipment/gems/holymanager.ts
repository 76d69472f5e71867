import { ask } from '#data/ask';
import { owned } from '#data/records/owned';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { holydata } from '#equipment/gems/holydata';
import type { HolyRecord } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const db = clientdb.instance;

/** The player's gems. Those in the sockets of equipment slots aren't free. */
export class holymanager {
  static readonly instance = new holymanager();

  /** Whether a gem is in a socket; set in the equipment's `register.ts`. */
  isEquippedById: (id: number) => boolean = () => false;

  readonly #gems = new owned<holydata, HolyRecord>((record, id, known) => {
    if (known) return known;
    if (db.getData('gongfa')?.[record.id]) return new holydata(record.id, id);
    console.error(`holy not find, BaseID == ${record.id} svrId == ${id}`);
    return undefined;
  });

  setHolyDB(gems: Record<string, HolyRecord>): void {
    this.#gems.set(gems);
  }

  updateHolyDB(gems: Record<string, HolyRecord>): void {
    this.#gems.update(gems);
  }

  delHoly(ids: readonly number[]): void {
    this.#gems.remove(ids);
  }

  getHoly(id: number): holydata | undefined {
    return this.#gems.get(id);
  }

  getHolyNum(): number {
    return this.#gems.all.length;
  }

  // --- free gems, the oldest first

  get #free(): holydata[] {
    return this.#gems.all.filter((gem) => !this.isEquippedById(gem.getID()));
  }

  getUnHolyListByBaseID(kind: number): holydata[] {
    return this.#free.filter((gem) => gem.getBase().ID === kind);
  }

  /** Server id of the first one, 0 without any. */
  getOneUnHolyByBaseID(kind: number): number {
    return this.getUnHolyListByBaseID(kind)[0]?.getID() ?? 0;
  }

  /** By type in the order given, then by level. */
  getUnHolyListByType(types: readonly number[]): holydata[] {
    const free = this.#free.sort((a, b) => a.getBase().ID - b.getBase().ID);
    return types.flatMap((type) => free.filter((gem) => gem.type === type));
  }

  /** Whether there are enough free gems of this kind, or of any, to make one of the next kind. */
  isCanCompose(kind?: number): boolean {
    const held: Record<number, number> = {};
    for (const { ID } of this.#free.map((gem) => gem.getBase())) held[ID] = (held[ID] ?? 0) + 1;
    const rows = db.rows('gongfa').filter(({ needId }) => needId && (!kind || needId === kind));
    return rows.some(({ needId, needNum }) => held[needId] >= needNum);
  }

  // --- the bag

  getHolyMaxNum(): number {
    const level = Math.min(ask.roleVo()?.level ?? 1, db.getMaxRoleLevel());
    return db.getData('exp')?.[level]?.holyCountLimit ?? 0;
  }

  /** Whether there is no room for `count` more gems; then the player is asked to compose some. */
  isHolyBagFull(count = 1): boolean {
    if (this.getHolyMaxNum() >= this.getHolyNum() + (count || 1)) return false;
    const compose = (button: number) => {
      if (button === 1) scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.COMPOSE_MAIN_VIEW);
    };
    tipsmanager.instance.showConfirm(compose, '', text(103071), text(103072));
    return true;
  }
}
