import { beforeAll, expect, test, vi } from 'vitest';
import { attributesAt } from '#assets/res/config/balance/expected';
import { sdkmanager } from '#channel/sdkmanager';
import { startClient } from '#channel/testclient';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import {
  BEAST_COIN,
  CULTIVATION,
  DIAMOND,
  FORGE_STONE,
  GOLD,
  HONOUR,
  MOUNT_EXPERIENCE,
  PAID_DIAMOND,
  STAMINA,
  WORLD_COIN,
} from '#data/goods';
import { requests } from '#data/requests';
import { DAY, HOUR } from '#data/tools/calendar';
import { node, part } from '#engine/prefab';
import { wallTime } from '#engine/time/scheduler';
import { Button } from '#engine/touch/button';
import { equipmanager } from '#equipment/gear/equipmanager';
import { animalmanager } from '#growth/beasts/animalmanager';
import { petmanager } from '#heroes/hero/petmanager';
import { adsmanager } from '#main/adverts/adsmanager';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import { breakbattlemanager } from '#modes/breakbattle/breakbattlemanager';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { handle, Server } from '#net/link/csdefmanager';
import { dialogs } from '#net/link/dialogs';
import { insist } from '#net/link/insist';
import type { RoleRecord } from '#net/link/protocol';
import { kSocketNetStatusOk, socketmanager } from '#net/link/socketmanager';
import { PlainClient } from '#server/testclient';
import { recruitmanager } from '#social/coop/recruitmanager';
import { countOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager, type ViewRecord } from '#ui/views/scenemanager';

// The connection fails at any moment of a purchase: the player pays once and gets one answer, or neither and a warning.

const PURSE = { [GOLD]: 1e6, [DIAMOND]: 1e5, [PAID_DIAMOND]: 1e4 };

interface Flow {
  /** The request that a press sends. */
  ask: () => unknown;
  /** Another player sends it, and this player gets a message. */
  isOthers?: boolean;
  answer: string;
  /** The number that the request changes. */
  count: () => number;
  prepare?: () => Promise<unknown>;
  /** Sent again until it is answered. */
  isKept?: boolean;
  /**
   * What happens if the app is closed before the answer: after the next login the player is shown the goods, can send
   * the request again for free, or gets the message.
   */
  closed?: 'shown' | 'free' | 'told';
  /** Number of messages before the payment. */
  opens?: number;
}

const rested = async () => {
  await client.ask(() => Server.SceneGather.callQuit());
  await client.give(STAMINA, 20);
};
const fighting = async () => {
  await rested();
  await client.ask(() => Server.MainLine.callStart(1));
  client.servers.control.playOn(90);
};
const of = (id: number) => () => countOf(id);

/** A companion, and the jades that summon him. */
const [COMPANION, JADES] = [10034, 47004];

const { BattleBreak } = G_BATTLE_TYPE_TAB;
const rival = () => breakbattlemanager.instance.getChallengeList()[0]?.roleID ?? 0;
const result = () => [rival(), 'BreakBattleChallenge', 1, 0, {}, {}, 1] as const;
const challenge = () => Server.Pet.queryTeamAttr(BattleBreak, {});
/** Ends the last fight and finds the next rival. */
const meet = async () => {
  await client.ask(() => Server.BreakBattle.challenge(...result()));
  await client.pass(DAY);
  await client.ask(() => features.markPower());
  await client.ask(() => Server.BreakBattle.query());
  await client.ask(() => Server.OnlineBattle.queryRoleInfo(rival()));
};

/** A level for three players, and the friend who plays it too. */
const LEVEL = 20_001;
let friend: { client: PlainClient; roleID: number };
const call = () => friend.client.ask('MatchRecruit', 'callRecruit', LEVEL, 2, [playerdata.instance.getRoleID()]);
const join = async () => {
  await friend.client.ask('SceneGather', 'callQuit');
  await client.ask(() => Server.SceneGather.callQuit());
  await call();
  await client.ask(() => Server.MatchRecruit.callAnswerRecruit(1, friend.roleID));
};

/** An ad point that gives goods. */
const GIFT = 8;

/** A beast that the player owns. */
const BEAST = 104;

const FLOWS: Record<string, Flow> = {
  'an object': {
    ask: () => Server.Player.buyShopItem(FORGE_STONE, 1),
    answer: 'Player.onBuyShopItem',
    count: of(DIAMOND),
    closed: 'shown',
  },
  'goods of a shop': { ask: () => Server.Shop.buy(302, 1, 1), answer: 'Shop.onBuy', count: of(DIAMOND) },
  'diamonds for money': {
    ask: () => playerdata.instance.queryOrderID({ topupID: 4100030 }),
    answer: 'Topup.onQueryTopup',
    count: of(DIAMOND),
    closed: 'shown',
    opens: 1,
  },
  'a gift pack': {
    ask: () => Server.Topup.usePaidCurrencyToBuy(5300006, 230001, 1),
    answer: 'Topup.onUsePaidCurrencyToBuy',
    count: of(PAID_DIAMOND),
    prepare: () => client.pass(DAY),
  },
  'a free draw': {
    ask: () => Server.Recruit.drawMedium(0),
    answer: 'Recruit.onDrawMedium',
    count: of(DIAMOND),
    prepare: () => client.pass(DAY),
  },
  'ten draws': {
    ask: () => Server.Recruit.drawMedium(1),
    answer: 'Recruit.onDrawMedium',
    count: of(DIAMOND),
  },
  'a free chest': {
    ask: () => Server.Recruit.BazaarDraw(1, 0),
    answer: 'Recruit.onBazaarDraw',
    count: of(DIAMOND),
    prepare: () => client.pass(DAY),
  },
  'other bounties': {
    ask: () => Server.Bounty.refresh(),
    answer: 'Bounty.onRefresh',
    count: of(DIAMOND),
  },
  'a harvest': {
    ask: () => Server.Territory.harvest(2),
    answer: 'Territory.onHarvest',
    count: of(MOUNT_EXPERIENCE),
    closed: 'shown',
    prepare: () => client.pass(8 * HOUR),
  },
  'the gifts of letters': {
    ask: () => Server.AwardCenter.oneTakeAward(),
    answer: 'AwardCenter.onOneTakeAward',
    count: () => playerdata.instance.getLevel(),
    prepare: () => client.pass(DAY),
  },
  'a step of growth': {
    ask: () => Server.Equip.enhance(1, 1),
    answer: 'Equip.onEnhance',
    count: () => equipmanager.instance.equipSlotList[0].getData().enhance,
  },
  'a beast called back': {
    ask: () => Server.Animal.downformation(BEAST, 1),
    answer: 'Animal.onDownFormation',
    count: () => animalmanager.instance.getAnimalById(BEAST)!.pos,
    prepare: () => client.ask(() => Server.Animal.formation(BEAST, 1)),
  },
  'an invitation': {
    ask: call,
    isOthers: true,
    answer: 'MatchRecruit.onBeRecruited',
    count: () => recruitmanager.instance.getBeRecruited().length,
    prepare: async () => recruitmanager.instance.deteleBeRecruited({ roleId: friend.roleID }),
    closed: 'told',
  },
  'a friend’s wish to begin': {
    ask: () => friend.client.ask('MatchRecruit', 'callUrgeRecruiter'),
    isOthers: true,
    answer: 'MatchRecruit.onUrgeRecruiter',
    count: () => 0,
    prepare: join,
  },
  'a battle that a friend begins': {
    ask: () => friend.client.ask('Threesome', 'callStart', LEVEL),
    isOthers: true,
    answer: 'Threesome.onStart',
    count: () => 0,
    prepare: join,
  },
  'a battle': {
    ask: () => Server.MainLine.callStart(1),
    answer: 'MainLine.onStart',
    count: of(STAMINA),
    prepare: rested,
    closed: 'free',
  },
  'other skills': {
    ask: () => Server.SceneGather.callRandSkill(1),
    answer: 'SceneGather.onRandSkill',
    count: of(DIAMOND),
    prepare: fighting,
  },
  'a second life': {
    ask: () => Server.SceneGather.callRevive(),
    answer: 'SceneGather.onRevive',
    count: of(DIAMOND),
    prepare: fighting,
  },
  'an advert that was watched': {
    ask: () => insist('AdReward', 'callAfter', GIFT, {}),
    answer: 'AdReward.onAfter',
    count: () => adsmanager.instance.leftAt(GIFT),
    prepare: () => client.pass(DAY),
    isKept: true,
  },
  'a fight with a rival': {
    ask: challenge,
    answer: 'Pet.onQueryTeamAttr',
    count: () => breakbattlemanager.instance.tries.left(),
    prepare: meet,
    closed: 'free',
  },
  'a rival beaten': {
    ask: () => insist('BreakBattle', 'challenge', ...result()),
    answer: 'BreakBattle.onChallenge',
    count: of(HONOUR),
    prepare: async () => {
      await meet();
      // Both at once: after a reconnect the client reports its own strength again.
      await client.ask(() => Server.Player.tellPower(0, attributesAt(140)) && challenge());
    },
    isKept: true,
    closed: 'shown',
  },
  // Each fight has the same result as the last: the server must not take it for a repeated request.
  'a fight with the gold beast': {
    ask: () => insist('GoldBoss', 'challenge', 20, 100),
    answer: 'GoldBoss.onChallenge',
    count: of(BEAST_COIN),
    prepare: () => client.pass(DAY),
    isKept: true,
    closed: 'shown',
  },
  // The same, and the player sends no request before the result.
  'a fight with the world boss': {
    ask: () => insist('WorldBoss', 'challenge', 1, 100, 0, {}, {}),
    answer: 'WorldBoss.onChallenge',
    count: of(WORLD_COIN),
    prepare: () => client.goOn(12),
    isKept: true,
    closed: 'shown',
  },
  'a rebirth': {
    ask: () => Server.Pet.reborn(1, Math.max(...petmanager.instance.getHeroes().map((one) => one.getID()))),
    answer: 'Pet.onReborn',
    count: of(JADES),
    prepare: () => client.give(COMPANION, 1),
    closed: 'shown',
  },
  'a swept chapter': {
    ask: () => Server.ConditionMap.sweeps(1),
    answer: 'ConditionMap.onTakeAward',
    count: of(MOUNT_EXPERIENCE),
    prepare: () => client.pass(DAY),
    closed: 'shown',
  },
  'a victory': {
    ask: () => insist('MainLine', 'callSettlement', 1, 9000, 1, 99),
    answer: 'MainLine.onSettlement',
    count: of(CULTIVATION),
    prepare: fighting,
    isKept: true,
    closed: 'shown',
  },
};

// --- the connection

type Fault = 'none' | 'cut' | 'dead' | 'late' | 'doubled' | 'closed';

const link = {
  fault: 'none' as Fault,
  /** Number of server messages that arrive before the fault; -1: not even the request is sent. */
  left: 0,
  isHit: false,
  /** Number of messages after a press without a fault. */
  messages: 0,
  sockets: 0,
  /** Number of the newest socket that has gone silent. */
  dead: 0,
  held: [] as (() => void)[],
};
/** The awaited answer; numbers of messages, answers, warnings about lost requests, rewards shown after the return. */
const heard = { awaited: '', messages: 0, answers: 0, warnings: 0, rewards: 0 };

function strike(passes: () => void): void {
  link.isHit = true;
  if (link.fault === 'late') link.held.push(passes);
  else if (link.fault === 'cut') socketmanager.instance.reconnect();
  else link.dead = link.sockets;
}

function receive(isMessage: boolean, tell: () => void): void {
  if (isMessage) heard.messages++;
  if (link.held.length) link.held.push(tell);
  else if (link.fault === 'none' || link.isHit || !isMessage) tell();
  else if (link.fault === 'doubled') for (const _ of 'ab') tell();
  else if (link.left-- > 0) tell();
  else strike(tell);
}

const isMessage = (frame: { MSG_TYPE?: number }) => frame.MSG_TYPE === 3;

function spoilLinks(): void {
  const sdk = sdkmanager.instance;
  const [open, send] = [sdk.initSocket, sdk.sendSocketMsg];
  vi.spyOn(sdk, 'initSocket').mockImplementation((url, onOpen, hear, ...others) => {
    const number = ++link.sockets;
    const take = (event: { data: string }) =>
      number > link.dead && receive(isMessage(JSON.parse(event.data)), () => hear(event));
    return open(url, onOpen, take, ...others);
  });
  vi.spyOn(sdk, 'sendSocketMsg').mockImplementation((frame, kind) => {
    if (link.dead === link.sockets) return true;
    if (link.fault === 'none' || link.isHit || link.left >= 0 || !isMessage(frame)) return send(frame, kind);
    strike(() => send(frame, kind));
    return true;
  });
}

// --- the player

const button = part(Button);
/** Presses the button twice in a row. */
const hasten = () => {
  for (const _ of 'ab') if (!button.locked) button.click();
};
const linked = () =>
  socketmanager.instance.netStatus === kSocketNetStatusOk && socketmanager.instance.getClientID() > 0;
const view = vi.spyOn(scenemanager.instance, 'getCurViewData');
const home = { sysData: { sysID: SYS_VIEW_ENUM.ONHOOK } } as ViewRecord;

/** Restarts the app, after another player has played on the device. */
async function comeBack(name: string): Promise<void> {
  view.mockReturnValue(null);
  await client.enter('somebody');
  heard.rewards = 0;
  await client.enter(name);
  await client.ask(() => {});
  await client.ask(() => {});
  view.mockReturnValue(home);
  eventmanager.getInstance().emit(UI_EVT.CHANGE_VIEW, home);
  wallTime.advance(1);
}

const client = await startClient();
beforeAll(async () => {
  node('button', { with: button });
  spoilLinks();
  dialogs.ask = ({ buttons }) => buttons[0].press();
  const other = await PlainClient.enter(client.servers, 'friend');
  client.servers.control.outfit('friend', 60, 30);
  friend = { client: other, roleID: other.told<RoleRecord>('Player.onSetRoleDB').roleID };
  // Popups that open in the loading scene vanish with it: they don't count.
  tipsmanager.instance.showGetRewardTip = () => {
    if (scenemanager.instance.getCurViewData()) heard.rewards++;
  };
  eventmanager.getInstance().on(UI_EVT.REQUEST_DROPPED, () => heard.warnings++, heard);
  for (const answer of new Set(Object.values(FLOWS).map((flow) => flow.answer))) {
    const [module, message] = answer.split('.');
    handle({ [module]: { [message]: () => answer === heard.awaited && heard.answers++ } });
  }
});

/** Result of a press: how much the number has changed, how many answers and how many warnings came. */
async function suffer(name: string, flow: Flow, fault: Fault, left: number): Promise<string> {
  // After 30 seconds without a fault the connection counts as good again.
  wallTime.advance(31);
  await flow.prepare?.();
  // Until the popup of the last answer is open.
  await client.until(() => !button.locked);
  const before = flow.count();
  Object.assign(heard, { awaited: flow.answer, messages: 0, answers: 0, warnings: 0, rewards: 0 });
  Object.assign(link, { fault, left, isHit: false });
  const press = flow.isOthers ? () => {} : hasten;
  if (flow.isOthers) void flow.ask();
  else button.onClick(flow.ask);
  press();
  const isTold = () => heard.answers + heard.warnings > 0 && !requests.waiting.length && linked();
  await client.until(() => link.isHit || isTold());
  if (fault === 'closed') {
    const { answers } = heard;
    link.fault = 'none';
    await comeBack(name);
    if (flow.closed === 'free') await client.ask(flow.ask);
    const told = flow.closed === 'shown' ? answers + heard.rewards : heard.answers;
    return `${flow.count() - before}, told ${told}, warned ${heard.warnings}`;
  }
  // A dead connection is noticed after ten seconds or, without a request, by the heartbeat of the next minute.
  for (let second = 0; second < (fault === 'dead' ? 71 : 9) && !isTold(); second++) {
    wallTime.advance(1);
    if (requests.waiting.length) press();
    if (second > 9) await client.until(() => true);
  }
  for (const tell of link.held.splice(0)) tell();
  await client.until(isTold);
  link.fault = 'none';
  link.messages = heard.messages;
  await client.ask(() => {});
  return `${flow.count() - before}, told ${heard.answers}, warned ${heard.warnings}`;
}

/** Whether the request never reaches the server: then nothing may change. */
function isUnheard({ isKept, closed, opens = 0 }: Flow, fault: Fault, left: number): boolean {
  if (isKept) return false;
  return fault === 'closed' ? closed === 'shown' && left < opens : left < 0 && fault !== 'late';
}

test.each(Object.entries(FLOWS))('%s', async (title, flow) => {
  const name = `unlucky${Object.keys(FLOWS).indexOf(title)}`;
  view.mockReturnValue(home);
  await client.enter(name);
  await client.ask(() => client.servers.control.outfit(name, 60, 30));
  for (const [id, count] of Object.entries(PURSE)) await client.give(Number(id), count);
  // The first time may bring more.
  await suffer(name, flow, 'none', 0);
  const granted = await suffer(name, flow, 'none', 0);
  expect(granted).toContain(', told 1, warned 0');
  const { messages } = link;
  const wrong: string[] = [];
  const check = async (fault: Fault, left: number) => {
    const result = await suffer(name, flow, fault, left);
    const right = isUnheard(flow, fault, left) ? `0, told 0, warned ${fault === 'closed' ? 0 : 1}` : granted;
    if (result !== right) wrong.push(`${fault} after ${left} messages: ${result}; not ${right}`);
  };
  for (let left = flow.isOthers ? 0 : -1; left < messages; left++) {
    for (const fault of ['cut', 'dead', 'late'] as const) await check(fault, left);
    if (flow.closed) await check('closed', left);
  }
  await check('doubled', 0);
  expect(wrong).toEqual([]);
});
