import { DIVINE } from '#data/commondefine';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { label, node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { wuxuemanager } from '#growth/arts/wuxuemanager';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showRedPoint } from '#ui/nodes/redpoint';
import { playOnce } from '#ui/skeletons/playonce';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const { SHENGONG } = SYS_VIEW_ENUM;
const arts = wuxuemanager.instance;

/** One of the two battle slots for martial arts: shows the art, and how much force it costs. */
export class artslot extends basecomponent {
  img_art!: Sprite;
  img_add!: Sprite;
  img_cost!: Sprite;
  text_cost!: Label;
  /** 0: left, 1: right. */
  place = 0;

  #shown = -1;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.node, this.open);
    this.show();
  }

  /** `isNew`: the player has just put a skill in; the slot flashes. */
  show(isNew = false): void {
    const id = arts.getWuXueEquipId(this.place);
    if (id === this.#shown) return;
    this.#shown = id;
    const row = id < DIVINE ? arts.getJueJiConfigData(id, 1) : arts.getShenGongConfigData(id, 0);
    this.img_add.active = !row;
    this.img_art.active = this.img_cost.active = !!row;
    if (!row) return;
    this.img_art.picture = arts.getIconPath(row.code, id < DIVINE ? 3 : 4);
    this.text_cost.text = row.forceNeed;
    if (isNew) playOnce(this.node, 'eft_hurt_300', 'hurt');
  }

  /** Called on every redraw, because a new player level can open the slot. */
  mark(): void {
    this.active = systemmanager.instance.isOpenSys(SHENGONG);
    showRedPoint(this.node, [38, 33], this.waits());
  }

  protected open(): void {
    scenemanager.instance.changeViewBySysID(SHENGONG);
  }
  protected waits(): boolean {
    return arts.isShenGongRedPoint() || arts.getJueJiIsRed();
  }
}

/** `quality`: colour of the background. */
export const artSlot = (slot: artslot, at: Place['at'], quality: number, name = 'artslot'): Node =>
  node(
    name,
    { at, size: [92, 104], with: [part(Button), slot] },
    sprite('', `ui/disc/${quality}`, { size: [88, 88] }),
    sprite('img_art', '', { at: [0, 3], size: [62, 62] }),
    sprite('img_add', 'ui/mark/plus', { size: [44, 44] }),
    sprite(
      'img_cost',
      `ui/tag/${quality}`,
      { at: [0, -38], size: [46, 26] },
      label('text_cost', '', { size: [40, 24], fontSize: 20, bold: true, color: colour.cream }),
    ),
  );
