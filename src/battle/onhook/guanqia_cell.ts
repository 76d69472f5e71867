import { levelmanager, type Stage } from '#battle/mainline/levelmanager';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lateeffect } from '#ui/skeletons/lateeffect';

const LOCKED = 0x33565f;

/** A stage on the way through its chapter. */
export class guanqia_cell extends basecomponent {
  img_disc!: Sprite;
  text_map!: Label;
  node_chosen!: Node;
  stage!: Stage;
  #glow: lateeffect | undefined;

  /** Stages after the newest open one are locked. */
  setData(stage: Stage, newestID: number, choose: () => void): void {
    const isLocked = stage.ID > newestID;
    const isCleared = stage.ID <= levelmanager.instance.getCurMapId();
    this.stage = stage;
    this.text_map.text = stage.map;
    this.text_map.node.opacity = isLocked ? 110 : 255;
    this.img_disc.picture = `ui/disc/${isLocked ? 1 : isCleared ? 2 : 5}`;
    this.img_disc.color = isLocked ? LOCKED : 0xffffff;
    this.node.getComponent(Button)!.interactable = !isLocked;
    this.onPress(this.node, choose);
  }

  set chosen(on: boolean) {
    this.node_chosen.active = on;
    if (on) this.#glow ??= new lateeffect(this.node_chosen, 'ui_button_2');
    this.#glow?.show(on);
  }
}
