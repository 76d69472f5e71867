import '#battle/art/kit';
import { myskill } from '#battle/picks/myskill';
import { skillMedal } from '#battle/picks/skillmedal';
import { row } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { colour, footButtons, goldButton, jadeButton, paperText, paperTitle } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

const cell = (hollow: string) => {
  const known = skillMedal('known', 88, { at: [0, 26], with: part(Button) });
  known.add(paperText('text_name', '', { at: [0, -62], size: [104, 28], fontSize: 22, bold: true }));
  known.add(paperText('text_lv', '', { at: [0, -88], size: [104, 26], fontSize: 20, color: colour.cinnabar }));
  return node(
    '',
    { size: [106, 150] },
    node(
      'unknown',
      { at: [0, 26] },
      sprite('', hollow, { size: [80, 80], opacity: 90 }),
      paperText('', 411634, { at: [0, -62], fontSize: 20, color: 0x9a8a72 }),
    ),
    known,
  );
};

const list = (name: string, y: number, hollow: string) =>
  row(name, { at: [0, y], size: [0, 150] }, ...Array.from({ length: 6 }, () => cell(hollow)));

export default () =>
  popup(
    'myskill',
    part(myskill),
    { size: 'large', height: 640, title: '已习得的武艺' },
    paperTitle('', 411635, { at: [0, 236] }),
    list('node_list_zhu', 126, 'ui/disc/1'),
    paperTitle('', 411636, { at: [0, 16] }),
    list('node_list_bei', -94, 'ui/plate/1'),
    footButtons(
      '',
      { at: [0, -244] },
      jadeButton('btn_exit', '退出', { width: 176 }),
      goldButton('btn_continue', '继续战斗', { width: 210 }),
      jadeButton('btn_statistical', '伤害统计', { width: 176 }),
    ),
  );
