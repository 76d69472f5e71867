// How hard the levels for three players are, with the heroes that players have in each chapter. Three programs play
// together, or one with two of the servers' people:
// node tools/run.mjs bench/threesome.ts [chapters, apart by commas] [battles] [people]
import { attributesAt, expectedHero } from '#assets/res/config/balance/expected';
import { type Hero, planBattle } from '#battle/entry/planbattle';
import { gatherskillpool } from '#battle/picks/gatherskillpool';
import { arsenalAt } from '#battle/pilot/arsenalat';
import { heroAtStage } from '#battle/pilot/heroatstage';
import { pilot } from '#battle/pilot/pilot';
import type { TeamLink } from '#battle/team/teamsyncsystem';
import { STEP } from '#battle/world/battleclock';
import { gathercontrol } from '#battle/world/gathercontrol';
import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import { repeated } from '#battle/world/testing';
import { lengthOf } from '#engine/angles';
import { initAttr } from '#heroes/power/attributes';
import { ageTo } from '#server/cast/calendar';
import { cast } from '#server/cast/cast';
import { Teammate } from '#server/cast/teammate';
import '#server/modules/dispatch';
import { loadTables } from '#server/base/tables';
import { World } from '#server/base/world';
import { roleDetail } from '#server/player/roledetail';
import { threesomeMode } from '#social/coop/threesomemode';
import { loadGame } from '#ui/testing';

const [chapters = '1,2,3,4,5,6,8,10', battles = '3', people] = process.argv.slice(3);
const LONGEST = 420;
/** Players come here when they have won the chapter's fifth stage, or a little later. */
const STAGE = 7;

await Promise.all([loadGame(), loadTables()]);

/** px within which skills of several heroes strike the same foes. */
const NEAR = 260;

/** Stays near the other heroes. */
class comrade extends pilot {
  protected override wish(x: number, y: number): number {
    const others = this.battle.rolesystem.roleList.filter((hero) => !hero.isOwn && !hero.isDead());
    return -others.reduce((sum, hero) => sum + Math.max(0, lengthOf(hero.x - x, hero.y - y) - NEAR) / 150, 0);
  }
}

/** Two of the servers' people who are about as strong as a player at this stage. */
function companions(stage: number) {
  const world = new World();
  const { attack } = expectedHero(stage);
  const level = [...Array(200).keys()].find((one) => one && attributesAt(one)[2] >= attack) ?? 200;
  ageTo(world, level);
  return [...cast(world)]
    .sort((a, b) => Math.abs(Math.log(a.strength)) - Math.abs(Math.log(b.strength)))
    .filter((_, i) => i % 9 === 4)
    .slice(0, 2);
}

async function play(chapter: number, random: () => number) {
  const stage = 10 * (chapter - 1) + STAGE;
  const mates = people ? companions(stage) : [];
  const own: Hero[] = Array.from({ length: 3 - mates.length }, (_, i) => ({ ...heroAtStage(stage), roleId: i + 1 }));
  const others = mates.map((one) => ({
    ...{ roleId: one.record.roleID, level: 1, attr: initAttr(roleDetail(one).attr), skills: [], buffs: [] },
  }));
  const mail = own.map((): TeamLink['heard'] => []);
  const heard: ((message: Parameters<TeamLink['tell']>[0]) => void)[] = [];
  const say = (client: number) => (message: Parameters<TeamLink['tell']>[0]) => {
    for (const [i, box] of mail.entries()) if (i !== client) box.push({ client, message });
    if (client < own.length) for (const hear of heard) hear(message);
  };
  const start = { battleType: threesomeMode.type, mapId: 20_000 + chapter, seed: 1 + Math.floor(random() * 233_279) };
  const clients = [];
  for (const [i, hero] of own.entries()) {
    const pool = new gatherskillpool(threesomeMode, random, arsenalAt(stage));
    const plan = await planBattle(threesomeMode, start, hero, pool);
    const rest = [...own.filter((one) => one !== hero), ...others].map((one) => ({ ...one, skills: [], buffs: [] }));
    const battle = new gathercontrol({
      ...{ ...plan, random, heroes: [...plan.heroes, ...rest], team: { heard: mail[i], tell: say(i) } },
    });
    const client = { battle, thumb: new comrade(battle), lowest: 1, boss: 0, picks: 0, crowd: 0 };
    battle.player = {
      pick(offers, done) {
        client.picks++;
        // The battle goes on while a player picks.
        battle.clock.timers.after(1.5, () => {
          pool.autoAddSkill(offers);
          done();
        });
      },
      wheel: (_, done) => done(),
      revive: (done) => done(false),
      over() {},
    };
    clients.push(client);
  }
  const comrades = mates.map((one, i) => new Teammate(one, say(own.length + i)));
  for (const one of comrades) heard.push((message) => one.hear(message));
  for (const { battle } of clients) battle.start();
  const [first] = clients;
  let now = 0;
  for (let steps = 0; now < LONGEST && clients.some(({ battle }) => !battle.state.result); steps++) {
    now += STEP;
    if (steps % 6 === 0) for (const one of comrades) one.step(0.1);
    for (const client of clients) {
      const { battle, thumb } = client;
      if (battle.state.result) continue;
      thumb.steer();
      battle.frame(STEP);
      const { attrPart } = battle.rolesystem.getMyRole()!;
      client.lowest = Math.min(client.lowest, attrPart.curHp / attrPart.baseMaxHP);
      client.crowd = Math.max(client.crowd, battle.enemysystem.enemyList.length);
      if (battle.isPauseTime && battle.enemysystem.enemyList.some((one) => one.isCanFound())) client.boss += STEP;
    }
  }
  const won = clients.filter(({ battle }) => battle.state.result === G_BATTLE_RESULT_TAB.Win).length;
  const kills = [...first.battle.state.kills].map((one) => one.join(':'));
  return [
    `${won}/${own.length}`,
    `${Math.round(100 * first.lowest)}%`,
    Math.round(now),
    Math.round(first.boss),
    first.picks,
    first.crowd,
    kills.join('+'),
  ];
}

const line = (...cells: (string | number)[]) =>
  console.log(cells.map((cell) => ` ${String(cell).padStart(7)}`).join(''));
line('chapter', 'won', 'life', 'seconds', 'boss', 'picks', 'crowd', 'kills');
for (const chapter of chapters.split(',').map(Number))
  for (let i = 1; i <= Number(battles); i++) line(chapter, ...(await play(chapter, repeated(97 * chapter + 31 * i))));
