import { DIAMOND, GOLD } from '#data/goods';
import { requests } from '#data/requests';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { showGiftBoxes } from '#social/guild/giftboxes';
import { guildmanager } from '#social/guild/guildmanager';
import { caption } from '#ui/blocks';
import type { progressboxes } from '#ui/boxes/progressboxes';
import { basecomponent } from '#ui/nodes/basecomponent';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/guild/guilddonatetip': guilddonatetip;
  }
}

const guild = guildmanager.instance;
const tips = tipsmanager.instance;
/** The right button of a question. */
const YES = 2;

/** A way to give, and what it brings. */
export class donatenode extends basecomponent {
  text_name!: Label;
  text_1!: Label;
  text_2!: Label;
  text_3!: Label;
  img_item!: Sprite;
  text_cost!: Label;
  btn_ok!: Button;

  /** `given`: the way that the player chose today, 0 for none yet. */
  show(row: Row<'guildcharge'>, given: number): void {
    this.text_name.text = text(401019 + row.ID);
    this.text_1.text = text(116052, row.progress);
    this.text_2.text = text(116053, row.rewardExp);
    this.text_3.text = `${text(116007)}+${row.rewardContri}`;
    this.img_item.picture = uihelper.instance.getIconResByID(row.needId);
    this.text_cost.text = String(row.needCount);
    caption(this.btn_ok, text(given === row.ID ? 204145 : 401019));
    this.btn_ok.interactable = !given;
    this.btn_ok.node.getComponent(Sprite)!.grey = !!given;
    this.onPress(this.btn_ok, () => give(row));
  }
}

/** A player who can't pay is shown how to get gold or diamonds. */
function give({ ID, needId, needCount }: Row<'guildcharge'>): void {
  const player = playerdata.instance;
  if (needId === GOLD && needCount > (player.getRoleVo()?.gold ?? 0)) {
    obtainmanager.instance.showObtainTip(needId);
  } else if (needId === DIAMOND && needCount > player.getDiamond()) {
    const answer = (button: number) => {
      if (button === YES) tips.showRechargeView();
    };
    tips.showConfirm(answer, text(112018), text(112019), text(112020), text(112021));
  } else if (requests.use('donation')) Server.Alliance.charge(ID);
}

/** The day's gifts to the guild, and the boxes that they open for everybody. */
export class guilddonatetip extends basetip {
  node_way_1!: Node;
  node_way_2!: Node;
  node_way_3!: Node;
  text_progress!: Label;
  text_chargenum!: Label;
  boxes_sign!: progressboxes;
  text_mydonate!: Label;

  override onLoad(): void {
    super.onLoad();
    this.redrawSoon();
    this.renew();
  }

  override renew(): void {
    Server.Alliance.chargeInfo();
  }

  override redraw(): void {
    const { point = 0, chargeList = {}, chargeLvl = 0 } = guild.getChargeInfo();
    const rows = clientdb.instance.getData('guildcharge') ?? {};
    for (const level of [1, 2, 3] as const) {
      this[`node_way_${level}`].getComponent(donatenode)!.show(rows[level], chargeLvl);
    }
    this.text_progress.text = text(116050, point);
    this.text_chargenum.text = text(116051, Object.keys(chargeList).length, guild.getMaxMemberNum());
    this.text_mydonate.text = `${text(203888)}: ${rows[chargeLvl]?.rewardContri ?? 0}`;
    showGiftBoxes(this.boxes_sign);
  }
}
