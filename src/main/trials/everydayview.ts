import { text } from '#data/text';
import type { Node } from '#engine/node';
import { Label } from '#engine/text/label';
import { systemmanager } from '#ui/systems/systemmanager';
import { baseview } from '#ui/views/baseview';
import { scenemanager } from '#ui/views/scenemanager';

const systems = systemmanager.instance;

/** Number of a card's system, the end of its name. */
const idOf = (card: Node) => Number(card.name.split('_')[1]);

function write(card: Node, name: string, words: string): void {
  const found = card.find(name)?.getComponent(Label);
  if (found) found.text = words;
}

/** Ways to play, a card each: what they are, from which level on, and whether something waits there. */
export class everydayview extends baseview {
  override onLoad(): void {
    super.onLoad();
    for (const card of this.cards) this.#open(card);
    this.updateRedPoint();
  }

  override updateRedPoint(): void {
    for (const card of this.cards) card.find('c_redpoint')!.active = systems.isRedPoint(idOf(card));
  }

  protected get cards(): readonly Node[] {
    return this.node.find('content')!.children;
  }

  /** A card whose system nobody knows yet. */
  protected showUnknown(_card: Node): void {}

  #open(card: Node): void {
    const system = systems.getSysByID(idOf(card));
    card.find('node_lock')!.active = !!system && !systems.isOpenSys(system.sysID);
    if (!system) {
      this.showUnknown(card);
      return;
    }
    const { sysID, name, level = 0, itemdes } = system;
    write(card, 'name', name);
    write(card, 'itemdes', text(itemdes));
    write(card, 'node_lock/text_lock', systems.isThere(sysID) ? text(401036, level) : text(107008));
    this.onPress(card, () => scenemanager.instance.changeViewBySysID(sysID, {}));
  }
}
