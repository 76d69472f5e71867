// Duels that a free player wins by day, and the chance that the game tells him (`src/modes/formation/fight/odds.ts`):
// node tools/run.mjs bench/duels.ts
import { find, loadTables } from '#server/base/tables';
import { loadGame } from '#ui/testing';

await loadGame();
await loadTables();
const { Fighter } = await import('../tools/modes/fighter');
const { G_BATTLE_TYPE_TAB } = await import('#modes/formation/battleglobaldefine');
const { fight } = await import('#modes/formation/fight/fight');
const { chanceAgainst } = await import('#modes/formation/fight/odds');
const { gearOf, ownFighter, rival, threeTeams } = await import('#modes/formation/fight/teams');
const { begin, support } = await import('#server/battles/formations');
const { peersOf } = await import('#server/cast/cast');
const { roleDetail } = await import('#server/player/roledetail');
const { strength } = await import('#server/player/strength');

const { BattleArena, BattleOnline, BattlePlayer } = G_BATTLE_TYPE_TAB;
const DAYS = [10, 30, 60, 90, 120];
/** Strength of the opponents, as a multiple of the player's fight point. */
const OTHERS = [0.95, 1, 1.05, 1.1, 1.15, 1.2, 1.25, 1.3, 1.35];
const [RIVALS, FIGHTS] = [8, 50];

const schoolsOf = (instruments: readonly number[]) => instruments.map((id) => find('faqi', id)!.faqiCamp);
const share = (value: number) => `${Math.round(100 * value)}%`;

const fighter = new Fighter(1);
for (const day of DAYS) {
  while (fighter.day < day) fighter.grow();
  const { role } = fighter;
  const detail = roleDetail(role);
  const { id } = Object.values(detail.pet!)[0];
  const hero = ownFighter(id, role.record.level, begin(role, BattlePlayer)[id], gearOf(detail));
  const table = OTHERS.map((times) => {
    const sums = [0, 0, 0, 0];
    for (const one of peersOf(role, RIVALS, times)) {
      const other = roleDetail(one);
      const foe = rival(other);
      const power = strength(one).power / strength(role).power;
      const schools = [schoolsOf(hero.gear!.instruments), schoolsOf(foe.gear!.instruments)] as const;
      for (let i = 0; i < FIGHTS; i++) {
        const seed = 7919 * i + 31 * one.record.roleID;
        sums[0] += Number(fight(find, BattleArena, seed, [[hero]], [[foe]]).won);
        sums[2] += Number(fight(find, BattleOnline, seed, threeTeams(hero, {}), threeTeams(foe, other)).won);
      }
      sums[1] += FIGHTS * chanceAgainst(power, support(role));
      sums[3] += FIGHTS * chanceAgainst(power, support(role), schools);
    }
    const [won, told, wonThree, toldThree] = sums.map((sum) => share(sum / (RIVALS * FIGHTS)));
    return [times.toFixed(2), { won, told, 'of three': wonThree, 'told of three': toldThree }];
  });
  console.log(`\nDay ${day}, companions add ${support(role) / 100} %`);
  console.table(Object.fromEntries(table));
}
