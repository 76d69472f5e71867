import type { TeamMember } from '#battle/onhook/idlemap';
import { SEX_TYPE } from '#data/commondefine';
import type { Node } from '#engine/node';
import { fieldTypes, label, nested, node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { hero, ON_FOOT, rolemodel } from '#main/rolemodel/rolemodel';
import { colour, heading, iconButton } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { bubbleUp } from '#ui/nodes/bubbleup';
import { showPlayerCard } from '#ui/people/playercard';
import { powerText } from '#ui/people/powertext';

/** Opacity of the figure of stone in an empty place. */
const SHADE = 90;

/** One of a team's three places: the player who stands there, or a button to invite somebody. */
export class coopseat extends basecomponent {
  node_model!: Node;
  node_member!: Node;
  node_urge!: Node;
  text_name!: Label;
  text_power!: Label;
  btn_person!: Button;
  btn_invite!: Button;

  override onLoad(): void {
    super.onLoad();
    this.node_urge.active = false;
  }

  /** `invite`: only if the player may invite somebody. */
  show(member: TeamMember | undefined, invite?: () => void): void {
    const model = this.node_model.getComponent(rolemodel)!;
    const { name = '', power = 0, sex = SEX_TYPE.BOY, roleID } = member?.baseInfo ?? {};
    model.setData(ON_FOOT, sex, member?.weaponType ?? 1, member?.fashion ?? []);
    model.customMaterial = member ? 'none' : 'stone';
    this.node_model.opacity = member ? 255 : SHADE;
    this.node_member.active = this.btn_person.active = !!member;
    this.btn_invite.active = !member && !!invite;
    this.text_name.text = name;
    this.text_power.text = powerText(power);
    if (invite) this.onPress(this.btn_invite, invite);
    if (roleID) this.onPress(this.btn_person, () => showPlayerCard(this, roleID));
  }

  /** This player asks the leader to begin. */
  urge(): void {
    bubbleUp(this.node_urge);
  }
}

fieldTypes.seat = coopseat;

/** Named `seat_...` it fills the field of the same name; the leader's stands in front, in gold light. */
export function coopSeat(name: string, isLeader: boolean, place: Place): Node {
  const model = hero('node_model', { scale: isLeader ? 0.78 : 0.7 });
  if ((place.at?.[0] ?? 0) > 0) model.scaleX *= -1;
  return nested(
    name,
    () =>
      node(
        'coopseat',
        { with: part(coopseat) },
        sprite('', 'effect/glow', { size: [250, 90], color: isLeader ? colour.gold : 0x9be4d8, opacity: 170 }),
        node('btn_person', { at: [0, 120], size: [190, 250], with: part(Button) }),
        model,
        sprite(
          'node_member',
          'ui/tip/dark',
          { at: [0, -56], size: [206, 78] },
          label('text_name', '', { at: [0, 15], widest: 184, fontSize: 25, bold: true, color: colour.cream }),
          label('text_power', '', { at: [0, -15], size: [184, 28], fontSize: 21, color: colour.straw }),
        ),
        sprite(
          'node_urge',
          'ui/panel/inner',
          { at: [0, 324], size: [158, 76] },
          label('', '我等的花儿\n都谢了！', { lineHeight: 28, fontSize: 22, bold: true, color: colour.brown }),
        ),
        iconButton(
          'btn_invite',
          'ui/disc/3',
          { at: [0, 128], size: [104, 104] },
          sprite('', 'ui/mark/plus', { at: [0, 2], size: [76, 76] }),
          heading('', '邀请好友', { at: [0, -184], fontSize: 28 }),
        ),
      ),
    place,
  );
}
