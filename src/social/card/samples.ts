import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { Server } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

/** One of the people on the servers. */
const SOMEBODY = 11_900_002;

export default {
  'prefab/tips/opponentinfo': () =>
    new Promise((done) => {
      const bus = eventmanager.getInstance();
      const answer = bus.on(
        NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO,
        ({ data }) => {
          bus.off(answer);
          tipsmanager.instance.showOpponentInfo(data);
          done();
        },
        bus,
      );
      Server.Player.queryRoleDetailInfo(SOMEBODY);
    }),
} satisfies Samples;
