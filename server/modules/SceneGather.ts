import { assure } from '#server/base/answers';
import type { Role } from '#server/base/role';
import { drawAgain, leave, revive } from '#server/battles/battles';
import { relay } from '#server/battles/sharedbattles';
import type { ServerModule } from '#server/modules/module';

/** For adverts that give another choice of skills or another life, not goods. */
const granted = (message: 'onRandSkill' | 'onRevive') => (role: Role) => {
  assure(role, 'SceneGather', message, { isSuccess: 1 });
  return [];
};

export default {
  adverts: { 4: granted('onRandSkill'), 7: granted('onRevive') },
  requests: { callRandSkill: drawAgain, callRevive: revive, callQuit: leave },
  hears: { callPlayerSync: relay },
} satisfies ServerModule<'SceneGather'>;
