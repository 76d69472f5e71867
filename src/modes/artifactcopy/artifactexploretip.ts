import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { HOUR } from '#data/tools/calendar';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { artifactmanager } from '#growth/souls/artifactmanager';
import { foundBy } from '#modes/artifactcopy/artifactcopy';
import { luckOf } from '#modes/errands/conditions';
import type { errandteam } from '#modes/errands/errandteam';
import { Server } from '#net/link/csdefmanager';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { goodsshelf } from '#ui/rewards/goodsshelf';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/artifact/artifactexploretip': artifactexploretip;
  }
}

const realms = artifactmanager.instance;
const tips = tipsmanager.instance;

/** Who keeps guard on the last floor won, and what he may find there. */
export class artifactexploretip extends basetip {
  text_stage!: Label;
  goods_reward!: goodsshelf;
  text_conditionDesc!: Label;
  team_people!: errandteam;
  text_luck!: Label;
  btn_onekey!: Button;
  btn_explore!: Button;

  override receive({ id }: Row<'artifactmap'>): void {
    const stage = realms.clearedStage(id);
    const conditions = stage && clientdb.instance.getData('activetaskcondition')?.[stage.conditionId];
    if (!conditions) {
      this.hide();
      return;
    }
    this.text_stage.text = `${stage.desc} · 需时${setting('artifactMap_time') / HOUR}小时`;
    this.goods_reward.show(foundBy(stage));
    this.text_conditionDesc.text = conditions.desc;
    const glow = uihelper.instance.eftBtn(this.btn_explore.node);
    const team = this.team_people;
    team.show(conditions, () => {
      glow.show(team.isReady);
      this.text_luck.text = `${text(204069)} ${luckOf(team.people, setting('artifactMap_pet_luck_num'))}`;
    });
    this.addEvt(NET_EVT.ARTIFACT_COPY_GUARD, this.hide);
    this.onPress(this.btn_onekey, () => {
      if (!team.fill()) tips.refuse(text(204077));
    });
    this.onPress(this.btn_explore, () => {
      if (team.isReady) Server.ArtifactCopy.guard(id, stage.id, team.ids);
      else tips.refuse(text(204077));
    });
  }
}
