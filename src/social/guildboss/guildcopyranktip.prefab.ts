import { part } from '#engine/prefab';
import { rankingList } from '#main/ranking/rankinglist';
import { guildcopyranktip } from '#social/guildboss/guildcopyranktip';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'guildcopyranktip',
    part(guildcopyranktip),
    { size: 'large', height: 1120, title: '伤害排行' },
    rankingList('ranking_hurt', { at: [0, -18], height: 1050 }),
  );
