import { SEX_TYPE } from '#data/commondefine';
import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { headCell, headcell } from '#main/profile/headcell';
import { Server } from '#net/link/csdefmanager';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { c_uitablist } from '#ui/views/c_uitablist';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/playerinfo/changehead': changehead;
  }
}

/** A portrait or frame. */
interface Head {
  id: number;
  /** The reason why it can't be worn; undefined if it can. */
  lock?: string;
}

const player = playerdata.instance;

/** Those for the player's sex; levels open some of them. */
function portraits(): Head[] {
  const own = player.getSex() === SEX_TYPE.GIRL ? 2 : 1;
  const locks: Record<number, [level: number, message: number]> = {
    1: [player.getLevel(), 203750],
    2: [player.getMyVipLevel(), 203751],
  };
  return clientdb.instance
    .rows('face')
    .filter(({ gender }) => !gender || gender === own)
    .map(({ ID, unlockType, unlockNum }) => {
      const [level, message] = locks[unlockType] ?? [];
      return { id: ID, lock: message && unlockNum > level! ? text(message, unlockNum) : undefined };
    });
}

function frames(): Head[] {
  const owned = Object.values(player.getFaceFrameDB() ?? {});
  return clientdb.instance
    .rows('faceframe')
    .map(({ ID, desc }) => ({ id: ID, lock: owned.includes(ID) ? undefined : text(desc) }));
}

const TABS = [
  {
    title: 203748,
    list: portraits,
    worn: () => player.getFaceID() ?? 1,
    wear: (id: number) => Server.Player.modifyRoleFace(id),
  },
  {
    title: 204121,
    list: frames,
    worn: () => player.getFaceFrameID(),
    wear: (id: number) => Server.Player.modifyRoleFrame(id),
  },
];

/** Changes the player's portrait or its frame. */
export class changehead extends basetip {
  tabs_kinds!: c_uitablist;
  lv_item!: pxlistview;
  text_tip!: Label;
  btn_use!: Button;
  #tab = TABS[0];
  #chosen = 0;

  override onLoad(): void {
    super.onLoad();
    this.lv_item.cell = headCell;
    this.lv_item.columns = 4;
    this.tabs_kinds.setTabTitleList(TABS.map(({ title }) => title));
    this.tabs_kinds.setTabClickFunc((index) => {
      this.#tab = TABS[index];
      this.#chosen = this.#tab.worn();
      this.redraw();
      this.lv_item.scrollToTop();
    });
    this.onPress(this.btn_use, () => this.#tab.wear(this.#chosen));
    this.addEvt(NET_EVT.PLAYER_MODIFY_ROLE_FACE, () => tipsmanager.instance.flyMsg(text(203749)));
  }

  override start(): void {
    this.tabs_kinds.gotoTab(0);
  }

  override redraw(): void {
    const { list, worn } = this.#tab;
    const heads = list();
    const isFrames = list === frames;
    this.lv_item.show(heads, headcell, (cell, { id, lock }) =>
      cell.setData({
        face: isFrames ? (player.getFaceID() ?? 1) : id,
        frame: isFrames ? id : 1,
        isLocked: lock !== undefined,
        isChosen: id === this.#chosen,
        isWorn: id === worn(),
        choose: () => this.#choose(id, lock),
      }),
    );
    const lock = heads.find(({ id }) => id === this.#chosen)?.lock;
    const isWorn = this.#chosen === worn();
    this.text_tip.text = lock ?? (isWorn ? text(203753) : '');
    this.btn_use.node.active = lock === undefined && !isWorn;
  }

  #choose(id: number, lock: string | undefined): void {
    if (lock) tipsmanager.instance.flyMsg(lock);
    this.#chosen = id;
    this.redraw();
  }
}
