import { Widget } from '#engine/layout/widget';
import { Backdrop } from '#engine/picture/backdrop';
import { node, part, sprite } from '#engine/prefab';
import { guildcopyview } from '#social/guildboss/guildcopyview';
import { hurtBoxes } from '#social/guildboss/hurtboxes';
import { pictures } from '#social/guildboss/pictures';
import { raidReplay } from '#social/guildboss/raidreplay';
import { colour, heading, iconButton, largeGoldButton, largeJadeButton, nightText, sideDoor } from '#ui/blocks';
import { goodsShelf } from '#ui/rewards/goodsshelf';
import { topBar } from '#ui/views/topbar';

export default () =>
  node(
    'guildcopyview',
    { with: part(guildcopyview) },
    sprite('', pictures.lair, { with: part(Backdrop) }),
    // On the seal, which the picture has there on every screen.
    node('node_boss', { at: [0, -100], scale: 2.2 }),
    node(
      '',
      { size: [720, 120], with: part(Widget, { to: 'screen', top: 104 }) },
      sprite('', 'ui/title/ribbon', { at: [0, 18], size: [420, 88] }),
      heading('text_name', '', { at: [0, 20], size: [310, 50], fontSize: 36, color: colour.cream }),
    ),
    node(
      'node_choices',
      {},
      node(
        '',
        { size: [720, 0], with: part(Widget, { to: 'screen', bottom: 470 }) },
        sideDoor('btn_rank', 'plate/trophy@6', '伤害排行', { at: [-290, 40] }),
        sideDoor('btn_formation', 'plate/three-friends@4', '阵容', { at: [290, 40] }),
      ),
      node(
        '',
        { size: [720, 120], with: part(Widget, { to: 'screen', top: 104 }) },
        nightText('text_num', '', { at: [0, -46], fontSize: 25, bold: true, color: colour.straw }),
        iconButton('btn_left', 'ui/arrow/left', { at: [-264, 18] }),
        iconButton('btn_right', 'ui/arrow/right', { at: [264, 18] }),
      ),
      node(
        '',
        { size: [720, 440], with: part(Widget, { to: 'screen', bottom: 0 }) },
        sprite('', 'ui/panel/dark', { at: [0, 66], size: [696, 292] }),
        nightText('text_damage', '', {
          at: [-320, 178],
          anchor: [0, 0.5],
          fontSize: 27,
          bold: true,
          color: colour.straw,
        }),
        hurtBoxes('hurt_boxes', { at: [0, 92] }),
        nightText('', 116213, { at: [-320, -32], anchor: [0, 0.5], fontSize: 25, bold: true }),
        goodsShelf('goods_drops', { at: [-150, -32], size: 66, step: 74 }),
        largeJadeButton('btn_repetition', 117038, { at: [-160, -142], width: 220 }),
        largeGoldButton('btn_challenge', 116215, { at: [150, -142], width: 270 }),
      ),
    ),
    raidReplay('replay_raid'),
    topBar('top_bar'),
  );
