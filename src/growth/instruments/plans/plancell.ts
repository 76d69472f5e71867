import { levelmanager } from '#battle/mainline/levelmanager';
import { commondefine } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { node, part, sprite } from '#engine/prefab';
import type { EditBox } from '#engine/text/editbox';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { lockText, SLOT_STATE } from '#growth/instruments/faqiaddnode';
import { faqimanager } from '#growth/instruments/faqimanager';
import { LONGEST, planName, rename } from '#growth/instruments/plans/planname';
import { slotsOf } from '#growth/instruments/plans/planring';
import { slotHolder, slotholder } from '#growth/instruments/plans/slotholder';
import { colour, entryField, iconButton, nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

const { ZHU, BEI } = commondefine.FAQI_TYPE;
const instruments = faqimanager.instance;
const WIDTH = 60;

/** One of the four plans: its name, its instruments, and whether it is the chosen one. */
export class plancell extends basecomponent {
  plan = 0;
  txt_title!: Label;
  input_name!: EditBox;
  btn_edit!: Button;
  img_back!: Sprite;
  img_sel!: Sprite;
  img_unlock!: Sprite;
  txt_lock!: Label;
  node_slots!: Node;

  override onLoad(): void {
    super.onLoad();
    const { openMap } = clientdb.instance.getData('faqiplanslot')![this.plan];
    const stage = levelmanager.instance.getCurMapId();
    this.txt_title.text = planName(this.plan);
    this.img_unlock.active = stage < openMap;
    this.txt_lock.text = lockText(openMap);
    this.onPress(this.img_unlock.node, () => tipsmanager.instance.flyMsg(lockText(openMap)));
    this.onPress(this.btn_edit, this.#edit);
    this.input_name.node.on('editing-ended', this.#named, this);
    for (const child of this.node_slots.children) this.#fill(child.getComponent(slotholder)!, stage);
  }

  choose(isChosen: boolean): void {
    this.img_sel.picture = isChosen ? 'ui/check/on' : 'ui/check/off';
    this.img_back.picture = isChosen ? 'ui/tip/dark' : 'ui/row/dark';
    this.txt_title.color = isChosen ? colour.straw : colour.cream;
  }

  #fill(holder: slotholder, stage: number): void {
    const { kind, slot } = holder;
    const id = instruments.getFaQiByPos(kind, slot, this.plan);
    if (id > 0) holder.hold(instruments.getFaqiData(id)).node.getComponent(Button)!.enabled = false;
    else {
      const { openMap } = clientdb.instance.getData('faqiSlot')![kind][slot];
      const place = holder.free();
      place.setShowType(stage < openMap ? SLOT_STATE.LOCKED : SLOT_STATE.EMPTY, openMap);
      place.txt_lock.active = false;
      place.node.getComponent(Button)!.enabled = false;
    }
  }

  #edit(): void {
    this.input_name.text = this.txt_title.text;
    this.txt_title.active = false;
    this.input_name.active = true;
    this.input_name.focus();
  }

  /** If the player enters nothing, the old name stays. */
  #named(): void {
    const name = this.input_name.text.trim() || this.txt_title.text;
    this.txt_title.text = name;
    this.txt_title.active = true;
    this.input_name.active = false;
    rename(this.plan, name);
  }
}

export const planCell = (plan: number): Node =>
  node(
    `plan_${plan}`,
    { size: [620, 254], with: [part(Button, { zoom: 1 }), part(plancell, { plan })] },
    sprite('img_back', 'ui/row/dark', { size: [620, 250] }),
    sprite('img_sel', 'ui/check/off', { at: [-280, 100], size: [42, 42] }),
    nightText('txt_title', '', { at: [-250, 101], anchor: [0, 0.5], size: [260, 38], fontSize: 28, bold: true }),
    entryField('input_name', { at: [-116, 100], size: [270, 50], maxLength: LONGEST, active: false }),
    iconButton('btn_edit', 'icon/item/quill-ink@gold', { at: [276, 98], size: [54, 54] }),
    node(
      'node_slots',
      { at: [0, 28] },
      ...[ZHU, BEI].flatMap((kind, line) =>
        slotsOf(kind).map((slot, i) => slotHolder(kind, slot, WIDTH, { at: [100 * (i - 2.5), -94 * line] })),
      ),
    ),
    sprite(
      'img_unlock',
      'ui/row/dark',
      { size: [620, 250], opacity: 235, with: part(Button, { zoom: 1 }) },
      sprite('', 'ui/mark/lock', { at: [0, 20], size: [56, 56] }),
      nightText('txt_lock', '', { at: [0, -34], fontSize: 26, bold: true }),
    ),
  );
