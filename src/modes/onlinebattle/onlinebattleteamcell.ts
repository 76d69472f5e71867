import { text } from '#data/text';
import { part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { petmanager } from '#heroes/hero/petmanager';
import { keysOf, onlinebattlemanager } from '#modes/onlinebattle/onlinebattlemanager';
import { showPlace } from '#modes/onlinebattle/teamplace';
import type { Formation } from '#net/link/protocol';
import { caption, paperText, smallJadeButton } from '#ui/blocks';
import { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { powerText } from '#ui/people/powertext';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const online = onlinebattlemanager.instance;
const tips = tipsmanager.instance;

/** One of the three teams, with its six places. */
export class onlinebattleteamcell extends basecomponent {
  text_num!: Label;
  text_power!: Label;
  btn_info!: Button;
  btn_formation!: Button;
  btn_sort!: Button;

  /** `place` is called when the player touches a place of the team, `sort` when he wants to move the whole team. */
  setData(team: number, formationDB: Formation, place: (key: number) => void, sort: () => void): void {
    const keys = keysOf(team);
    this.text_num.text = text(204108, team);
    const power = online.calculatePowerByFormation(team, formationDB);
    this.text_power.text = powerText(power);
    for (const [i, icon] of this.getIcons().entries()) {
      const key = keys[i];
      const { petID } = formationDB[key];
      const hero = petID > 0 ? petmanager.instance.getPetBySvrID(petID) : undefined;
      showPlace(icon, key, hero);
      icon.enableIconClick(() => place(key));
    }
    const sysID = SYS_VIEW_ENUM.ARENA_ONLINE;
    this.onPress(this.btn_info, () => tips.showSetTeamInfoTip(formationDB, { index: team }, sysID));
    this.onPress(this.btn_formation, () => tips.showFormationTip({ index: team, formationDB, sysID }));
    this.onPress(this.btn_sort, sort);
  }

  getIcons(): c_icon[] {
    return this.node.parts(c_icon);
  }

  /** While a team is chosen the others offer to change with it. */
  showSort(chosen: number | undefined, team: number): void {
    this.btn_sort.active = chosen !== team;
    caption(this.btn_sort, text(chosen ? 101269 : 204115));
  }
}

export const teamCell = (y: number) =>
  sprite(
    'team',
    'ui/panel/inner',
    { at: [0, y], size: [628, 186], with: part(onlinebattleteamcell) },
    paperText('text_num', '', { at: [-296, 58], anchor: [0, 0.5], fontSize: 27, bold: true }),
    paperText('text_power', '', { at: [-190, 58], anchor: [0, 0.5], size: [158, 34], fontSize: 23 }),
    smallJadeButton('btn_info', 204123, { at: [36, 56], width: 130 }),
    smallJadeButton('btn_formation', 204356, { at: [156, 56], width: 100 }),
    smallJadeButton('btn_sort', 204115, { at: [260, 56], width: 100 }),
    ...[0, 1, 2, 3, 4, 5].map((i) => itemIcon(`icon_${i + 1}`, { at: [101 * (i - 2.5), -34], scale: 0.92 })),
  );
