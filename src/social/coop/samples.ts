import { SEX_TYPE } from '#data/commondefine';
import { recruitmanager } from '#social/coop/recruitmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const caller = { name: '沈星河', power: 5_020_000, sex: SEX_TYPE.BOY, face: 3, frame: 20, lvl: 68 };

export default {
  'prefab/threesome/threesomeranktip': () =>
    tipsmanager.instance.showTip('prefab/threesome/threesomeranktip', { mapid: 20_001 }),
  'prefab/onhook/inviteList': () => tipsmanager.instance.showInviteList(20_001, 2),
  'prefab/onhook/matchlist'() {
    for (const [i, mapId] of [20_003, 10_002].entries())
      recruitmanager.instance.addBeRecruited({ ...caller, roleId: 11_900_002 + i, mapId });
    tipsmanager.instance.showMatchList();
  },
} satisfies Samples;
