import { column, scroll } from '#engine/build';
import { engine } from '#engine/engine';
import { Layout } from '#engine/layout/layout';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { fieldTypes, node, part, sprite } from '#engine/prefab';
import { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import type { ScrollView } from '#engine/touch/scrollview';
import { nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showRedPoint } from '#ui/nodes/redpoint';
import { clock, clockTag } from '#ui/rewards/clock';
import { shortTime } from '#ui/rewards/timeleft';
import { spinemanager } from '#ui/skeletons/spinemanager';

/** A button of a menu. */
export interface Entry {
  name: string;
  picture: string;
  caption: string;
  waits(): boolean;
  glows?: boolean;
  endsAt?: number;
  open(): void;
}

const SIZE = 76;
/** A button with its caption, and the room between two. */
const HEIGHT = SIZE + 28;
const GAP = 6;
/** Room above the menus for the top bar. */
const TOP = 160;
/** From the end of a menu to the middle of a button below it; without a menu it is a little higher. */
const [BELOW, ALONE] = [60, 46];

/** A menu at a side of the idle map. It scrolls if it has more buttons than there is room for. */
export class sidemenu extends basecomponent {
  sv_buttons!: ScrollView;
  node_buttons!: Node;
  img_arrow!: Sprite;
  /** Lowest place for its end, px above the middle of the screen. */
  lowest = 0;

  override onLoad(): void {
    super.onLoad();
    this.sv_buttons.node.on('scrolling', this.#hint, this);
    this.fitScreen(this.#fit);
  }

  /** Shows as many whole buttons as there is room for. */
  #fit(): void {
    const shown = Math.floor((engine.free.top - TOP - this.lowest + GAP) / (HEIGHT + GAP));
    this.node.height = shown * (HEIGHT + GAP) - GAP;
  }

  show(entries: readonly Entry[]): void {
    fill(this.node_buttons, entries);
    this.#hint();
  }

  /** Calls `move` whenever `below` may have changed. */
  onResize(move: () => void, owner: object): void {
    for (const one of [this.node, this.node_buttons]) one.on('size-changed', move, owner);
  }

  /** The height at which a button below the menu stands. */
  get below(): number {
    // When the screen is turned, the menu may be placed after the one who asks.
    this.node.getComponent(Widget)!.apply();
    const height = Math.min(this.node_buttons.height, this.node.height);
    return this.node.y + this.node.height / 2 - height - (height ? BELOW : ALONE);
  }

  /** Shows the arrow while more than half a button is hidden below. */
  #hint(): void {
    const { maxOffset, offset } = this.sv_buttons;
    this.img_arrow.node.active = maxOffset.y - offset.y > SIZE / 2;
  }
}

fieldTypes.menu = sidemenu;

/** Named `menu_...` it fills the field of the same name. */
export const sideMenu = (name: string, lowest: number, edge: { left: number } | { right: number }): Node =>
  node(
    name,
    { size: [104, 0], with: [part(sidemenu, { lowest }), part(Widget, { to: 'screen', top: TOP, ...edge })] },
    scroll(
      'sv_buttons',
      { size: [104, 0], with: part(Widget, { top: 0, bottom: 0 }) },
      column('node_buttons', { size: [104, 0], spacingY: GAP }),
    ),
    sprite('img_arrow', 'ui/arrow/down', { size: [28, 28], active: false, with: part(Widget, { bottom: -22 }) }),
  );

/** Buttons are reused; those without an entry are hidden. */
function fill(list: Node, entries: readonly Entry[]): void {
  // Buttons that stay must not be hidden even for a moment: a finger may be on one.
  for (const child of list.children) child.active = entries.some(({ name }) => name === child.name);
  entries.forEach((entry, i) => {
    const button = list.find(entry.name) ?? createButton(entry);
    list.insert(button, i);
    button.getComponent(Button)!.onClick(entry.open, list);
    button.find('img')!.getComponent(Sprite)!.picture = entry.picture;
    button.find('text')!.getComponent(Label)!.text = entry.caption;
    const { endsAt = 0 } = entry;
    const left = button.find('clock_end')!.getComponent(clock)!;
    left.active = endsAt > 0;
    left.show(() => shortTime(endsAt));
    showRedPoint(button, [34, 38], entry.waits());
  });
  list.getComponent(Layout)!.apply();
}

function createButton({ name, glows }: Entry): Node {
  const made = node(
    name,
    { size: [104, HEIGHT], with: part(Button) },
    sprite('img', '', { at: [0, 14], size: [SIZE, SIZE] }),
    nightText('text', '', {
      at: [0, -38],
      size: [104, 28],
      fontSize: 21,
    }),
    clockTag('clock_end', { at: [0, -11] }),
  );
  if (glows) {
    addEffect(made, 'ui_00058', 0);
    addEffect(made, 'eft_ui_203', 2);
  }
  return made;
}

function addEffect(button: Node, name: string, index: number): void {
  spinemanager.instance.createSpine(name, (effect) => {
    if (!effect || !button.valid) return;
    button.insert(effect, index).setPosition(0, 14);
    effect.setAnimation(0, 'wait', true);
  });
}
