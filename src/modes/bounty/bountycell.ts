import { text } from '#data/text';
import { row } from '#engine/build';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { petmanager } from '#heroes/hero/petmanager';
import { type Bounty, stateOf } from '#modes/bounty/bountymanager';
import { Server } from '#net/link/csdefmanager';
import { goldButton, jadeButton, paperText } from '#ui/blocks';
import { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { leadOf } from '#ui/rewards/leads';
import { ACTION, type Contents, rewardcell, rewardRow } from '#ui/rewards/rewardcell';
import { timeBar, type timebar } from '#ui/rewards/timebar';

const MOST_PEOPLE = 4;

/** The notice on the wall, with a star for each step of quality. */
const notice = leadOf((_, quality: number) =>
  node(
    '',
    {},
    sprite('', `ui/disc/${quality}`, { at: [0, 12], size: [92, 92] }),
    sprite('', 'icon/tied-scroll', { at: [0, 13], size: [66, 66] }),
    row(
      '',
      { at: [0, -46], anchor: [0.5, 0.5] },
      ...Array.from({ length: quality }, () => sprite('', 'ui/star/5', { size: [20, 20] })),
    ),
  ),
);

export const entryOf = (bounty: Bounty): Bounty & Contents => ({
  ...bounty,
  lead: notice(bounty.taskQuality),
  title: bounty.row.name,
  goods: [bounty.reward],
});

/** A bounty: what it pays, and who is out for it. */
export class bountycell extends rewardcell {
  node_people!: Node;
  text_duration!: Label;
  btn_dispatch!: Button;
  btn_reward!: Button;
  time_left!: timebar;

  setData(bounty: Bounty & Contents): void {
    const { id, seconds, postPet } = bounty;
    const state = stateOf(bounty);
    const isIdle = state === 'idle';
    this.fill(bounty, state === 'done' ? 'ready' : 'waits');
    this.text_duration.text = isIdle ? text(203873) + text(127065, seconds / 60) : '';
    this.btn_dispatch.node.active = isIdle;
    this.btn_reward.node.active = state === 'done';
    this.time_left.node.active = state === 'out';
    this.time_left.show(bounty, () => this.setData(bounty));
    this.node_people.children.forEach((place, i) => {
      const hero = isIdle ? undefined : petmanager.instance.getPetBySvrID(postPet[i] ?? 0);
      place.active = !!hero;
      if (hero) place.getComponent(c_icon)!.setItem(hero);
    });
    this.onPress(this.btn_dispatch, () => tipsmanager.instance.showBountyDispatchTip(id));
    this.onPress(this.btn_reward, () => Server.Bounty.reward(id));
  }
}

export const bountyCell = (): Node =>
  rewardRow(
    'bountycell',
    { with: part(bountycell) },
    {},
    node(
      'node_people',
      { at: [-70, -22] },
      ...Array.from({ length: MOST_PEOPLE }, (_, i) => itemIcon('person', { at: [62 * i, 0], scale: 0.6 })),
    ),
    paperText('text_duration', '', { at: [-104, -22], anchor: [0, 0.5], size: [240, 30], fontSize: 22 }),
    jadeButton('btn_dispatch', 204258, { at: [ACTION, 0], width: 160 }),
    goldButton('btn_reward', 116119, { at: [ACTION, 0], width: 160 }),
    timeBar('time_left', { at: [ACTION, 0] }),
  );
