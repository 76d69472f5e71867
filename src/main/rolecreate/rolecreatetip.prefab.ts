import { SEX_TYPE } from '#data/commondefine';
import { button } from '#engine/build';
import { Backdrop } from '#engine/picture/backdrop';
import { label, node, part, sprite } from '#engine/prefab';
import { rolecreatetip } from '#main/rolecreate/rolecreatetip';
import { colour, entryField, goldButton, iconButton } from '#ui/blocks';

const GROUND = -212;

const place = (sex: SEX_TYPE, x: number) =>
  node(
    `hero_${sex}`,
    { at: [x, 0] },
    sprite('light', 'effect/glow', { at: [0, 250], size: [620, 760], color: 0xfff3c8, opacity: 150 }),
  );

/** The whole hero takes the touch. */
const choice = (name: string, text: string, x: number) =>
  button(
    name,
    { at: [x, 0], size: [330, 690], zoom: 1 },
    sprite('img_di', 'ui/button/small/paper', { at: [0, -308], size: [150, 72] }),
    sprite('img_sel', 'ui/button/small/jade', { at: [0, -308], size: [150, 72] }),
    label('text', text, { at: [0, -304], family: 'title', fontSize: 32, color: colour.ink }),
  );

export default () =>
  node(
    'rolecreatetip',
    { with: part(rolecreatetip) },
    sprite('img_scene', 'ui/scene/role', { with: part(Backdrop) }),
    node('node_bg', { at: [0, GROUND] }, place(SEX_TYPE.GIRL, -168), place(SEX_TYPE.BOY, 168)),
    node(
      'node_ui',
      {},
      node('node_sex', { at: [0, 26] }, choice('btn_girl', '女', -168), choice('btn_boy', '男', 168)),
      entryField('input_name', { at: [-46, -380], size: [400, 80], fontSize: 32, placeholder: '点击输入名字' }),
      iconButton('btn_random', 'plate/perspective-dice-six-faces-random@2', { at: [210, -380] }),
      goldButton('btn_confirm', '确 定', { at: [0, -496], width: 340 }),
    ),
  );
