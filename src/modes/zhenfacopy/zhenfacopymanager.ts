import { ask } from '#data/ask';
import { commondefine } from '#data/commondefine';
import { NET_EVT } from '#data/events/eventdef';
import { ownedrecord } from '#data/records/ownedrecord';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';
import { openFor } from '#data/tools/calendar';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { FormationCopy } from '#net/link/protocol';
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

  /** Fights and sweeps of a week. */
  triesOf(map: number): Tries {
    return {
      left: () => this.getSvrDataByID(map).challenges,
      sale: {
        left: () => {
          const { zhenfaMapdataBuyTimes = 0 } = db.getData('vip')?.[playerdata.instance.getMyVipLevel() + 1] ?? {};
          return Math.max(0, zhenfaMapdataBuyTimes - this.getSvrDataByID(map).buyNum);
        },
        isWeekly: true,
        cost: () => ({ itemId: commondefine.ITEM_DIAMOND, need: setting('zhenfa_mapdata_buy_cost') }),
        send: () => Server.ZhenFaCopy.buySweepsCount(map),
        answer: NET_EVT.ZHENFA_COPY_BUY_SWEEPS_COUNT,
      },
      lack: 123039,
    };
  }

  /** The difficulty that was fought for last, until the maps have led back to it. */
  setBattleMapCfg(stage: CopyStage | undefined): void {
    this.#battle = stage;
  }
  getBattleMapCfg(): CopyStage | undefined {
    return this.#battle;
  }

  waitsAt(map: CopyMap): boolean {
    return this.isOpen(map) && this.getSvrDataByID(map.id).challenges > 0;
  }
  isRedPoint(): boolean {
    return db.rows('zhenfamap').some((map) => this.waitsAt(map));
  }
}
