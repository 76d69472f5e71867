import { clientdb } from '#data/tables/clientdb';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import type { Samples } from '#ui/sampling';

const { BattleDailyCopy } = G_BATTLE_TYPE_TAB;

export default {
  'prefab/battle/battleview': () => {
    battlemanager.instance.battleStart(BattleDailyCopy, clientdb.instance.getData('dailymapdata')![104]);
  },
} satisfies Samples;
