import { guildmanager } from '#social/guild/guildmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { type Samples, sampleGoods } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const drops = sampleGoods(1).map(({ id, count = 1 }) => ({ objectID: id, objectCount: count }));

export default {
  'prefab/guild/guildcopyview'() {
    guildmanager.instance.updateFightDB({ damage: { 5: 3_240_000 } });
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.GUILD_COPY);
  },
  'prefab/guild/guildcopyranktip': () => tipsmanager.instance.showGuildCopyRank(1),
  'prefab/guild/guildcopywintip'() {
    tipsmanager.instance.showTip('prefab/guild/guildcopywintip', {
      myHurt: 3_240_000,
      hurtLevel: 504,
      dropData: drops as never,
    });
  },
} satisfies Samples;
