import type { Plugin } from 'vite';

/** Warns at the build if the client won't know where to log in. */
export const loginAddress = (): Plugin => ({
  name: 'login-address',
  apply: 'build',
  configResolved({ env, logger }) {
    const isSet = Object.keys(env).some((name) => name.startsWith('VITE_LOGIN_URL'));
    if (!isSet) logger.warn('VITE_LOGIN_URL names no login server: nobody can log in with this client.');
  },
});
