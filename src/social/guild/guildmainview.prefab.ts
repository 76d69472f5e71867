import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { label, node, type Place, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { hero } from '#main/rolemodel/rolemodel';
import { guildmainview } from '#social/guild/guildmainview';
import { pictures } from '#social/guild/pictures';
import { colour, heading, nightText } from '#ui/blocks';
import { progressBoxes } from '#ui/boxes/progressboxes';
import { softSides } from '#ui/nodes/softsides';
import { topBar } from '#ui/views/topbar';

/** A building that can be pressed; its foot stands on its place. */
const door = (index: number, picture: string, text: number, place: Place): Node =>
  sprite(
    `node_build_${index}`,
    picture,
    { anchor: [0.5, 0], ...place, with: part(Button, { zoom: 1.04 }) },
    sprite('', 'ui/tip/dark', { at: [0, -8], size: [156, 46] }),
    label(`text_build_${index}`, text, {
      at: [0, -8],
      size: [140, 36],
      family: 'title',
      fontSize: 30,
      color: colour.straw,
    }),
  );

/** Where members stand, from back to front; on low screens the last four have no room. */
const PLACES = [
  [-78, 14, 0.24],
  [62, -40, 0.26],
  [-88, -246, 0.3],
  [92, -226, 0.3],
  [-232, -530, 0.36],
  [236, -524, 0.36],
  [84, -500, 0.35],
  [-84, -540, 0.38],
] as const;

function member([x, y, size]: (typeof PLACES)[number], i: number): Node {
  const person = hero(`member_${i + 1}`, { at: [x, y], scale: size, active: false });
  // Those at the sides look to the middle.
  if (x > 0) person.scaleX *= -1;
  return person;
}

export default () =>
  node(
    'guildmainview',
    { with: part(guildmainview) },
    sprite('img_ground', pictures.ground),
    softSides(),
    door(1, pictures.hall, 401014, { at: [0, 122], scale: 0.9 }),
    heading('text_name', '', { at: [0, 282], size: [132, 36], fontSize: 30, color: colour.straw }),
    door(2, pictures.ranks, 401013, { at: [-244, -44] }),
    door(4, pictures.shop, 401016, { at: [240, -44] }),
    door(3, pictures.gifts, 401015, { at: [-240, -328], scale: 0.88 }),
    door(5, pictures.boss, 401017, { at: [240, -328], scale: 0.88 }),
    node('node_members', {}, ...PLACES.map(member)),
    node(
      'node_plate',
      { size: [720, 84], with: part(Widget, { to: 'screen', top: 118 }) },
      sprite('', 'ui/tip/dark', { size: [420, 76] }),
      sprite('img_symbol', '', { at: [-196, 0], size: [92, 92] }),
      nightText('text_level', '', { at: [-136, 0], anchor: [0, 0.5], fontSize: 28, bold: true, color: colour.straw }),
      nightText('text_count', '', { at: [190, 0], anchor: [1, 0.5], fontSize: 26, bold: true }),
    ),
    node(
      'node_gifts',
      { size: [720, 214], active: false, with: part(Widget, { to: 'screen', bottom: 0 }) },
      sprite('btn_gifts', 'ui/panel/dark', { at: [0, -18], size: [700, 240], with: part(Button, { zoom: 1 }) }),
      heading('', 401015, { at: [-318, 70], anchor: [0, 0.5], fontSize: 32, color: colour.straw }),
      nightText('text_charge', '', { at: [318, 70], anchor: [1, 0.5], fontSize: 22, bold: true }),
      progressBoxes('boxes_charge', 4, 540, { at: [-34, -6], scale: 0.96 }),
    ),
    topBar('top_bar'),
  );
