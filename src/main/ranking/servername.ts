import { logindata } from '#net/account/logindata';

/** "【12.仙路初开】", behind the name of somebody from another server; nothing without one. */
export function serverName(id: number | undefined): string {
  if (!id) return '';
  const login = logindata.instance;
  const server = login.getGameServerData(id);
  return `【${server ? `${server.gameID}.${server.name}` : (login.getGameServerList()[0]?.name ?? '')}】`;
}
