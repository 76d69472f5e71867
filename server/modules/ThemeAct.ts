import { activityOf } from '#server/activitykinds/calendar';
import { drawLot } from '#server/activitykinds/lots';
import { rankings } from '#server/activitykinds/themes';
import type { Role } from '#server/base/role';
import { demand } from '#server/base/rules';
import type { ServerModule } from '#server/modules/module';
import { progress } from '#server/player/mainline';
import { playerFields, ranked, type Standing } from '#server/rankings/standings';

const [DRAW, GOALS] = [303, 304];

function place({ role, value }: Standing) {
  const { roleID, level: lvl, ...fields } = playerFields(role);
  return [roleID, { ...fields, lvl, power: value, mapMaxID: progress(role).last }] as const;
}

function getRank(role: Role, rankType: number) {
  const ranking = rankings[rankType];
  demand(ranking, 'common_game_praram');
  const { own, first } = ranked(role, ranking, (one) => one);
  return {
    rankType,
    rankArray: first.map((one) => one.role.record.roleID),
    hots: Object.fromEntries(first.map(place)),
    myRank: own.rank,
    myScore: own.value,
    myPower: own.value,
    myMapMaxID: progress(role).last,
  };
}

export default {
  requests: {
    getRank,
    /** There is only one ranking for all servers. */
    getGlobalRank: getRank,

    drawLimited(role, id, ten) {
      const { cases } = activityOf(role, id, DRAW);
      role.pay([[Number(cases.draw_item_id.value), Number((ten ? cases.draw_ten_cost : cases.draw_one_cost).value)]]);
      return { dropData: Array.from({ length: ten ? 10 : 1 }, () => role.give([drawLot(cases)])[0]) };
    },

    takeThemeAward(role, id, key) {
      const activity = activityOf(role, id, GOALS);
      return activity.requests!.takeThemeAward!(role, activity, key) as { dropData: [] };
    },
  },
} satisfies ServerModule<'ThemeAct'>;
