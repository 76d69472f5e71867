import type { BattleEnd } from '#battle/result/battleend';
import { commontool } from '#data/tools/commontool';
import { petmanager } from '#heroes/hero/petmanager';
import { playerdata } from '#main/player/playerdata';
import { armsOf } from '#modes/formation/arms';
import { ENEMY_POS } from '#modes/formation/battleglobaldefine';
import { leaderOf, powerOf, rowOf } from '#modes/formation/foes';
import type { FormationBattle, Plates } from '#modes/formation/formationmode';
import { landOfGround } from '#modes/formation/grounds';
import type { Drop } from '#ui/goods/goods';

/** What the popup shows after a defeat that isn't reported to the servers. */
export interface Defeat {
  readonly title: string;
  /** The share of their life that the others had left. */
  readonly left: number;
  readonly plates: Plates;
}

export function platesOf({ ourFightList, enemyFightList }: FormationBattle): Plates {
  const power = petmanager.instance.getTeamFightPoint();
  const ours = { name: playerdata.instance.getRoleName(), power, leader: ourFightList.flat()[0] };
  const leader = leaderOf(enemyFightList.flat());
  const { role } = leader;
  if (role) return [ours, { name: role.baseInfo.name, power: role.baseInfo.fight || role.baseInfo.power, leader }];
  return [ours, { name: rowOf(leader).name, power: powerOf([leader]), leader }];
}

export function defeatOf(battle: FormationBattle): Defeat {
  const { mode, enemy, fought } = battle;
  return { title: mode.title(enemy), left: fought.bouts.at(-1)?.bout?.left ?? 1, plates: platesOf(battle) };
}

/** What the usual result shows. */
export function resultOf(battle: FormationBattle, isWon: boolean, rewards: readonly Drop[] = []): BattleEnd {
  const { mode, enemy, fought, background, enemyFightList } = battle;
  const bouts = fought.bouts.flatMap(({ bout }) => bout ?? []);
  const rounds = bouts.flatMap(({ events }) => events).filter(({ kind }) => kind === 'round').length;
  const total = bouts.reduce((sum, { damage }) => sum + damage, 0);
  const { leader } = platesOf(battle)[1];
  return {
    isWon,
    title: mode.title(enemy),
    facts: [
      ['icon/item/hourglass@brown', '回合', rounds],
      mode.fact?.(enemy, fought) ?? [
        'icon/item/crossed-swords@brown',
        '造成伤害',
        commontool.instance.intToString(total),
      ],
    ],
    chapter: landOfGround(background.ID),
    foe: enemyFightList[0][0].gear ? undefined : rowOf(leader).spineCode,
    damage: damageOf(battle),
    rewards,
  };
}

/** The hero's damage by skill. */
function damageOf({ ourFightList, fought }: FormationBattle): Map<number, number> {
  const [hero] = ourFightList.flat();
  const { instruments, arts, beasts } = armsOf(hero);
  const damage = new Map<number, number>();
  for (const { bout } of fought.bouts) {
    let [now, fire, art] = [0, 0, 0];
    for (const event of bout?.events ?? []) {
      if ('by' in event && event.by > ENEMY_POS) continue;
      if (event.kind === 'skill') now = instruments[event.instrument % instruments.length].skill.skillID;
      if (event.kind === 'art') now = arts[art++ % arts.length].skillID;
      if (event.kind === 'beast') now = beasts[event.beast].skill.skillID;
      if (event.kind === 'state' && event.state === 'burning' && !event.isOver) fire = now;
      if (event.kind !== 'hurt' || event.at < ENEMY_POS) continue;
      const skill = event.how === 'burning' ? fire : now;
      damage.set(skill, (damage.get(skill) ?? 0) + event.damage);
    }
  }
  return damage;
}
