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

/** One of the two martial arts that go into battle, and the force that it takes. */
export class artslot extends basecomponent {
  img_art!: Sprite;
  img_add!: Sprite;
  img_cost!: Sprite;
  text_cost!: Label;
  /** 0: on the left. */
  place = 0;

  #shown = -1;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.node, this.open);
    this.show();
  }

  /** `isNew`: the player has just put something in, which flashes. */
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

  /** A new level opens it while it shows. */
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

/** On a ground of a quality's colour. */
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
