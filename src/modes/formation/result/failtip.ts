import { adviceNow, counsel } from '#battle/result/counsel';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import type { Defeat } from '#modes/formation/result/ends';
import type { leaderface } from '#modes/formation/result/leaderface';
import { powerText } from '#ui/people/powertext';
import { basetip } from '#ui/popups/basetip';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/battle/failtip': failtip;
  }
}

/** Why a battle was lost: how near it was, who was stronger, and what helps most now. */
export class failtip extends basetip {
  leader_ours!: leaderface;
  leader_theirs!: leaderface;
  text_ours!: Label;
  text_theirs!: Label;
  text_title!: Label;
  bar_left!: ProgressBar;
  text_left!: Label;
  node_counsels!: Node;

  override receive({ title, left, plates: [ours, theirs] }: Defeat): void {
    audiomanager.instance.stopBgMusic();
    audiomanager.instance.playEffect(AudioConfig.UI_ZhanDouShiBai);
    this.text_title.text = title;
    this.leader_ours.show(ours.leader);
    this.leader_theirs.show(theirs.leader);
    this.text_ours.text = powerText(ours.power);
    this.text_theirs.text = powerText(theirs.power);
    this.text_left.text = `对手剩余生命 ${Math.ceil(100 * left)}%`;
    this.bar_left.progress = 1;
    tween(this.bar_left, this.node).delay(0.3).to(0.6, { progress: left }, { ease: 'quadOut' }).start();
    const rows = this.node_counsels.children;
    for (const [i, advice] of adviceNow(rows.length).entries()) rows[i].getComponent(counsel)!.show(advice, this);
  }
}
