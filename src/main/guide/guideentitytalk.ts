import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { TextBase } from '#engine/text/textbase';
import { tween } from '#engine/time/tween';
import { type GuideStep, guidemanager } from '#main/guide/guidemanager';
import { basecomponent } from '#ui/nodes/basecomponent';
import { latemodel } from '#ui/skeletons/latemodel';
import { spinemanager } from '#ui/skeletons/spinemanager';

/** Places of the speaker: in the middle, on the left, on the right. */
const SIDES = [0, -210, 210];

/** Somebody speaks, line by line; each line waits for a touch. */
export class guideentitytalk extends basecomponent {
  node_pet!: Node;
  node_name!: Node;
  img_arrow!: Sprite;
  text_name!: TextBase;
  rich_content!: TextBase;
  #speaker!: latemodel;
  #line = 0;

  override onLoad(): void {
    super.onLoad();
    this.#speaker = new latemodel(
      this.node_pet,
      (code, created) => spinemanager.instance.createSpine(code, (made) => created([made, null])),
      'effect01',
    );
    tween(this.img_arrow.node).by(1, { y: -12 }).by(1, { y: 12 }).forever().start();
  }

  setData(step: GuideStep): void {
    const lines = step.dialogContent.split(';');
    this.#show(step, lines[0]);
    this.onPress(this.node, () => {
      this.#line++;
      if (this.#line < lines.length) this.#show(step, lines[this.#line]);
      else guidemanager.instance.nextStep();
    });
  }

  /** A line without a speaker or a side of its own keeps the name and the place. */
  #show({ petID, station }: GuideStep, line: string): void {
    const speaker = clientdb.instance.getBaseVoById('pet', petID[this.#line]);
    this.#speaker.show(speaker?.drawCode ?? '');
    if (speaker) this.text_name.text = speaker.name;
    const side = SIDES[station[this.#line]];
    if (side !== undefined) this.node_pet.x = this.node_name.x = side;
    this.rich_content.text = line;
  }
}
