import { levelmanager, type Stage } from '#battle/mainline/levelmanager';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** Bosses by the code of their chapter. */
const MARKS: Record<string, string> = {
  howler: 'icon/wolf-head',
  tree: 'icon/evil-tree',
  dragon: 'icon/sea-dragon',
  furnace: 'icon/cauldron',
  general: 'icon/crowned-skull',
  crane: 'icon/heron',
  tortoise: 'icon/tortoise',
  drummer: 'icon/frog',
  ferryman: 'icon/grim-reaper',
  luwu: 'icon/tiger-head',
};
const LAST = 10;
const [PLAIN, LARGE, CHOSEN] = [46, 58, 72];

/** A stage on the way through its chapter. */
export class guanqia_cell extends basecomponent {
  img_disc!: Sprite;
  img_boss!: Sprite;
  text_map!: Label;
  node_chosen!: Node;
  stage!: Stage;
  #isChosen = false;
  #isOpen = false;

  /** Stages after the newest open one are locked. */
  setData(stage: Stage, newestID: number, choose: () => void): void {
    this.stage = stage;
    const isBoss = stage.map === LAST && stage.code in MARKS;
    this.img_boss.active = isBoss;
    this.text_map.active = !isBoss;
    if (isBoss) this.img_boss.picture = MARKS[stage.code];
    this.text_map.text = stage.map;
    this.#isOpen = stage.ID <= newestID;
    this.onPress(this.node, () => (this.#isOpen ? choose() : tipsmanager.instance.refuse('通关前面的关卡后开启')));
    this.#draw();
  }

  set chosen(on: boolean) {
    this.#isChosen = on;
    this.#draw();
  }

  #draw(): void {
    const isCleared = this.stage.ID <= levelmanager.instance.getCurMapId();
    const size = this.#isChosen ? CHOSEN : this.img_boss.active ? LARGE : PLAIN;
    this.node_chosen.active = this.#isChosen;
    this.img_disc.picture = this.#isChosen
      ? 'ui/disc/7'
      : isCleared
        ? 'ui/disc/2'
        : this.#isOpen
          ? 'ui/disc/5'
          : 'ui/pill/dark';
    this.img_disc.node.setSize(size, size);
    this.img_boss.node.opacity = this.text_map.node.opacity = this.#isOpen ? 255 : 190;
    this.text_map.fontSize = this.#isChosen ? 34 : 23;
    this.text_map.color = this.#isOpen ? colour.cream : LOCKED;
  }
}

const LOCKED = 0xa9c4c8;
