import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { label, nested, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { pictures, STOREY } from '#modes/pata/pictures';
import type { Figure } from '#modes/pata/riddle';
import { colour, darkOutline } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lateFoe, type latemodel } from '#ui/skeletons/latemodel';

/** A floor of one of the towers, and who or what waits there. */
export class patacell extends basecomponent {
  img_bg!: Sprite;
  img_light!: Sprite;
  node_pet!: Node;
  img_chest!: Sprite;
  text_atk!: Label;
  #figure: Figure | undefined;
  #model!: latemodel;

  override onLoad(): void {
    super.onLoad();
    this.#model = lateFoe(this.node_pet);
  }

  /** Without a figure it is the hero's own floor. */
  setCellData(figure?: Figure): void {
    this.#figure = figure;
    this.img_bg.picture = figure?.kind === 'monster' ? pictures.theirs : pictures.ours;
    this.img_light.node.active = false;
    this.img_chest.node.active = figure?.kind === 'chest';
    this.text_atk.text = figure?.power ?? '';
    const row = figure && clientdb.instance.getMiniGamePataMonster(figure.id);
    if (figure?.kind === 'chest') this.img_chest.picture = `figure/${row?.code}@gold`;
    else if (row) {
      this.node_pet.scale = row.scalePet;
      this.node_pet.scaleX = -row.scalePet;
      this.#model.show(row.spineCode);
    }
  }
  getCellData(): Figure | undefined {
    return this.#figure;
  }

  /** While the hero is held over a monster, it threatens him. */
  aim(isAimedAt: boolean): void {
    if (isAimedAt === this.img_light.node.active) return;
    this.img_light.node.active = isAimedAt;
    if (this.#figure?.kind === 'monster' && this.#figure.power) this.#model.play(isAimedAt ? 'atk' : 'wait');
  }

  strike(): void {
    this.#model.play('atk');
  }

  /** The monster was beaten, or the chest taken. */
  loseBattle(): void {
    this.text_atk.text = '';
    if (this.#figure?.kind === 'monster') this.#model.play('fail');
    for (const one of [this.node_pet, this.img_chest.node]) tween(one).delay(0.3).to(0.3, { opacity: 0 }).start();
  }
}

export const floorCell = (): Node =>
  nested('floor', () =>
    node(
      'floor',
      { size: [300, STOREY], with: part(patacell) },
      sprite('img_bg', pictures.ours, { at: [0, 2] }),
      sprite('img_light', 'effect/glow', { at: [0, 0], size: [330, 210], color: colour.gold, opacity: 190 }),
      node('node_pet', { at: [34, -66] }),
      sprite('img_chest', '', { at: [34, -26], size: [76, 76] }),
      label('text_atk', '', {
        at: [-78, -42],
        fontSize: 34,
        bold: true,
        color: colour.straw,
        outline: darkOutline,
      }),
    ),
  );
