import { SEX_TYPE } from '#data/commondefine';
import { beginOf, DAY, dayOf, HOUR } from '#data/tools/calendar';
import type { SyncMessage } from '#net/link/protocol';
import { between, type Span } from '#server/base/rules';
import { rows } from '#server/base/tables';
import type { World } from '#server/base/world';
import { Teammate } from '#server/cast/teammate';
import { Wanderer } from '#server/cast/wanderer';

interface Temper {
  /** The strongest first; an asterisk marks women. */
  names: string;
  /** Strength of the first and of the last one; 1 is that of a player who pays nothing. */
  strength: Span;
  /** Hours of the day when the person with number `n` is online. */
  online(n: number): Span[];
  /** Seconds until an answer to a friend request, to an invitation and to a line in the chat. */
  friend: Span;
  invitation: Span;
  chat: Span;
  /** Answers friend requests only on the next day. */
  sleepsOnIt?: boolean;
}

export type Question = 'friend' | 'invitation' | 'chat';

export const tempers = {
  /** They talk, ask and tease a lot. */
  eager: {
    names: `云中鹤 沈星河 桃夭* 顾长风 青衫客 白露* 陆小刀 温酒 谢惊鸿 江雪* 洛闻笛 半盏茶 宋晚照* 苏木 叶知秋 阿蛮* 燕归 莫问
      柳拂衣* 陈三两`,
    strength: [1.4, 0.95],
    online: () => [[10, 24]],
    friend: [5, 20],
    invitation: [1, 3],
    chat: [3, 9],
  },
  /** They mostly answer. */
  steady: {
    names: `南山 花间酒* 秦时雨 小满* 木兰舟* 贺知远 听雨楼主 钱多多* 霍青阳 林间鹿* 阿九* 韩三更 夜航船 红豆* 萧别情 纪云书
      白日梦 容若水* 杜小七 风满袖 石敢当 唐糖* 松下童子 裴照影* 孟浮生`,
    strength: [1.1, 0.8],
    online: () => [
      [8, 9],
      [12, 13],
      [19, 23],
    ],
    friend: [60, 600],
    invitation: [2, 6],
    chat: [3, 9],
  },
  /** They hardly ever talk. */
  lazy: {
    names: '睡不醒 闲云 老渔翁 归去来 慢慢走* 江上舟 竹外客 田舍翁 午后茶* 云深处 荷衣* 采薇* 不系舟 蓑笠翁 晚风*',
    strength: [0.8, 0.3],
    online: (n) => [[18 + (n % 5), 19 + (n % 5)]],
    friend: [60, 600],
    invitation: [2, 6],
    chat: [3, 9],
    sleepsOnIt: true,
  },
} satisfies Record<string, Temper>;

/** Everybody's strength goes up and down: by this part of it, over this many days. */
const TIDE = { height: 0.1, days: 75 };

const SERVERS = 12;
/** The people's ids on a game server begin here, above those of players. */
const FIRST = 900_001;

/** One of the sixty people of a world, whom nobody plays. */
export class Person extends Wanderer {
  readonly #manner: Temper;

  constructor(
    world: World,
    readonly temper: keyof typeof tempers,
    /** 1 is the strength of a player who pays nothing. */
    readonly strength: number,
    name: string,
    readonly number: number,
  ) {
    const sex = name.endsWith('*') ? SEX_TYPE.GIRL : SEX_TYPE.BOY;
    const faces = rows('face').filter(({ gender, unlockType }) => unlockType < 2 && gender === (sex ? 1 : 2));
    const id = (SERVERS - (number % SERVERS)) * 1_000_000 + FIRST + number;
    super(world, id, { roleName: name.replace('*', ''), sex, face: faces[number % faces.length].ID });
    this.#manner = tempers[temper];
  }

  /** Its strength on a day of the server; 1 is that of a player who pays nothing. */
  strengthOn(day: number): number {
    const time = day / TIDE.days + (this.number * 5) / 12;
    return this.strength * (1 + TIDE.height * Math.sin(2 * Math.PI * time));
  }

  override comrade(tell: (message: SyncMessage) => void): Teammate {
    return new Teammate(this, tell);
  }

  /** Seconds until it is online, 0 while it is. */
  comesIn(from = this.world.now()): number {
    const time = from - beginOf(dayOf(from));
    const waits = this.#manner.online(this.number).map(([begin, end]) => {
      const wait = HOUR * begin - time;
      return time < HOUR * end ? Math.max(0, wait) : wait + DAY;
    });
    return Math.min(...waits);
  }

  /** When it was online last; now, while it is. */
  seenAt(): number {
    const now = this.world.now();
    if (!this.comesIn()) return now;
    const time = now - beginOf(dayOf(now));
    const passed = this.#manner.online(this.number).map(([, end]) => (time - HOUR * end + DAY) % DAY);
    return now - Math.min(...passed);
  }

  /** Seconds until it answers. Friend requests also wait until it is online. */
  answersIn(question: Question): number {
    const { [question]: span, sleepsOnIt } = this.#manner;
    const thinks = between(span);
    if (question !== 'friend') return thinks;
    const now = this.world.now();
    const start = sleepsOnIt ? beginOf(dayOf(now) + 1) : now;
    return start - now + this.comesIn(start) + thinks;
  }
}
