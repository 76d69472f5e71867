import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { button } from '#engine/build';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { hero, rolemodel } from '#main/rolemodel/rolemodel';
import { pictures, STOREY } from '#modes/pata/pictures';
import { colour, heading, nightText, stamp } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lateFoe, type latemodel } from '#ui/skeletons/latemodel';

/** How much larger than in the game itself the floors are. */
export const LARGE = 1.5;

type DoorState = 'done' | 'now' | 'later';

/** A section of the game, as a floor of one large tower. */
export class patadoor extends basecomponent {
  img_light!: Sprite;
  img_dusk!: Sprite;
  node_boss!: Node;
  node_hero!: Node;
  node_end!: Node;
  node_lock!: Node;
  text_lock!: Label;
  text_name!: Label;
  #boss: latemodel | undefined;

  /** `lock`: the level that opens it, if the player has yet to reach that. */
  show({ mapNumber, sceneNumber, monsterID3 }: Row<'patamapdata'>, state: DoorState, lock: number): void {
    this.text_name.text = `${mapNumber}-${sceneNumber}`;
    this.img_light.node.active = this.node_hero.active = state === 'now' && !lock;
    if (this.node_hero.active) this.node_hero.getComponent(rolemodel)!.showPlayer();
    this.img_dusk.node.active = state === 'later' || lock > 0;
    this.node_end.active = state === 'done' && !lock;
    this.node_lock.active = lock > 0;
    this.text_lock.text = text(401036, lock);
    const boss = clientdb.instance.getMiniGamePataMonster(monsterID3.at(-1)!);
    this.node_boss.active = state !== 'done';
    this.#boss ??= lateFoe(this.node_boss);
    if (boss) this.#boss.show(boss.spineCode);
  }
}

export const door = (name: string, y: number): Node =>
  button(
    name,
    { at: [0, y], size: [400, STOREY * LARGE - 10], zoom: 1.02, with: part(patadoor) },
    sprite('', pictures.theirs, { at: [0, 2], scale: LARGE }),
    sprite('img_light', 'effect/glow', { at: [0, -10], size: [460, 260], color: colour.gold, opacity: 190 }),
    node('node_boss', { at: [92, -98], scale: 0.8 }),
    hero('node_hero', { at: [-62, -98], scale: 0.36 }),
    sprite('img_dusk', 'ui/mask/white', { at: [0, -14], size: [368, 176], color: 0x0b1522, opacity: 130 }),
    stamp('node_end', '已通关', { at: [60, -20] }),
    node(
      'node_lock',
      { at: [0, -40] },
      sprite('', 'ui/mark/lock', { at: [-80, 0], size: [36, 36] }),
      nightText('text_lock', '', { at: [18, 0], size: [160, 34], fontSize: 26, bold: true }),
    ),
    heading('text_name', '', { at: [-134, 44], fontSize: 38, color: colour.straw }),
  );
