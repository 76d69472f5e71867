import { trackpage } from '#activity/tracks/trackpage';
import { text } from '#data/text';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import { recordOf } from '#ui/icons/recordof';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { leaf } from '#ui/rewards/leads';
import { phaseTime } from '#ui/rewards/timeleft';
import type { Tracks } from '#ui/rewards/trackrow';

/** Row of `help` with its rules; later passes have none. */
const HELP = 260001;
const LAST_WITH_HELP = 260003;

/** A pass whose levels are reached by collecting something, like what the day's tasks bring. */
export class moneysign extends trackpage {
  text_level!: Label;
  text_feat!: Label;
  bar_feat!: ProgressBar;
  btn_go!: Button;
  btn_help!: Button;
  protected override readonly timeLeft = phaseTime;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_go, this.#go);
    this.onPress(this.btn_help, () => tipsmanager.instance.showHelpTip(HELP));
  }

  override updateView(): void {
    super.updateView();
    const { accu = 0 } = this.record;
    const levels = this.rows.sort((a, b) => a.number_1 - b.number_1);
    const next = levels.find(({ itemNum }) => accu < itemNum);
    this.text_level.text = `当前${levels.filter(({ itemNum }) => accu >= itemNum).length}级`;
    const merit = recordOf(levels[0]?.itemID)?.getBase().name ?? '';
    this.text_feat.text = `${merit} ${next ? `${accu}/${next.itemNum}` : accu}`;
    this.bar_feat.progress = next ? accu / next.itemNum : 1;
    this.btn_help.node.active = this.viewInfo.activity <= LAST_WITH_HELP;
  }

  /** Leads the player to where he gets the item that counts. */
  #go(): void {
    const [way] = obtainmanager.instance.waysTo(recordOf(this.rows[0]?.itemID));
    if (way) obtainmanager.instance.follow(way.ID);
    else tipsmanager.instance.refuse(text(200208));
  }

  protected override entries(): Tracks[] {
    return this.rows
      .sort((a, b) => a.number_1 - b.number_1)
      .map((level) => ({
        ...this.track(level, 'itemNum'),
        lead: leaf('等级', level.number_1),
        title: recordOf(level.itemID)?.getBase().name ?? '',
        claim: () => Server.ActivityDaily.takeBountyToken(this.viewInfo.activity, level.number_1),
      }));
  }
}
