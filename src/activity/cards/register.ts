import { activitymamanager } from '#activity/running/activitymamanager';
import { askOnce } from '#activity/running/askonce';
import { addActivities } from '#activity/running/kinds';
import { Server } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

addActivities({
  32: {
    opens: tipsmanager.instance.showRotatingCardTip,
    waits: (id) => {
      const [first, ...others] = Object.values(activitymamanager.instance.getPuzzleDB());
      if (!first) askOnce(id, () => Server.ActivityPuzzle.query(id));
      return !!first && others.every((card) => card.id === first.id);
    },
  },
});
