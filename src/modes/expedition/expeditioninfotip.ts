import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { petmanager } from '#heroes/hero/petmanager';
import type { Way } from '#modes/expedition/expedition';
import { expeditionmanager } from '#modes/expedition/expeditionmanager';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { powerOf } from '#modes/formation/foes';
import { pose } from '#modes/formation/gathering';
import { threatOf } from '#modes/formation/threat';
import { basetip } from '#ui/popups/basetip';
import { goodsIn } from '#ui/rewards/columns';
import type { goodsshelf } from '#ui/rewards/goodsshelf';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/expedition/expeditioninfotip': expeditioninfotip;
  }
}

/** The front line is the nearer one; both have room for three. */
const [FRONT, REAR, APART] = [-136, 0, 172] as const;
const SIZE = 0.62;
/** From one prize to the next, px. */
export const STEP = 108;

/** Who holds a line of the next stage, what he guards, and the button that begins the fight. */
export class expeditioninfotip extends basetip {
  node_foes!: Node;
  text_power!: Label;
  text_own!: Label;
  text_double!: Label;
  goods_prize!: goodsshelf;
  btn_battle!: Button;

  override receive(way: Way): void {
    const { stage, line } = way;
    const { times = 1, level } = line;
    this.setTitle(text(120036, stage));
    const foes = expeditionmanager.instance.foesOf(line);
    // The rear line first: the front line is drawn over it.
    for (const foe of [...foes].sort((a, b) => b.teamPos - a.teamPos)) {
      const place = (foe.teamPos - 1) % 3;
      const isFront = foe.teamPos <= 3;
      pose(this.node_foes, foe, [(place - 1) * APART + (isFront ? -20 : 30), isFront ? FRONT : REAR], SIZE);
    }
    const [own, theirs] = [petmanager.instance.getTeamFightPoint(), powerOf(foes)];
    this.text_own.text = commontool.instance.intToString(own);
    this.text_power.text = commontool.instance.intToString(theirs);
    this.text_power.color = threatOf(theirs);
    this.text_double.node.active = times > 1;
    const row = clientdb.instance.getData('expeditiongroup')![level];
    const goods = goodsIn(row, 'reward#', 'num#');
    this.goods_prize.node.x = (-STEP * (goods.length - 1)) / 2;
    this.goods_prize.show(goods.map(({ id, count = 0 }) => ({ id, count: count * times })));
    this.onPress(this.btn_battle, () => battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleExpedition, way));
  }
}
