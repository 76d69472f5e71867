import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import { challengeText } from '#modes/duels/challenge';
import { rivalLeads, type rivalleads } from '#modes/onlinebattle/leads';
import type { OnlineRival } from '#modes/onlinebattle/onlinebattlemanager';
import { basecomponent } from '#ui/nodes/basecomponent';
import { playerRow, playerrow, rowHeight } from '#ui/people/playerrow';
import { powerText } from '#ui/people/powertext';

/** An opponent, with the schools that lead his bouts. */
export class onlinebattlecell extends basecomponent {
  node_player!: Node;
  schools_rival!: rivalleads;

  setData(rival: OnlineRival, challenge: () => void): void {
    const { power = 0, score, instruments } = rival;
    this.node_player.getComponent(playerrow)!.setData({
      ...rival,
      note: powerText(power),
      ...{ label: '积分', value: score },
      action: { text: challengeText(rival), press: challenge },
    });
    this.schools_rival.show(instruments, power);
  }
}

const [WIDTH, STRIP] = [648, 58];
const height = rowHeight('action');

export const onlineBattleCell = (): Node =>
  node(
    'onlinebattlecell',
    { size: [WIDTH, height + STRIP], with: part(onlinebattlecell) },
    sprite('', 'ui/row/chosen', { at: [0, -height / 2 + 12], size: [WIDTH - 24, STRIP + 24] }),
    playerRow('node_player', { room: 'action', at: [0, STRIP / 2] }),
    rivalLeads('schools_rival', { at: [50, -height / 2] }),
  );
