import { SEX_TYPE } from '#data/commondefine';
import { beginOf, DAY, dayOf, HOUR } from '#data/tools/calendar';
import type { SyncMessage } from '#net/link/protocol';
import { between, type Span } from '#server/base/rules';
import { rows } from '#server/base/tables';
import type { World } from '#server/base/world';
import { Teammate } from '#server/cast/teammate';
import { Wanderer } from '#server/cast/wanderer';

interface Temper {
  /** The strongest first; women have a star. */
  names: string;
  /** Beside a player who pays nothing: of the first and of the last. */
  strength: Span;
  /** Hours of the day online; the number tells them apart. */
  online(n: number): Span[];
  /** Seconds that an answer takes: to a request to be friends, to an invitation, to a line in the chat. */
  friend: Span;
  invitation: Span;
  chat: Span;
  /** Whether it answers requests the next day only. */
  sleepsOnIt?: boolean;
}

export type Question = 'friend' | 'invitation' | 'chat';

export const tempers = {
  /** Talk, ask and tease. */
  eager: {
    names: `云中鹤 沈星河 桃夭* 顾长风 青衫客 白露* 陆小刀 温酒 谢惊鸿 江雪* 洛闻笛 半盏茶 宋晚照* 苏木 叶知秋 阿蛮* 燕归 莫问
      柳拂衣* 陈三两`,
    strength: [1.4, 0.95],
    online: () => [[10, 24]],
    friend: [5, 20],
    invitation: [1, 3],
    chat: [3, 9],
  },
  /** Answer. */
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
  /** Hardly say a word. */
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

/** Everybody has better and worse months: by so much, for so many days. */
const TIDE = { height: 0.1, days: 75 };

const SERVERS = 12;
/** Their ids on a game server begin here, above those of players. */
const FIRST = 900_001;

/** One of the people whom players get to know. */
export class Person extends Wanderer {
  readonly #manner: Temper;

  constructor(
    world: World,
    readonly temper: keyof typeof tempers,
    /** Beside a player who pays nothing. */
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

  /** How strong it is on a day of the servers, beside a player who pays nothing. */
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

  /** Seconds until it answers. Whoever asks to be friends may have to wait until it is online. */
  answersIn(question: Question): number {
    const { [question]: span, sleepsOnIt } = this.#manner;
    const thinks = between(span);
    if (question !== 'friend') return thinks;
    const now = this.world.now();
    const start = sleepsOnIt ? beginOf(dayOf(now) + 1) : now;
    return start - now + this.comesIn(start) + thinks;
  }
}
