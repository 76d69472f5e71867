import { EQUIP_WEAPON_TYPE, SEX_TYPE } from '#data/commondefine';
import { text } from '#data/text';
import { button } from '#engine/build';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { instantiate, label, nested, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { placard } from '#main/landscape/placard';
import { hero, ON_FOOT, rolemodel } from '#main/rolemodel/rolemodel';
import { nextAt, trialOf } from '#main/trials/trials';
import { mysteries, outlookOf } from '#main/trials/windows';
import { colour, heading, nightText, thinOutline } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { type clock, clockTag } from '#ui/rewards/clock';
import { shortTime } from '#ui/rewards/timeleft';
import { lateFoe } from '#ui/skeletons/latemodel';
import redpoint from '#ui/systems/c_redpoint.prefab';
import { systemmanager } from '#ui/systems/systemmanager';
import type { Guest } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

/** Two side by side, or one across the screen. */
export const SMALL = [340, 200] as const;
export const WIDE = [692, 200] as const;
/** More free tries than this are shown as a number. */
const LIGHTS = 5;
/** A robe that players get in the first days. */
const ROBE = 192_002;

const systems = systemmanager.instance;

/** A way to play: a window into its place, what there is to do, and how far the player has come. */
export class trialwindow extends basecomponent {
  img_bg!: Sprite;
  node_guests!: Node;
  text_des!: Label;
  text_name!: Label;
  text_state!: Label;
  node_lights!: Node;
  text_tries!: Label;
  clock_next!: clock;
  node_lock!: Node;
  text_lock!: Label;
  node_point!: Node;
  #id = 0;

  setData(id: number): void {
    if (id !== this.#id) this.#look(id);
    const system = systems.getSysByID(id);
    const isOpen = !!system && systems.isOpenSys(id);
    this.img_bg.grey = !isOpen;
    this.node_guests.active = isOpen;
    this.text_name.text = system?.name ?? mysteries[id]?.name ?? '';
    this.node_lock.active = !isOpen;
    this.text_lock.text = system ? systems.lockOf(id) : text(426001);
    this.text_des.text = this.node.width > SMALL[0] ? text(system?.itemdes ?? 0) : '';
    this.text_state.text = isOpen ? (trialOf(id).state?.() ?? '') : '';
    this.node_point.active = systems.isRedPoint(id);
    this.#showTries(id, isOpen);
    this.onPress(this.node, () => {
      if (system) scenemanager.instance.changeViewBySysID(id, {});
      else tipsmanager.instance.flyMsg(text(426001));
    });
  }

  #look(id: number): void {
    this.#id = id;
    this.node.name = `btn_${id}`;
    const { land, guests = [] } = outlookOf(id);
    const { width, height } = this.node;
    this.img_bg.picture = placard(...land, width, height);
    this.node_guests.destroyChildren();
    for (const guest of guests) this.node_guests.add(guestOf(guest));
  }

  /** Shows free tries as lights; if there are none, the time until the next. */
  #showTries(id: number, isOpen: boolean): void {
    const { tries } = trialOf(id);
    const [left, most] = isOpen && tries ? [tries.left(), tries.most?.() ?? tries.left()] : [0, 0];
    const isCounted = Math.max(left, most) > LIGHTS;
    this.text_tries.text = isCounted ? `${left}/${most}` : '';
    this.node_lights.children.forEach((light, i) => {
      light.active = !isCounted && i < Math.max(left, most);
      light.getComponent(Sprite)!.picture = `ui/pip/${i < left ? 7 : 'off'}`;
    });
    const next = nextAt(id);
    this.clock_next.node.active = !!next;
    if (next) this.clock_next.show(() => shortTime(next));
  }
}

function guestOf([figure, x, y, size]: Guest): Node {
  const place = { at: [x, y], scale: size } as const;
  if (figure.includes('/')) return sprite('', figure, { ...place, anchor: [0.5, 0] });
  if (figure === 'hero') {
    const made = instantiate(() => hero('hero', place));
    made.getComponent(rolemodel)!.setData(ON_FOOT, SEX_TYPE.BOY, EQUIP_WEAPON_TYPE.TYPE_1, [ROBE]);
    return made;
  }
  const made = node('', place);
  made.scaleX = -size;
  lateFoe(made).show(`boss/${figure}`);
  return made;
}

/** Guests stand at its right side. */
export function trialWindow([width, height]: readonly [number, number]): Node {
  const [left, right] = [24 - width / 2, width / 2 - 20];
  const words = { anchor: [0, 0.5], fontSize: 22, bold: true } as const;
  return button(
    'trialwindow',
    { size: [width, height], zoom: 1.03, with: part(trialwindow) },
    sprite('img_bg', ''),
    node('node_guests', { at: [(width - SMALL[0]) / 2, 0] }),
    nightText('text_des', '', { ...words, at: [left, 66], outline: thinOutline }),
    heading('text_name', '', { at: [left, -40], anchor: [0, 0.5], fontSize: 34 }),
    nightText('text_state', '', { ...words, at: [left, -75], color: colour.straw, outline: thinOutline }),
    node(
      'node_lights',
      {},
      ...Array.from({ length: LIGHTS }, (_, i) => sprite('', '', { at: [right - 12 - 24 * i, -75], size: [25, 25] })),
    ),
    label('text_tries', '', { at: [right, -75], anchor: [1, 0.5], fontSize: 22, bold: true, outline: thinOutline }),
    clockTag('clock_next', { at: [right - 42, -48] }),
    node(
      'node_lock',
      { at: [left, -75] },
      sprite('', 'ui/mark/lock', { at: [12, 1], size: [28, 28] }),
      nightText('text_lock', '', { ...words, at: [32, 0] }),
    ),
    nested('node_point', redpoint, { at: [width / 2 - 12, height / 2 - 12] }),
  );
}
