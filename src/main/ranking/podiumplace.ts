import type { Node } from '#engine/node';
import { label, nested, node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { hero, ON_FOOT, rolemodel } from '#main/rolemodel/rolemodel';
import { colour, nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { guildText } from '#ui/people/player';
import { actionSpot, type playeraction } from '#ui/people/playeraction';
import { showPlayerCard } from '#ui/people/playercard';
import { type PlayerLine, worthOf } from '#ui/people/playerrow';
import { powerText } from '#ui/people/powertext';
import { goodsShelf, type goodsshelf } from '#ui/rewards/goodsshelf';

/** Track of short gestures. */
const GESTURE = 1;

/** One of the first three, in person; a tap on him tells more. */
export class podiumplace extends basecomponent {
  btn_person!: Button;
  node_model!: Node;
  node_info!: Node;
  text_nobody!: Label;
  text_name!: Label;
  text_power!: Label;
  text_value!: Label;
  text_note!: Label;
  goods_place!: goodsshelf;
  action_place!: playeraction;

  /** Without a player the place is shown as free. */
  setData(line: PlayerLine | undefined): void {
    this.btn_person.node.active = this.node_info.active = !!line;
    this.text_nobody.node.active = !line;
    if (!line) return;
    const { roleID, name, level, sex, weapon, fashion, note = guildText(line), goods = [], action } = line;
    const { label, value } = worthOf(line);
    const worth = `${label} ${value}`;
    const model = this.node_model.getComponent(rolemodel)!;
    model.setData(ON_FOOT, sex, weapon, fashion);
    this.text_name.text = name;
    this.text_power.text = `lv.${level}  ${powerText(line.power)}`;
    // If the fight point has no line, the level is shown here.
    this.text_value.text = this.text_power.node.active ? worth : `lv.${level}  ${worth}`;
    this.text_note.text = note;
    this.goods_place.show(goods);
    if (this.action_place.show(action)) {
      this.action_place.flyTo(this.btn_person.node, () => model.setAnimation(GESTURE, 'cheer', false));
    }
    this.onPress(this.btn_person, () => showPlayerCard(this, roleID));
  }
}

const METALS = ['gold', 'steel', 'amber'];
const [ICON, STEP] = [56, 60];

/** Heights of the three blocks above what stands at their foot. */
const HEIGHTS = [172, 154, 144];
/** Room at the foot: for a button, goods in two lines, or the fight point where something else counts. */
export type PodiumRoom = 'action' | 'goods' | 'power';
export const podiumFoot = (room?: PodiumRoom): number => (room ? { action: 74, goods: 138, power: 44 }[room] : 18);

/** 212 wide; it stands on its node. */
export function podiumPlace(rank: 1 | 2 | 3, room: PodiumRoom | undefined, place: Place): Node {
  const foot = podiumFoot(room);
  const high = HEIGHTS[rank - 1] + foot;
  const model = hero('node_model', { at: [0, high - 12], scale: rank === 1 ? 0.56 : 0.5 });
  // Those at the sides look to the middle.
  if ((place.at?.[0] ?? 0) > 0) model.scaleX *= -1;
  const badge = high - 42;
  const line = { size: [176, 28], bold: true } as const;
  const hasPower = room === 'power';
  const below = hasPower ? -54 : -28;
  return nested(
    `place_${rank}`,
    () =>
      node(
        'podiumplace',
        { with: part(podiumplace) },
        sprite('', `ui/podium/${rank}`, { anchor: [0.5, 0], size: [212, high] }),
        node('btn_person', { at: [0, high + 90], size: [180, 210], with: part(Button) }),
        model,
        sprite('', `icon/item/laurels@${METALS[rank - 1]}`, { at: [0, badge], size: [66, 66] }),
        nightText('', String(rank), { at: [0, badge], fontSize: 34, bold: true }),
        nightText('text_nobody', 203889, { at: [0, badge - 56], fontSize: 24 }),
        node(
          'node_info',
          { at: [0, badge - 44], active: false },
          nightText('text_name', '', { widest: 176, bold: true, fontSize: 25 }),
          label('text_power', '', { ...line, at: [0, -28], fontSize: 20, color: colour.cream, active: hasPower }),
          label('text_value', '', { ...line, at: [0, below], fontSize: 20, color: colour.straw }),
          label('text_note', '', { ...line, at: [0, below - 26], fontSize: 20, bold: false, color: 0xb9d2d4 }),
          goodsShelf('goods_place', { at: [-STEP / 2, -98], size: ICON, step: STEP, columns: 2, wraps: true }),
          actionSpot('action_place', { at: [0, -98] }),
        ),
      ),
    place,
  );
}
