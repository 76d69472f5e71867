import { sdkmanager } from '#channel/sdkmanager';
import { text } from '#data/text';
import { storage } from '#engine/platform/storage';
import { logindata } from '#net/account/logindata';
import { type GameServerEntry, KServerActive, KServerState } from '#net/account/loginreplies';
import { socketmanager } from '#net/link/socketmanager';
import { configEnum } from '#startup/urlconfig';
import { tipsmanager } from '#ui/popups/tipsmanager';

export interface ServerTab {
  title: string;
  servers: GameServerEntry[];
}

const BLOCK = 10;
const OWN = 0;
const RECOMMENDED = 1;

/** The tabs of the server list: the account's servers, the recommended ones, then blocks of ten, the newest first. */
export function serverTabs(): ServerTab[] {
  const login = logindata.instance;
  const blocks = new Map<number, GameServerEntry[]>();
  for (const server of login.getGameServerList()) {
    const first = Math.floor((server.gameID - 1) / BLOCK) * BLOCK + 1;
    blocks.set(first, [...(blocks.get(first) ?? []), server]);
  }
  const newest = login.getGameServerList().at(-1)?.gameID ?? 0;
  const numbered = [...blocks].reverse().map(([first, servers]) => {
    const last = Math.min(first + BLOCK - 1, newest);
    return { title: `${text(204012, first)}-${text(204012, last)}`, servers };
  });
  const own = login.getLoginTrack().flatMap((id) => login.getGameServerData(id) ?? []);
  return [
    { title: text(204013), servers: own },
    { title: text(204014), servers: login.getRecommendServerList() },
    ...numbered,
  ];
}

/** The server that the player entered last, else the newest recommended one; with its tab. */
export function proposedServer(): { tab: number; id: number } {
  const login = logindata.instance;
  const last = login.getGameServerData(login.getLoginTrack()[0] ?? 0);
  return last ? { tab: OWN, id: last.gameID } : { tab: RECOMMENDED, id: login.getUpToDateGameSvrID() };
}

/** Number of the state's icon: maintenance, normal, hot, full. */
export function stateIcon({ state, activeState }: GameServerEntry): number {
  if (state === KServerState.Maintain) return 0;
  return activeState === KServerActive.Hot || activeState === KServerActive.Full ? activeState : KServerActive.Normal;
}

/** Connects to the selected server, or tells the player why not. */
export function startGame(): boolean {
  const login = logindata.instance;
  const sdk = sdkmanager.instance;
  const closed = !login.isOpenRegister && login.getIsNewPlayer() && text(203011);
  const unread = sdk.getNeedXy() && storage.get('xyIsGou') !== 'true' && configEnum.getTextByID(100030);
  const refusal = closed || unread;
  if (refusal) {
    tipsmanager.instance.flyMsg(refusal);
    return false;
  }
  socketmanager.instance.connect();
  sdk.sdkReportBoss({ type: 'click', pageid: 'home', mod_id: 'login' });
  return true;
}
