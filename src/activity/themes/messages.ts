import { NET_EVT } from '#data/events/eventdef';
import { handle } from '#net/link/csdefmanager';
import type { ThemeRanking } from '#net/link/protocol';
import { rewards, tells } from '#ui/popups/passon';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    [theme: `THEME_ACTIVITY_GETRANK${number}`]: [ThemeRanking];
    [theme: `THEME_ACTIVITY_GLOBAL_GETRANK${number}`]: [ThemeRanking];
  }
}

/** The type of ranking is a part of the event's name, so that each page only gets its own. */
const tellsRanking =
  (event: 'THEME_ACTIVITY_GETRANK' | 'THEME_ACTIVITY_GLOBAL_GETRANK') => (message: { data: ThemeRanking }) =>
    tells(`${event}${message.data.rankType}`)(message);

handle({
  ThemeAct: {
    onGetRank: tellsRanking(NET_EVT.THEME_ACTIVITY_GETRANK),
    onGetGlobalRank: tellsRanking(NET_EVT.THEME_ACTIVITY_GLOBAL_GETRANK),
    onDrawLimited: rewards(NET_EVT.THEME_ACTIVITY_DRAWLIMITED),
    onTakeThemeAward: rewards(NET_EVT.THEME_ACTIVITY_TAKEFUNDAWARD),
  },
});
