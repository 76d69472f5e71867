import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { guildranktip } from '#social/guild/guildranktip';
import { plainGuildRow } from '#social/guild/guildrow';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'guildranktip',
    part(guildranktip),
    { size: 'large', height: 1000, title: 401013 },
    scroll('lv_guilds', {
      ...{ as: pxlistview, cell: () => plainGuildRow('guildrankcell', { ranked: true }) },
      ...{ spacing: 8, at: [0, 76], size: [648, 760] },
    }),
    plainGuildRow('node_own', { ranked: true, own: true, at: [0, -398], active: false }),
  );
