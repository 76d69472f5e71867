import { Widget } from '#engine/layout/widget';
import { Backdrop } from '#engine/picture/backdrop';
import { label, nested, node, part, sprite } from '#engine/prefab';
import { PITCH, towerRoom } from '#modes/tower/towerroom';
import { towerString } from '#modes/tower/towerstring';
import { towerview } from '#modes/tower/towerview';
import { colour, goldButton, heading, iconButton, jadeButton, nightText, thinOutline } from '#ui/blocks';
import faceicon from '#ui/icons/c_faceicon.prefab';
import { goodsShelf } from '#ui/rewards/goodsshelf';
import { triesLeft } from '#ui/tries/triesleft';
import { DOORS, topBar } from '#ui/views/topbar';

/** Height of what lies between the doors and the tower. */
const FOOT = 206;
/** Middle of the floor where the hero stands. */
const HERE = 122;
const SIDE = -286;

const door = (name: string, picture: string, words: string, y: number) =>
  iconButton(
    name,
    picture,
    { at: [SIDE, y], size: [80, 80] },
    nightText('', words, { at: [0, -52], fontSize: 23, bold: true }),
  );

const witness = (_: unknown, i: number) => {
  const words = { fontSize: 20, bold: true, outline: thinOutline };
  return node(
    `node_user_${i + 1}`,
    { at: [i * 97, 0] },
    nested('face', faceicon, { scale: 0.46 }),
    label('text_userName', '', { ...words, at: [0, -25], widest: 91, color: colour.cream }),
    label('text_userPower', '', { ...words, at: [0, -46], color: colour.straw }),
  );
};

export default () =>
  node(
    'towerview',
    { with: part(towerview) },
    sprite('', 'ui/scene/splash', { with: part(Backdrop) }),
    node(
      'node_tower',
      { size: [720, 0], with: part(Widget, { to: 'screen', bottom: DOORS + FOOT - 8 }) },
      node(
        'node_floors',
        {},
        ...[3, 2, -1, 0, 1].map((i) => towerRoom(`node_tower_${i + 1}`, HERE + i * PITCH)),
        node(
          'node_finish',
          { at: [-80, HERE + PITCH + 51] },
          label('', 204151, {
            at: [-24, 35],
            anchor: [0, 0.5],
            fontSize: 20,
            color: colour.straw,
            outline: thinOutline,
          }),
          ...Array.from({ length: 3 }, witness),
        ),
      ),
      goldButton('btn_challenge', 108034, { at: [84, HERE + PITCH - 171], width: 270 }),
      towerString('string_prizes', { at: [SIDE, 300] }),
      door('btn_rank', 'plate/trophy-cup@5', '排行', 204),
      door('btn_shop', 'plate/shop@3', '商店', 86),
    ),
    node(
      'node_btm',
      { size: [720, FOOT], with: part(Widget, { to: 'screen', bottom: DOORS - 4 }) },
      sprite('', 'ui/bar/bottom', { size: [960, FOOT] }),
      heading('text_foot', '', { at: [-330, 66], anchor: [0, 0.5], fontSize: 30, color: colour.straw }),
      goodsShelf('goods_foot', { size: 88, step: 92, at: [-286, -12] }),
      jadeButton('btn_sweeps', 117038, { at: [202, 30], width: 220 }),
      triesLeft('tries_sweeps', 203730, { at: [192, -50] }),
      triesLeft('tries_floors', '今日挑战：', { at: [200, 66] }),
      jadeButton('btn_info', 204123, { at: [128, -4], width: 164 }),
      jadeButton('btn_formation', 204356, { at: [282, -4], width: 130 }),
      nightText('text_teamPower', '', { at: [200, -68], fontSize: 22, bold: true }),
    ),
    topBar('top_bar'),
    node(
      'node_maxRank',
      { size: [240, 84], with: part(Widget, { to: 'screen', top: 14, right: 14 }) },
      sprite('', 'ui/pill/dark', { size: [240, 78] }),
      nested('node_maxFace', faceicon, { at: [-80, 0], scale: 0.62 }),
      label('text_maxName', '', { at: [-40, 16], anchor: [0, 0.5], widest: 148, fontSize: 22, bold: true }),
      label('text_maxFloor', '', { at: [-40, -15], anchor: [0, 0.5], fontSize: 21, bold: true, color: colour.straw }),
    ),
  );
