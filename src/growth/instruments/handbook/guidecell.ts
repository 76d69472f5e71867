import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { node, part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { faqiicon, instrumentIcon } from '#growth/instruments/faqiicon';
import { faqimanager } from '#growth/instruments/faqimanager';
import { attributeLine, showAttributes } from '#growth/instruments/relicsheet';
import { showStars, starStrip } from '#growth/instruments/starstrip';
import { Server } from '#net/link/csdefmanager';
import { caption, colour, paperText, sheet, smallGoldButton, smallJadeButton } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showRedPoint } from '#ui/nodes/redpoint';
import { tipsmanager } from '#ui/popups/tipsmanager';

const MEMBERS = 6;
const instruments = faqimanager.instance;
const tips = tipsmanager.instance;

/** A group of the handbook: its instruments, what it gives, and the next reward. */
export class guidecell extends basecomponent {
  txt_title!: Label;
  txt_task!: Label;
  node_stars!: Node;
  node_icon!: Node;
  node_attr!: Node;
  txt_desc!: Label;
  icon_reward!: c_icon;
  btn_get!: Button;
  btn_showInfo!: Button;

  setData(row: Row<'faqiguide'>): void {
    const { id } = row;
    const level = instruments.getGuideLv(id);
    const levels = clientdb.instance.getData('faqiGuideLv')?.[id];
    this.txt_title.text = row.guideName;
    showStars(this.node_stars, level);
    this.#showMembers(([1, 2, 3, 4, 5, 6] as const).map((n) => row[`faqiID${n}`]).filter((one) => one > 0));
    const gives = levels?.[Math.max(0, level)];
    showAttributes(this.node_attr, gives, 'guideEffectType', 'guideEffectValue');
    this.txt_desc.text = gives?.instruction ?? '';

    const next = instruments.getNextReward(id);
    const shown = next ?? levels?.[instruments.getGuideRewardIndex(id)];
    const isWaiting = instruments.isRewardWaiting(id);
    this.icon_reward.setItemId(shown?.rewardItem ?? 0);
    this.icon_reward.setCount(shown?.rewardNum ?? 0);
    this.txt_task.text = text(433023) + (shown?.guideLv ? text(433016, shown.guideLv) : text(433015));
    caption(this.btn_get, text(next ? 108006 : 433018));
    this.btn_get.node.getComponent(Sprite)!.grey = !isWaiting;
    showRedPoint(this.btn_get.node, [66, 26], isWaiting, 0.9);
    this.onPress(this.btn_get, () => this.#claim(id));
    this.onPress(this.btn_showInfo, () => tips.showTip('prefab/faqi/faqiguideattrtips', { guideId: id }));
  }

  #showMembers(ids: readonly number[]): void {
    this.node_icon.children.forEach((child, i) => {
      child.active = i < ids.length;
      if (!child.active) return;
      const icon = child.getComponent(faqiicon)!;
      const instrument = instruments.getFaqiData(ids[i]);
      icon.setSvrData(instrument);
      if (instrument.star < 0) icon.gray();
      else icon.ungray();
      icon.enableIconClick(({ baseID }) => tips.showEquptInfo(baseID, -1));
    });
  }

  #claim(group: number): void {
    if (instruments.getGuideRewardIndex(group) >= instruments.getGuideLv(group)) tips.refuse(text(433017));
    else Server.Faqi.takeNextGuideReward(group);
  }
}

export const guideCell = (): Node =>
  node(
    'guidecell',
    { size: [616, 432], with: part(guidecell) },
    sheet('', [616, 422]),
    paperText('txt_title', '', { at: [-290, 178], anchor: [0, 0.5], fontSize: 30, bold: true, color: colour.cinnabar }),
    starStrip('node_stars', 32, { at: [40, 178] }),
    smallJadeButton('btn_showInfo', '各级效果', { at: [226, 176], width: 140 }),
    node(
      'node_icon',
      { at: [-250, 102] },
      ...Array.from({ length: MEMBERS }, (_, i) => instrumentIcon('faqiicon', { at: [100 * i, 0], width: 76 })),
    ),
    node(
      'node_attr',
      { at: [0, -8] },
      ...[0, 1, 2, 3].map((i) => attributeLine({ at: [i % 2 ? 146 : -146, -50 * Math.floor(i / 2)] }, 284)),
    ),
    paperText('txt_desc', '', { at: [0, -100], size: [580, 30], fontSize: 22 }),
    itemIcon('icon_reward', { at: [-254, -160], scale: 0.72 }),
    paperText('txt_task', '', { at: [-204, -160], anchor: [0, 0.5], size: [290, 34], fontSize: 26 }),
    smallGoldButton('btn_get', '', { at: [226, -160], width: 140 }),
  );
