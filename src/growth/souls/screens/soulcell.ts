import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { artifactdata } from '#growth/souls/artifactdata';
import { lineOf } from '#growth/souls/screens/soultexts';
import { paperText } from '#ui/blocks';
import type { c_icon, IconRecord } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';

/** A war soul in a list: what it raises, whether it is worn, locked or chosen. */
export class soulcell extends basecomponent {
  icon_soul!: c_icon;
  node_worn!: Node;
  node_locked!: Node;
  node_chosen!: Node;
  text_main!: Label;

  setData(artifact: artifactdata, touched: () => void, isChosen = false): void {
    const { mainAttr } = artifact.getAttr();
    const { name, value } = mainAttr ? lineOf(mainAttr) : { name: '', value: '' };
    this.#show(artifact, `${name}${value}`, touched, isChosen);
    this.node_worn.active = artifact.getPetID() > 0;
    this.node_locked.active = artifact.isLocked;
  }

  /** For other items in the list, like stones. */
  setThing(thing: IconRecord, count: number, touched: () => void, isChosen: boolean): void {
    this.#show(thing, thing.getBase()?.name ?? '', touched, isChosen);
    this.icon_soul.setCount(count);
    this.node_worn.active = this.node_locked.active = false;
  }

  #show(thing: IconRecord, words: string, touched: () => void, isChosen: boolean): void {
    this.icon_soul.setItem(thing);
    this.icon_soul.enableIconClick(touched);
    this.text_main.text = words;
    this.node_chosen.active = isChosen;
  }
}

export const soulCell = (): Node =>
  node(
    'soulcell',
    { size: [122, 138], with: part(soulcell) },
    itemIcon('icon_soul', { at: [0, 14] }),
    sprite(
      'node_worn',
      'ui/tag/7',
      { at: [0, -24], size: [84, 30] },
      paperText('', 204061, { fontSize: 20, bold: true }),
    ),
    sprite('node_locked', 'ui/mark/lock', { at: [36, 52], size: [32, 32] }),
    sprite('node_chosen', 'ui/check/on', { at: [38, 50], size: [42, 42] }),
    paperText('text_main', '', { at: [0, -54], size: [118, 26], fontSize: 20 }),
  );
