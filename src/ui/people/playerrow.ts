import { SEX_TYPE } from '#data/commondefine';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { row } from '#engine/build';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { nested, node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { paperText } from '#ui/blocks';
import type { Goods } from '#ui/goods/goods';
import { c_faceicon } from '#ui/icons/c_faceicon';
import faceicon from '#ui/icons/c_faceicon.prefab';
import { basecomponent } from '#ui/nodes/basecomponent';
import { guildText, type Player } from '#ui/people/player';
import { actionSpot, type PlayerAction, type playeraction } from '#ui/people/playeraction';
import { powerText } from '#ui/people/powertext';
import { rankMedal } from '#ui/people/rankmedal';
import { goodsShelf, type goodsshelf } from '#ui/rewards/goodsshelf';

/** What a list shows of a player. */
export interface PlayerLine extends Player {
  /** Place in a ranking; 0: he has none. */
  rank?: number;
  /** A text instead of his guild. */
  note?: string;
  /** The value that the list compares, and its name; without them his fight point. */
  value?: string | number;
  label?: string | number;
  /** Absent: the list doesn't show it. */
  isOnline?: boolean;
  /** The rewards for his place. */
  goods?: readonly Goods[];
  action?: PlayerAction;
  /** A second button beside the first one. */
  second?: PlayerAction;
  /** What a tap on the portrait does, instead of opening the popup about him. */
  press?: () => void;
}

/** The value that the list compares, with its name. */
export const worthOf = ({ value, label = 101033, power = 0 }: PlayerLine) => ({
  label: text(label),
  value: commontool.instance.intToString(value ?? power),
});

/** A player in a list. */
export class playerrow extends basecomponent {
  node_rank!: Node;
  text_norank!: Label;
  node_face!: Node;
  text_name!: Label;
  text_note!: Label;
  text_power!: Label;
  text_label!: Label;
  text_value!: Label;
  goods_row!: goodsshelf;
  text_nogoods!: Label;
  img_point!: Sprite;
  img_sex!: Sprite;
  action_row!: playeraction;
  action_second!: playeraction;
  #rank: number | undefined;

  setData(line: PlayerLine): void {
    const { roleID, name, level, sex, face, frame, rank, note = guildText(line), isOnline, goods = [] } = line;
    if (rank !== this.#rank) this.#showRank(rank);
    const icon = this.node_face.getComponent(c_faceicon)!;
    icon.setData(face, false, roleID, undefined, frame);
    icon.setLevel(level);
    icon.enableIconClick(line.press);
    const { label, value } = worthOf(line);
    this.text_name.text = name;
    this.text_note.text = note;
    this.text_power.text = powerText(line.power);
    this.text_label.text = label;
    this.text_value.text = value;
    this.img_sex.picture = sex === SEX_TYPE.BOY ? 'icon/item/male@blue' : 'icon/item/female@rose';
    this.img_point.node.active = isOnline !== undefined;
    this.img_point.grey = !isOnline;
    this.goods_row.show(goods);
    this.text_nogoods.node.active = !!line.goods && !goods.length;
    if (this.action_row.show(line.action)) this.action_row.flyTo(this.node_face);
    this.action_second.show(line.second);
  }

  #showRank(rank = -1): void {
    this.#rank = rank;
    this.text_norank.node.active = rank === 0;
    this.node_rank.destroyChildren();
    if (rank > 3) this.node_rank.add(paperText('text_rank', String(rank), { size: [68, 48], ...PLACE }));
    else if (rank > 0) this.node_rank.add(rankMedal(rank));
  }
}

const PLACE = { fontSize: 38, family: 'title' } as const;
const FADED = 0x8a7350;
const WIDTH = 648;

interface RowOptions extends Place {
  /** The row begins with the player's place. */
  ranked?: boolean;
  /**
   * What else the row has room for: a button beside the value; two buttons, with the value below the name; goods, or
   * the fight point, below the name.
   */
  room?: 'action' | 'actions' | 'goods' | 'power';
  /** The player's own row, which is golden. */
  own?: boolean;
}

export const rowHeight = (room?: RowOptions['room']): number => (room === 'goods' ? 136 : 104);

/** The node of a `playerrow`, 648 wide. */
export function playerRow(name: string, { ranked, room, own, ...place }: RowOptions = {}): Node {
  const height = rowHeight(room);
  const face = ranked ? -188 : -262;
  const left = face + 58;
  const column = room === 'action' ? 112 : 232;
  const line = (y: number, ...words: Node[]) => row('', { at: [left, y], anchor: [0, 0.5], spacingX: 6 }, ...words);
  // Name and note end before the value, or before the second button.
  const longest = room === 'actions' ? 56 : column - 58;
  // Above goods both share a line.
  const [nameWidth, noteWidth] = room === 'goods' ? [170, 150] : [longest - left - 32, 0];
  const called = [
    paperText('text_name', '', { fontSize: 26, bold: true, widest: nameWidth }),
    sprite('img_sex', '', { size: [26, 26] }),
  ];
  const noted = [
    sprite('img_point', 'ui/disc/2', { size: [14, 14], active: false }),
    paperText('text_note', '', { fontSize: 20, color: FADED, widest: noteWidth }),
  ];
  const worth =
    room === 'actions'
      ? [
          paperText('text_label', '', { fontSize: 20, color: FADED }),
          paperText('text_value', '', { fontSize: 24, bold: true }),
        ]
      : [
          paperText('text_label', '', { at: [column, 22], size: [150, 26], fontSize: 20, color: FADED }),
          paperText('text_value', '', { at: [column, -12], size: [156, 40], fontSize: 31, bold: true }),
        ];
  const words = {
    // There is no room for the sex.
    goods: () => [line(40, called[0], ...noted), node('', { active: false }, called[1]), ...worth],
    actions: () => [line(18, ...called), line(-20, ...worth, ...noted)],
    action: () => [line(18, ...called), line(-20, ...noted), ...worth],
    power: () => [line(28, ...called), line(-3, ...noted), ...worth],
  };
  return nested(
    name,
    () =>
      sprite(
        'playerrow',
        `ui/row/${own ? 'chosen' : 'light'}`,
        { size: [WIDTH, height], with: part(playerrow) },
        node('node_rank', { at: [-274, 0] }),
        paperText('text_norank', 204103, { at: [-276, 0], size: [74, 32], fontSize: 22, bold: true, active: false }),
        nested('node_face', faceicon, { at: [face, 2], scale: 0.78 }),
        ...words[room ?? 'action'](),
        paperText('text_power', '', {
          ...{ at: [left, -30], anchor: [0, 0.5], fontSize: 20, color: FADED },
          active: room === 'power',
        }),
        goodsShelf('goods_row', { at: [left + 34, -22], size: 66, step: 71 }),
        paperText('text_nogoods', 400025, { at: [left, -22], anchor: [0, 0.5], fontSize: 22, color: FADED }),
        actionSpot('action_row', { at: [252, 0] }),
        actionSpot('action_second', { at: [124, 0] }),
      ),
    place,
  );
}
