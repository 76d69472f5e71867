import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Sprite } from '#engine/picture/sprite';
import { fieldTypes, label, nested, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { placard } from '#main/landscape/placard';
import { trialOf } from '#main/trials/trials';
import { outlookOf } from '#main/trials/windows';
import { bar, colour, heading, nightText, tag, thinOutline } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { type clock, clockPill } from '#ui/rewards/clock';
import { shortTime } from '#ui/rewards/timeleft';
import { lateFoe, type latemodel } from '#ui/skeletons/latemodel';
import redpoint from '#ui/systems/c_redpoint.prefab';
import { systemmanager } from '#ui/systems/systemmanager';
import { scenemanager } from '#ui/views/scenemanager';

const [WIDTH, HEIGHT] = [692, 300];
const LEFT = 26 - WIDTH / 2;
/** Size of the guest compared with one in a small window. */
const LARGER = 2.1;

/** A mode that is open for some hours only, with its foe and the life that he has left. */
export class eventwindow extends basecomponent {
  img_bg!: Sprite;
  node_guest!: Node;
  text_name!: Label;
  text_about!: Label;
  bar_left!: ProgressBar;
  text_left!: Label;
  clock_end!: clock;
  node_point!: Node;
  #guest: latemodel | undefined;

  /** Returns false if the event isn't open now. */
  show(id: number): boolean {
    const event = systemmanager.instance.isOpenSys(id) ? trialOf(id).event?.() : undefined;
    if (!event) return false;
    const { land, guests = [] } = outlookOf(id);
    const [figure, , , size] = guests[0];
    const { about, left, endsAt } = event;
    this.node.name = `btn_${id}`;
    this.img_bg.picture = placard(...land, WIDTH, HEIGHT);
    this.#guest ??= lateFoe(this.node_guest);
    this.#guest.show(`boss/${figure}`);
    this.node_guest.scaleY = LARGER * size;
    this.node_guest.scaleX = -LARGER * size;
    this.text_name.text = systemmanager.instance.getSysByID(id)!.name;
    this.text_about.text = about;
    this.bar_left.progress = left;
    this.text_left.text = `${Math.ceil(100 * left)}%`;
    this.clock_end.show(() => `剩余 ${shortTime(endsAt)}`);
    this.node_point.active = systemmanager.instance.isRedPoint(id);
    this.onPress(this.node, () => scenemanager.instance.changeViewBySysID(id, {}));
    return true;
  }
}

fieldTypes.event = eventwindow;

/** Named `event_...` it fills the field of the same name. */
export const eventWindow = (name: string): Node =>
  nested(name, () =>
    node(
      'eventwindow',
      { size: [WIDTH, HEIGHT], with: [part(Button, { zoom: 1.02 }), part(eventwindow)] },
      sprite('img_bg', ''),
      sprite('', 'effect/glow', { at: [150, 0], size: [560, 420], color: 0xff8a3a, opacity: 150 }),
      node('node_guest', { at: [164, -116] }),
      tag('', 6, '开启中', { at: [LEFT + 54, 112], size: [108, 38], fontSize: 24 }),
      heading('text_name', '', { at: [LEFT, 20], anchor: [0, 0.5], fontSize: 58 }),
      nightText('text_about', '', { at: [LEFT, -32], anchor: [0, 0.5], fontSize: 26, bold: true, color: colour.straw }),
      bar(
        'bar_left',
        'red',
        { at: [LEFT + 145, -74], width: 290, height: 30 },
        label('text_left', '', { fontSize: 21, bold: true, outline: thinOutline }),
      ),
      clockPill('clock_end', { at: [LEFT + 125, -114], width: 250 }),
      nested('node_point', redpoint, { at: [WIDTH / 2 - 12, HEIGHT / 2 - 12] }),
    ),
  );
