import { text } from '#data/text';
import { button } from '#engine/build';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { faceOf } from '#modes/formation/foes';
import { type Stage, trialroadmanager } from '#modes/trialroad/trialroadmanager';
import { colour, paperText, tag } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

const STARS = [1, 2, 3];
const road = trialroadmanager.instance;

/** A stage of a chapter: who waits there, and the stars it has brought. */
export class trialroadicon extends basecomponent {
  img_icon!: Sprite;
  img_select!: Sprite;
  node_stars!: Node;
  node_new!: Node;
  text_title!: Label;

  setData(stage: Stage, isChosen: boolean, isOpen: boolean, choose: () => void): void {
    const { ID, mapNum, sceneNum } = stage;
    const stars = road.starsAt(stage);
    this.img_icon.picture = faceOf(stage);
    this.img_icon.grey = !isOpen;
    this.img_select.node.active = isChosen;
    this.text_title.text = text(208004, mapNum, sceneNum);
    this.node_stars.children.forEach((star, i) => {
      star.getComponent(Sprite)!.picture = `ui/star/${i < stars ? 7 : 'off'}`;
    });
    this.node_new.active = ID === road.getNewLevel();
    this.onPress(this.node, choose);
  }
}

export const stageIcon = (): Node =>
  button(
    'trialroadicon',
    { size: [112, 148], with: part(trialroadicon) },
    sprite('img_select', 'effect/glow', { at: [0, 16], size: [170, 170], color: colour.gold }),
    sprite('', 'ui/disc/6', { at: [0, 16], size: [96, 96] }),
    sprite('img_icon', '', { at: [0, 16], size: [88, 88] }),
    node(
      'node_stars',
      { at: [0, -32] },
      ...STARS.map((i) => sprite('', '', { at: [(i - 2) * 30, 0], size: [30, 30] })),
    ),
    paperText('text_title', '', { at: [0, -59], fontSize: 22, bold: true }),
    tag('node_new', 6, 208011, { at: [36, 58], size: [44, 30] }),
  );
