import type { Node } from '#engine/node';
import { nested, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { fullName } from '#modes/duels/arenaplayer';
import { onlinebattlemanager } from '#modes/onlinebattle/onlinebattlemanager';
import { showVerdict, verdict } from '#modes/onlinebattle/result/verdict';
import { Server } from '#net/link/csdefmanager';
import type { OnlineFight } from '#net/link/protocol';
import { colour, paperText } from '#ui/blocks';
import { c_faceicon } from '#ui/icons/c_faceicon';
import faceicon from '#ui/icons/c_faceicon.prefab';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basecomponent } from '#ui/nodes/basecomponent';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/onlinebattle/onlinebattlerecordtip': onlinebattlerecordtip;
  }
}

/** Bouts that win a challenge. */
const ENOUGH = 2;

/** A challenge of the last days: against whom, and what came of it. */
class onlinebattlerecordcell extends basecomponent {
  node_face!: Node;
  text_name!: Label;
  text_result!: Label;
  text_record!: Label;
  text_item!: Label;

  setData(fight: OnlineFight): void {
    const { opponentID, face, frame, level, roundResult, score } = fight;
    const icon = this.node_face.getComponent(c_faceicon)!;
    icon.setData(face, false, opponentID, undefined, frame);
    icon.setLevel(level);
    const won = roundResult.filter((result) => result > 0).length;
    this.text_name.text = fullName(fight);
    showVerdict(this.text_result, won >= ENOUGH);
    this.text_record.text = `${won} : ${roundResult.length - won}`;
    this.text_item.text = `积分 ${score > 0 ? '+' : ''}${score}`;
    this.text_item.color = score > 0 ? colour.green : colour.cinnabar;
  }
}

export const recordCell = (): Node =>
  sprite(
    'onlinebattlerecordcell',
    'ui/row/light',
    { size: [560, 104], with: part(onlinebattlerecordcell) },
    nested('node_face', faceicon, { at: [-222, 2], scale: 0.78 }),
    paperText('text_name', '', { at: [-164, 0], anchor: [0, 0.5], widest: 190, fontSize: 26, bold: true }),
    verdict('text_result', { at: [64, 0] }),
    paperText('text_record', '', { at: [130, 0], fontSize: 28, bold: true }),
    paperText('text_item', '', { at: [216, 0], size: [110, 32], fontSize: 23, bold: true }),
  );

/** The player's last challenges. */
export class onlinebattlerecordtip extends basetip {
  lv_content!: pxlistview;
  text_empty!: Label;

  override onLoad(): void {
    super.onLoad();
    this.text_empty.node.active = false;
    this.renew();
  }

  override renew(): void {
    Server.OnlineBattle.record();
  }

  override redraw(): void {
    const fights = onlinebattlemanager.instance.getOnlineBattleRecord();
    this.text_empty.node.active = !fights.length;
    this.lv_content.show(fights, onlinebattlerecordcell, (cell, fight) => cell.setData(fight));
  }
}
