import type { Node } from '#engine/node';
import { part, sprite } from '#engine/prefab';
import { hero } from '#main/rolemodel/rolemodel';
import { friendinfo } from '#social/friends/friendinfo';
import { goldButton, jadeButton, paperText, sheet } from '#ui/blocks';
import { playerRow } from '#ui/people/playerrow';
import { popup } from '#ui/popups/popup';

const fact = (name: string, icon: string, y: number): Node =>
  sheet(
    '',
    [304, 84],
    { at: [170, y] },
    sprite('', `icon/item/${icon}@brown`, { at: [-120, 0], size: [38, 38] }),
    paperText(name, '', { at: [-90, 0], anchor: [0, 0.5], size: [228, 34], fontSize: 23 }),
  );

export default () =>
  popup(
    'friendinfo',
    part(friendinfo),
    { size: 'large', height: 640, title: 111001 },
    playerRow('node_player', { at: [0, 200] }),
    sprite('', 'ui/podium/night', { at: [-154, -14], size: [336, 284] }),
    hero('node_hero', { at: [-154, -106], scale: 0.6 }),
    fact('text_ID', 'id-card', 82),
    fact('text_mapLv', 'mountains', -14),
    fact('text_guildName', 'pagoda', -110),
    jadeButton('btn_fight', '切磋', { at: [-154, -146] }),
    jadeButton('btn_blackList', 111026, { at: [-216, -236] }),
    jadeButton('btn_check', 111029, { at: [0, -236] }),
    jadeButton('btn_delete', 111025, { at: [216, -236] }),
    goldButton('btn_add', 111008, { at: [216, -236] }),
  );
