import { OPEN, READY, TAKEN } from '#data/goalstate';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import { type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { type GodLevel, godtaskmanager } from '#growth/godtask/godtaskmanager';
import { Server } from '#net/link/csdefmanager';
import { colour, paperText, smallGoldButton, smallJadeButton } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { missionState } from '#ui/rewards/columns';

type Index = 1 | 2 | 3 | 4;

const gods = godtaskmanager.instance;
const tool = commontool.instance;

/** A task of the current level: its reward, its progress, and a button that leads to it. */
export class godtaskcell extends basecomponent {
  icon_item!: c_icon;
  text_1!: Label;
  text_2!: Label;
  btn_goto!: Button;
  btn_get!: Button;
  node_done!: Node;

  show(level: GodLevel, index: Index): void {
    const { godID, godLv } = level;
    const reward = level[`taskReward${index}`];
    this.active = reward > 0;
    if (!reward) return;
    this.icon_item.setItemId(reward);
    this.icon_item.setCount(level[`rewardNum${index}`]);
    const type = level[`taskType${index}`];
    const value = gods.getGodTaskDB().task[index]?.v ?? 0;
    const { title, progress } = missionState(type, value, level[`taskValue${index}`]);
    const [done, goal] = progress;
    this.text_1.text = title;
    this.text_2.text = goal ? progress.map((count) => tool.intToString(count, 10_000)).join('/') : '';
    this.text_2.color = done < goal ? colour.cinnabar : colour.green;
    const state = gods.getTaskStatus(godID, godLv, index);
    this.btn_goto.active = state === OPEN;
    this.btn_get.active = state === READY;
    this.node_done.active = state === TAKEN;
    this.onPress(this.btn_goto, () => obtainmanager.instance.gotoViewByObtainWayID(level[`obtainWay${index}`]));
    this.onPress(this.btn_get, () => Server.GodTask.reward(godID, godLv, index));
  }
}

export const godTaskCell = (name: string, place: Place): Node =>
  sprite(
    name,
    'ui/row/light',
    { ...place, size: [684, 92], with: part(godtaskcell) },
    itemIcon('icon_item', { at: [-290, 0], scale: 0.8 }),
    paperText('text_1', '', { at: [-232, 16], anchor: [0, 0.5], size: [370, 34], fontSize: 25, bold: true }),
    paperText('text_2', '', { at: [-232, -20], anchor: [0, 0.5], fontSize: 23, bold: true }),
    smallJadeButton('btn_goto', 135014, { at: [252, 0] }),
    smallGoldButton('btn_get', 108006, { at: [252, 0] }),
    sprite('node_done', 'ui/mark/done', { at: [252, 0], size: [84, 84] }),
  );
