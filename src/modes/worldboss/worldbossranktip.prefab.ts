import { nested, part } from '#engine/prefab';
import { rankingList } from '#main/ranking/rankinglist';
import { guildRanking } from '#modes/worldboss/guildranking';
import { worldbossranktip } from '#modes/worldboss/worldbossranktip';
import { popup } from '#ui/popups/popup';
import tablist from '#ui/views/c_uitablist.prefab';

const place = { at: [0, -46], height: 1032 } as const;

export default () =>
  popup(
    'worldbossranktip',
    part(worldbossranktip),
    { size: 'large', height: 1160, title: 411616 },
    nested('tabs_types', tablist, { at: [0, 500] }),
    rankingList('ranking_players', { ...place, room: 'power' }),
    guildRanking('guilds_all', place),
  );
