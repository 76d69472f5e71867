import { commondefine } from '#data/commondefine';
import { dayOf } from '#data/tools/calendar';
import { activityOf, firstDayOf } from '#server/activitykinds/calendar';
import { deeds } from '#server/activitykinds/deeds';
import { drawLot } from '#server/activitykinds/lots';
import { SCORE, scores } from '#server/activitykinds/scores';
import type { Role } from '#server/base/role';
import { demand, price } from '#server/base/rules';
import type { ServerModule } from '#server/modules/module';
import { playerFields, ranked } from '#server/rankings/standings';

const lotteryOf = (role: Role, id: number) => activityOf(role, id, commondefine.ACTIVITY_TP.TokenLottery);

export default {
  requests: {
    draw(role, id, ten) {
      const lottery = lotteryOf(role, id);
      const { draw_item_id, draw_one_cost, draw_ten_cost } = lottery.cases;
      role.pay([[Number(draw_item_id.value), Number((ten ? draw_ten_cost : draw_one_cost).value)]]);
      const dropData = Array.from({ length: ten ? 10 : 1 }, () => role.give([drawLot(lottery.cases, [1, 2, 3])])[0]);
      deeds.change(role, id, { score: deeds.get(role, id).score + SCORE * dropData.length });
      return { dropData };
    },

    takeScoreReward(role, id, number) {
      const box = Object.values(lotteryOf(role, id).extras!).find(
        (row) => row.rewardType === 1 && row.number_1 === number,
      );
      const { score, rewarded } = deeds.get(role, id);
      demand(box && score >= box.param1, 'activity_mission_not_completed');
      demand(!rewarded.includes(number), 'activity_topup_award_dup');
      deeds.change(role, id, { rewarded: [...rewarded, number] });
      return { dropData: role.give(price(box, 'rewardid#', 'reward_number#')) };
    },

    getRank(role, id) {
      const day = dayOf(role.world.now()) - firstDayOf(role, lotteryOf(role, id)) + 1;
      const { own, first } = ranked(role, scores(role.world, id, day), ({ role: one, rank, value }) => {
        const { roleID, level, ...fields } = playerFields(one);
        return { ...fields, rank, score: value, svrID: Math.floor(roleID / 1_000_000), roleId: roleID, lv: level };
      });
      return { myInfo: own, rankList: first };
    },
  },
} satisfies ServerModule<'ActivityDraw'>;
