import { button } from '#engine/build';
import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import { label, sprite } from '#engine/prefab';
import type { Button } from '#engine/touch/button';
import type { ScrollView } from '#engine/touch/scrollview';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showRedPoint } from '#ui/nodes/redpoint';
import { systemmanager } from '#ui/systems/systemmanager';
import { scenemanager } from '#ui/views/scenemanager';

const systems = systemmanager.instance;

/** A row of buttons that lead to everything that makes the hero stronger. */
export class entrances extends basecomponent {
  sv_btn!: ScrollView;
  btn_left!: Button;
  btn_right!: Button;
  readonly #ways = new Map<number, Node>();
  #room = 0;

  override onLoad(): void {
    super.onLoad();
    this.#room = this.sv_btn.node.width;
    this.#open();
    this.onPress(this.btn_left, () => this.sv_btn.scrollToLeft(0.3));
    this.onPress(this.btn_right, () => this.sv_btn.scrollToRight(0.3));
    this.sv_btn.node.on('scrolling', this.#markEnds, this);
  }

  mark(): void {
    // A new player level opens more of them.
    this.#open();
    for (const [id, way] of this.#ways) {
      showRedPoint(way, [30, 44], systems.isRedPoint(id), 0.9);
    }
    this.#markEnds();
  }

  #open(): void {
    const open = systems.getTrainEntrance();
    if (open.length === this.#ways.size) return;
    const { node, content } = this.sv_btn;
    for (const [place, id] of open.entries()) {
      if (this.#ways.has(id)) continue;
      const way = entrance(id);
      content.insert(way, place);
      this.onPress(way, () => scenemanager.instance.changeViewBySysID(id));
      this.#ways.set(id, way);
    }
    // If there are only a few, they are centred.
    content.getComponent(Layout)!.apply();
    node.width = Math.min(this.#room, content.width);
  }

  /** An arrow shows that there are more buttons on its side, and has a red point if one of them has. */
  #markEnds(): void {
    const { sv_btn: strip } = this;
    const { x } = strip.offset;
    const ways = [...this.#ways.values()];
    const left = ways.filter((way) => way.x < x);
    const right = ways.filter((way) => way.x > x + strip.node.width);
    for (const [arrow, hidden] of [[this.btn_left, left] as const, [this.btn_right, right] as const]) {
      arrow.node.opacity = hidden.length ? 255 : 70;
      showRedPoint(
        arrow.node,
        [0, 32],
        hidden.some((way) => way.store.redPoint?.active),
        0.8,
      );
    }
  }
}

function entrance(id: number): Node {
  const { name, mainIcon = '' } = systems.getSysByID(id)!;
  return button(
    `btn_${id}`,
    { size: [76, 116] },
    sprite('', mainIcon, { at: [0, 15], size: [74, 74] }),
    label('', name, { at: [0, -37], size: [78, 30], bold: true, fontSize: 22, color: colour.cream }),
  );
}
