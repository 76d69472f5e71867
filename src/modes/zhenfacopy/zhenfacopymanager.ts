import { ask } from '#data/ask';
import { NET_EVT } from '#data/events/eventdef';
import { DIAMOND } from '#data/goods';
import { ownedrecord } from '#data/records/ownedrecord';
import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';
import { beginOf, dayOf, openFor, weekOf } from '#data/tools/calendar';
import { Server } from '#net/link/csdefmanager';
import type { FormationCopy } from '#net/link/protocol';
import { vipmanager } from '#shop/vip/vipmanager';
import type { Tries } from '#ui/tries/tries';

export type CopyMap = Row<'zhenfamap'>;
export type CopyStage = Row<'zhenfamapdata'>;

const db = clientdb.instance;
const NEW: FormationCopy = { stageID: 0, challenges: 0, buyNum: 0 };

/** The formation copy: five bosses on their weekdays, ten difficulties each, and a few tries a week. */
export class zhenfacopymanager {
  static readonly instance = new zhenfacopymanager();

  readonly #copies = new ownedrecord((): Record<number, FormationCopy> => ({}));
  #battle: CopyStage | undefined;

  constructor() {
    onRoleEnd(() => this.setBattleMapCfg(undefined));
  }

  setCopyDB(copies: Record<number, FormationCopy>): void {
    this.#copies.set(copies);
  }
  updateCopyDB(copies: Record<number, FormationCopy>): void {
    this.#copies.update(copies);
  }
  getSvrDataByID(map: number): Readonly<FormationCopy> {
    return this.#copies.fields[map] ?? NEW;
  }

  getMapCfgByID(map: number): CopyMap | undefined {
    return db.getData('zhenfamap')?.[map];
  }
  /** Its difficulties, the easiest first. */
  getMapDataListByID(map: number): CopyStage[] {
    return db.rows('zhenfamapdata').filter(({ groupId }) => groupId === map);
  }
  isOpen({ weekday }: CopyMap): boolean {
    return openFor(weekday, ask.serverTime()) > 0;
  }

  /** The tries of a week, for fights and sweeps. */
  triesOf(map: number): Tries {
    return {
      left: () => this.getSvrDataByID(map).challenges,
      sale: {
        left: () =>
          Math.max(0, vipmanager.instance.getCountByType('zhenfaMapdataBuyTimes') - this.getSvrDataByID(map).buyNum),
        isWeekly: true,
        cost: () => ({ itemId: DIAMOND, need: setting('zhenfa_mapdata_buy_cost') }),
        send: () => Server.ZhenFaCopy.buySweepsCount(map),
        answer: NET_EVT.ZHENFA_COPY_BUY_SWEEPS_COUNT,
      },
      lack: 123039,
    };
  }

  /** The difficulty that was fought last, until the list of bosses has opened its boss again. */
  setBattleMapCfg(stage: CopyStage | undefined): void {
    this.#battle = stage;
  }
  getBattleMapCfg(): CopyStage | undefined {
    return this.#battle;
  }

  // --- what waits for the player

  waitsAt(map: CopyMap): boolean {
    return this.isOpen(map) && this.getSvrDataByID(map.id).challenges > 0;
  }
  isRedPoint(): boolean {
    return this.leftToday > 0;
  }
  /** The tries left against all bosses who can be met now. */
  get leftToday(): number {
    const open = db.rows('zhenfamap').filter((map) => this.isOpen(map));
    return open.reduce((sum, { id }) => sum + this.getSvrDataByID(id).challenges, 0);
  }
  /** The next day with a boss against whom tries are left; a new week brings new ones. */
  get nextAt(): number | undefined {
    const now = ask.serverTime();
    const days = Array.from({ length: 8 }, (_, i) => beginOf(dayOf(now) + i + 1));
    return days.find((day) =>
      db.rows('zhenfamap').some(({ id, weekday }) => {
        const hasTries = weekOf(day) > weekOf(now) || this.getSvrDataByID(id).challenges > 0;
        return hasTries && openFor(weekday, day) > 0;
      }),
    );
  }
}
