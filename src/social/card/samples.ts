import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { Server } from '#net/link/csdefmanager';
import type { RoleDetail } from '#net/link/protocol';
import { heroesOf } from '#social/card/heroesof';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

/** One of the servers' own people. */
const SOMEBODY = 11_900_002;

const somebody = (show: (role: RoleDetail) => void) => () =>
  new Promise<void>((done) => {
    const bus = eventmanager.getInstance();
    const answer = bus.on(
      NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO,
      ({ data }) => {
        bus.off(answer);
        show(data);
        done();
      },
      bus,
    );
    Server.Player.queryRoleDetailInfo(SOMEBODY);
  });

export default {
  'prefab/tips/opponentinfo': somebody((role) => tipsmanager.instance.showOpponentInfo(role)),
  'prefab/tips/otherplayerheroinfo': somebody((role) => tipsmanager.instance.showOtherPlayerInfoTip(heroesOf(role)[1])),
} satisfies Samples;
