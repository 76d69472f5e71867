import { logindata } from '#net/account/logindata';

interface RoleFacts {
  roleID: number;
  name: string;
  level: number;
  vipLevel: number;
  diamonds: number;
  /** Seconds. */
  registerTime: number;
}

/** The player's data for reports to channels; the features set these functions in their `register.ts`. */
export const reported = {
  role: (): RoleFacts => ({ roleID: 0, name: '', level: 0, vipLevel: 0, diamonds: 0, registerTime: 0 }),
  /** Name of his guild, "" without one. */
  guild: () => '',
  server: () => {
    const { instance } = logindata;
    return { id: instance.getGameServerID(), name: instance.getGameServerName() };
  },
};
