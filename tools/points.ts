// How many red points a free player finds at each visit, what causes them, which are left after he has followed all,
// and how his battles go. The real client plays with the stand-in servers, two visits a day: npm run points -- [days]
import { activitymamanager } from '#activity/running/activitymamanager';
import { isActivityPrizeByActID } from '#activity/running/waits';
import { levelmanager } from '#battle/mainline/levelmanager';
import { sdkmanager } from '#channel/sdkmanager';
import { openClient } from '#channel/testclient';
import { DIAMOND } from '#data/goods';
import { loadsSettled } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import type { Node } from '#engine/node';
import { instantiate } from '#engine/prefab';
import { textOf } from '#engine/testing';
import { petmanager } from '#heroes/hero/petmanager';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM, SYSTEMS } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const HALF_A_DAY = 43_200;
const PLAYER = 'visitor';
/** After a defeat he tries again at once if the leader had at most this part of its life left. */
const NEARLY = 0.35;
const [last = 30] = process.argv.slice(3, 4).map(Number);

const { log } = console;
console.log = () => {};
const client = await openClient();
import.meta.glob(['/src/**/register.ts', '/src/**/messages.ts'], { eager: true });
const { default: mainscene } = await import('#main/scene/mainscene.scene');
const { Thumb } = await import('./points/thumb');
const { claim } = await import('./points/claiming');
const { grow } = await import('./points/growing');
const { play: fightOn } = await import('./points/playing');
const { fight } = await import('./points/fighting');
const thumb = new Thumb(client);

async function comeHome(): Promise<void> {
  await client.enter(PLAYER);
  if (playerdata.instance.isNewPlayer()) await client.ask(() => Server.Player.roleCreate('林', 1, 1, ''));
  engine.run(instantiate(mainscene));
}

async function leave(): Promise<void> {
  sdkmanager.instance.resetLogin();
  client.scene = 'loginscene';
  await loadsSettled();
  client.servers.control.moveClock(HALF_A_DAY);
}

/** The buttons that have a red point. */
function points(node: Node = engine.root): string[] {
  if (!node.active) return [];
  if (!/redpoint$/i.test(node.name)) return node.children.flatMap((child) => points(child));
  const button = node.parent!;
  return [textOf('text', button) || button.name];
}

async function look(): Promise<string[]> {
  scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ONHOOK);
  // Some records are asked for only now, and what has changed shows after 3 s.
  for (let second = 0; second < 5; second++) {
    await client.ask(() => Server.Player.queryRedPoint());
    play(1);
    await loadsSettled();
  }
  return points();
}

/** The systems and activities that cause red points. */
const reasons = (): string[] => [
  ...Object.entries(SYSTEMS).flatMap(([name, { id }]) => (systemmanager.instance.isRedPoint(id) ? name : [])),
  ...activitymamanager.instance.all
    .filter(({ tp, activity }) => isActivityPrizeByActID(tp, activity))
    .map((one) => one.activity_name),
];

const power = () => petmanager.instance.getTeamFightPoint();

/** Follows all red points and spends what that brings. Returns how many stages were won and lost. */
async function visit(battles: number): Promise<[won: number, lost: number]> {
  const settle = async () => {
    await claim(thumb);
    await grow(thumb);
  };
  await settle();
  const first = levelmanager.instance.getCurMapId();
  let lost = 0;
  for (let i = 0, isTooHard = false; i < battles; i++) {
    const last = levelmanager.instance.getCurMapId();
    if (isTooHard) await client.win(last);
    else {
      const { isWon, foeLife = 1 } = await fight(client, last + 1);
      if (!isWon) lost++;
      isTooHard = !isWon && foeLife > NEARLY;
    }
    await settle();
  }
  await fightOn(thumb);
  await thumb.often(() => (countOf(DIAMOND) >= 600 ? [() => Server.Recruit.BazaarDraw(1, 0)] : []));
  // Rewards may cause new red points.
  for (let i = 0; i < 3; i++) await settle();
  return [levelmanager.instance.getCurMapId() - first, lost];
}

const counts: Record<number, Record<string, number>> = {};
for (let day = 1; day <= last; day++) {
  const visits: [name: string, battles: number][] = day === 1 ? [['morning', 5], ['evening', 3]] : [['morning', 2], ['evening', 4]]; // biome-ignore format: a day a half
  counts[day] = { level: 0, 'fight point': 0, won: 0, lost: 0 };
  for (const [name, battles] of visits) {
    await comeHome();
    const found = await look();
    log(`Day ${day}, ${name}: ${found.join(' ')}\n  ${reasons().join(' ')}`);
    const [won, lost] = await visit(battles);
    counts[day].won += won;
    counts[day].lost += lost;
    const left = await look();
    if (left.length) log(`  left: ${left.join(' ')}\n  ${reasons().join(' ')}`);
    Object.assign(counts[day], { [name]: found.length, [`left in the ${name}`]: left.length });
    Object.assign(counts[day], { level: playerdata.instance.getLevel(), 'fight point': power() });
    await leave();
  }
}
console.log = log;
console.table(counts);
await client.end();
process.exit(0);
