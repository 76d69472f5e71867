import { ENEMY_TYPE } from '#data/commondefine';
import { bosses, bossNo, WORLD, worldBoss } from './balance/bosses';
import { drops, foes, monsterID, Rank, touchSkill } from './balance/foes';
import { goldBeastRows } from './balance/goldbeasts';
import { blindBlow, bossBlow, foeBlow, guardBlow } from './balance/strikes';
import { numbered, range, table } from './balance/table';

/** Factors for elites, compared with small foes of the same kind. */
const elite = { life: 9, touch: 1.5 };
/** Guardians end the stages without a boss of their own. */
const guardian = { hp: 2_400_000, touch: 5, slowest: 80, fastest: 140 };
const bossLife = { [Rank.LEADER]: 2_800_000, [Rank.HALF_BOSS]: 2_700_000, [Rank.LORD]: 9_000_000 };

/** A touch, then blows at level 1 of their families. */
const skills = (touch: number, blows: number[] = []) =>
  numbered('skill', [touchSkill(touch), ...blows.map((family) => 10 * family + 1)]);

const ofFoes = () =>
  foes.flatMap((foe, i) => {
    const { name, code, plan, hp, def, speed, touch, drop, blow, buff, eliteBuff } = foe;
    const no = i + 1;
    const common = { code, attack: 10000, def, monstername: name };
    const blows = blow ? [foeBlow(no)] : [];
    if (blow?.fire === 'sweep' && blow.isBlind) blows.push(blindBlow(no));
    const buffs = buff ? [buff] : [];
    return [
      {
        ...common,
        ID: monsterID(no, Rank.SMALL),
        type: Rank.SMALL,
        hp,
        speed,
        ...skills(touch, blows),
        buffId: buffs,
        ...drops[drop],
      },
      {
        ...common,
        ID: monsterID(no, Rank.ELITE),
        type: Rank.ELITE,
        hp: hp * elite.life,
        speed,
        ...skills(touch * elite.touch, foe.eliteBlow ? [foeBlow(no)] : blows),
        buffId: ['302+1', ...buffs, ...(eliteBuff ? [eliteBuff] : [])],
        ...drops.elite,
      },
      {
        ...common,
        ID: monsterID(no, Rank.LEADER),
        type: Rank.LEADER,
        hp: guardian.hp,
        speed: Math.max(guardian.slowest, Math.min(guardian.fastest, speed)),
        ...skills(
          guardian.touch,
          range(3).map((place) => guardBlow(plan, place)),
        ),
        buffId: ['301+1'],
      },
    ];
  });

const ofBosses = () =>
  bosses.flatMap(({ name, code, speed, touch }, i) =>
    ([Rank.LEADER, Rank.HALF_BOSS, Rank.LORD] as const).map((rank) => ({
      ID: monsterID(bossNo(i + 1), rank),
      type: Rank.LEADER,
      code,
      hp: bossLife[rank],
      attack: 10000,
      speed,
      monstername: name,
      ...skills(
        touch,
        range(3).map((place) => bossBlow(i + 1, place)),
      ),
      buffId: rank === Rank.HALF_BOSS ? ['301+1'] : ['301+1', `${311 + i}+1`],
    })),
  );

/** The servers send the world boss's life. */
const ofTheWorld = {
  ...{ ID: monsterID(bossNo(WORLD), Rank.LEADER), type: ENEMY_TYPE.世界BOSS, code: worldBoss.code, attack: 10000 },
  ...{ monstername: worldBoss.name, buffId: ['301+1'] },
  ...skills(
    worldBoss.touch,
    range(3).map((place) => bossBlow(WORLD, place)),
  ),
};

export default table(
  {
    int: 'ID type hp attack def speed skill1..10',
    string: 'code deathMusic monstername',
    intarray: 'rewardPer rewardId rewardNum',
    stringarray: 'buffId',
  },
  () => [...ofFoes(), ...ofBosses(), ofTheWorld, ...goldBeastRows],
);
