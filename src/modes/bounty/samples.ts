import { bountymanager } from '#modes/bounty/bountymanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/bounty/bountydispatchtip': () =>
    tipsmanager.instance.showBountyDispatchTip(bountymanager.instance.getBountyDB()[0].id),
} satisfies Samples;
