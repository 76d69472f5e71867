import { column, row, scroll } from '#engine/build';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import { heroTraits, traitTitle } from '#heroes/card/herotraits';
import { hero } from '#main/rolemodel/rolemodel';
import { otherplayerheroinfo } from '#social/card/otherplayerheroinfo';
import { colour, heading, iconButton, nightText, paperText } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import { marks } from '#ui/nodes/marks';
import { popup } from '#ui/popups/popup';

/** Three on either side of the hero: four pieces of gear, and below them two gems. */
const thing = (x: number, y: number): Node => itemIcon('icon', { at: [x, y], scale: 0.86 });
const [LEFT, RIGHT] = [-268, 268];

export default () =>
  popup(
    'otherplayerheroinfo',
    part(otherplayerheroinfo),
    { size: 'large', height: 960, title: '武将' },
    sprite('', 'ui/podium/night', { at: [0, 214], size: [638, 450] }),
    node('node_pet', { at: [0, 70], scale: 0.56 }),
    hero('node_player', { at: [0, 110], scale: 0.8 }),
    node('node_equip', {}, thing(LEFT, 386), thing(LEFT, 286), thing(RIGHT, 386), thing(RIGHT, 286)),
    node('node_holy', {}, thing(LEFT, 186), thing(RIGHT, 186)),
    marks('node_stars', 5, 38, { at: [0, 56], size: [0, 38] }),
    sprite(
      '',
      'ui/title/ribbon',
      { at: [0, -6], size: [500, 92] },
      heading('text_name', '', { at: [-70, 1], size: [250, 50], fontSize: 36 }),
      nightText('text_lv', '', { at: [140, 1], size: [130, 36], fontSize: 26, bold: true, color: colour.straw }),
    ),
    iconButton('btn_left', 'ui/arrow/left', { at: [-288, -6], size: [60, 60] }),
    iconButton('btn_right', 'ui/arrow/right', { at: [288, -6], size: [60, 60] }),
    row(
      '',
      { at: [0, -84], size: [0, 48], spacingX: 14 },
      sprite('img_camp', 'ui/camp/1', { size: [44, 44] }),
      sprite(
        'img_quality',
        'ui/tag/1',
        { size: [84, 40] },
        nightText('text_quality', '', { size: [74, 34], fontSize: 23, bold: true }),
      ),
      paperText('text_profession', '', { fontSize: 25, bold: true }),
      paperText('text_hurt', '', { fontSize: 25 }),
      iconButton('btn_say', 'icon/item/megaphone@brown', { size: [44, 44] }),
      iconButton(
        'btn_info',
        'ui/pill/dark',
        { size: [44, 44] },
        nightText('', 'i', { fontSize: 26, bold: true, color: colour.straw }),
      ),
    ),
    scroll(
      'sv_info',
      { at: [0, -284], size: [650, 330] },
      column(
        'content',
        { spacingY: 4, bottom: 12 },
        traitTitle(101274),
        column('node_basics', { size: [540, 0] }),
        heroTraits('traits_hero'),
        traitTitle(101273),
        paperText('text_content', '', { size: [590, 0], overflow: 'wrap', fontSize: 24 }),
      ),
    ),
  );
