import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Sprite } from '#engine/picture/sprite';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { LimitedPool } from '#growth/instruments/pool';
import { Server } from '#net/link/csdefmanager';
import { bar, nightText } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lateeffect } from '#ui/skeletons/lateeffect';

/** The reward for so many draws in a pool: a tap takes it, or tells what it is. */
export class stepcell extends basecomponent {
  icon_reward!: c_icon;
  node_light!: Node;
  img_done!: Sprite;
  txt_draws!: Label;
  bar_way!: ProgressBar;
  #light: lateeffect | undefined;

  setData({ activity, prog, extReward, steps }: LimitedPool, index: number): void {
    const { gachaNum, rewardId, rewardNum } = steps[index];
    const before = steps[index - 1]?.gachaNum ?? 0;
    const isWaiting = extReward.includes(gachaNum);
    const isTaken = !isWaiting && prog >= gachaNum;
    const icon = this.icon_reward;
    icon.setItemId(rewardId);
    icon.setCount(rewardNum);
    if (isTaken) icon.gray();
    this.img_done.active = isTaken;
    this.txt_draws.text = gachaNum;
    this.bar_way.progress = Math.min(1, Math.max(0, (prog - before) / (gachaNum - before)));
    this.#light ??= new lateeffect(this.node_light, 'ui_hhck_cheng');
    this.#light.show(isWaiting);
    icon.enableIconClick(isWaiting ? () => Server.Faqi.takeGachaExtReward(activity, gachaNum) : null);
  }
}

export const stepCell = (): Node =>
  node(
    'stepcell',
    { size: [108, 136], with: part(stepcell) },
    bar('bar_way', 'gold', { at: [0, -34], width: 108, height: 16 }),
    itemIcon('icon_reward', { at: [0, 20], scale: 0.86 }),
    node('node_light', { at: [0, 20], scale: 0.86 }),
    sprite('img_done', 'ui/mark/done', { at: [0, 22], scale: 0.6 }),
    nightText('txt_draws', '', { at: [0, -54], fontSize: 22, bold: true }),
  );
