import type { Plugin } from 'vite';

/** Says in the build, not to the first player, that the client won't know where to log in. */
export const loginAddress = (): Plugin => ({
  name: 'login-address',
  apply: 'build',
  configResolved({ env, logger }) {
    const isSet = Object.keys(env).some((name) => name.startsWith('VITE_LOGIN_URL'));
    if (!isSet) logger.warn('VITE_LOGIN_URL names no login server: nobody can log in with this client.');
  },
});
