import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { handle } from '#net/link/csdefmanager';

handle({
  Pet: { onQueryTeamAttr: ({ data }) => battlemanager.instance.setTeamAttr(data) },
  // An older line of stages, whose battles the server may still settle.
  NorCopy: {
    onChallenge: ({ data }) => battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleLevel, data),
  },
});
