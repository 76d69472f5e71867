import type { Node } from '#engine/node';
import { node, part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { RecruitInvitation } from '#net/link/protocol';
import { paperText, sheet } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { playerOf } from '#ui/people/player';
import { playerRow, playerrow } from '#ui/people/playerrow';

/** An invitation: from whom, and where it leads. */
export class matchcell extends basecomponent {
  node_player!: Node;
  text_place!: Label;

  setData(invitation: RecruitInvitation, place: string, answer: (answer: 0 | 1) => void): void {
    this.node_player.getComponent(playerrow)!.setData({
      ...playerOf(invitation),
      note: '',
      action: { text: '接受', press: () => answer(1) },
      second: { text: '拒绝', press: () => answer(0) },
    });
    this.text_place.text = place;
  }
}

export const matchCell = (): Node =>
  node(
    'matchcell',
    { size: [648, 156], with: part(matchcell) },
    sheet(
      '',
      [630, 56],
      { at: [0, -44] },
      paperText('text_place', '', { at: [0, -4], size: [600, 34], fontSize: 24, bold: true }),
    ),
    playerRow('node_player', { room: 'actions', at: [0, 26] }),
  );
