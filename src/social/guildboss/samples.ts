import { loadsSettled } from '#engine/bundle';
import { find } from '#engine/find';
import { guildmanager } from '#social/guild/guildmanager';
import { guildcopyview } from '#social/guildboss/guildcopyview';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { type Samples, sampleGoods } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const drops = sampleGoods(1).map(({ id, count = 1 }) => ({ objectID: id, objectCount: count }));

/** The damage of players of level 60, and of 100, by boss. */
const damage = { 5: 3_240_000, 7: 13_240_000 };

function openView(): void {
  guildmanager.instance.updateFightDB({ damage });
  scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.GUILD_COPY);
}

export default {
  'prefab/guild/guildcopyview': openView,
  async 'guildboss/raid'() {
    openView();
    await loadsSettled();
    const { node_choices, replay_raid } = find('guildcopyview')!.getComponent(guildcopyview)!;
    node_choices.active = false;
    replay_raid.active = true;
    replay_raid.play(7, damage[7], () => {});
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
