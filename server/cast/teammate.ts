import { commondefine } from '#data/commondefine';
import type { SyncMessage } from '#net/link/protocol';
import type { Comrade, Role } from '#server/base/role';
import { anyOf, between, type Span } from '#server/base/rules';
import { rows } from '#server/base/tables';
import { roleDetail } from '#server/player/roledetail';

/** How far from the player his next goal is, in px, and seconds until he chooses another one. */
const STROLL: Span = [140, 260];
const LOOK: Span = [2, 3];
/** Farther than this from the player, in px, he jumps to him: a boss has moved all players. */
const FAR = 700;
/** His life changes at random: to which part of the full one, and after how many seconds. */
const LIFE: Span = [0.55, 1];
const CHANGE: Span = [0.8, 2];
/** Seconds from the boss of the player until his own one. */
const BOSS = 0.5;
/** The chance that the boss defeats him, after how many seconds, and seconds until he gets up. */
const FALLS = 0.2;
const FALL: Span = [5, 15];
const RISE = 6;
/** How many active and how many passive skills he learns, up to which levels, and from how many he chooses. */
const MOST = 6;
const LEVELS = { active: 5, passive: 3 };
const CHOICES = 3;
const SPEED = 1030;
const LIFE_POINTS = 1;

interface Skill {
  id: number;
  isPassive: boolean;
}

/** Skills and buffs that the instruments in his plan give. */
function arsenalOf(role: Role) {
  const { grids = [], plan } = roleDetail(role).faqi ?? {};
  const skills: Skill[] = [];
  const buffList: { buffID: number; buffLevel: number }[] = [];
  for (const { type, comb } of plan?.content ?? []) {
    for (const { protoId } of comb) {
      const star = grids.find((grid) => grid.protoId === protoId)?.star;
      const row = rows('faqistarlv').find(({ faqiID, faqiLv }) => faqiID === protoId && faqiLv === star);
      const skill = row && rows('skill').find(({ ID }) => ID === (row.faqiSkill1 || row.faqiSkill2));
      if (skill && rows('skillrougue').some(({ skillID }) => skillID === skill.skillID))
        skills.push({ id: skill.skillID, isPassive: type === commondefine.FAQI_TYPE.BEI });
      for (const text of row?.faqiBuff.split(';') ?? []) {
        const [buffID, buffLevel] = text.split('+').map(Number);
        if (buffID && buffLevel) buffList.push({ buffID, buffLevel });
      }
    }
  }
  return { skills, buffList };
}

/** One of the people beside players: he follows one of them and learns when that one does. Clients play his attacks. */
export class Teammate implements Comrade {
  readonly #roleID: number;
  readonly #attr: Record<string, number>;
  readonly #skills: readonly Skill[];
  readonly #buffList: { buffID: number; buffLevel: number }[];
  /** Skill levels: his own, and those of the player whom he follows. */
  readonly #learnt = new Map<number, number>();
  readonly #followed = new Map<number, number>();
  /** The player whom he follows, and that player's position. */
  #leader = 0;
  #at = { x: 0, y: 0 };
  #x = 0;
  #y = 0;
  #goal = { x: 0, y: 0 };
  #life = 1;
  /** Seconds until the next goal, and until his life changes. */
  #look = 0;
  #change = 0;
  readonly #plans: { left: number; act(): void }[] = [];
  #isDown = false;

  constructor(
    role: Role,
    readonly tell: (message: SyncMessage) => void,
  ) {
    const { skills, buffList } = arsenalOf(role);
    this.#roleID = role.record.roleID;
    this.#attr = roleDetail(role).attr ?? {};
    this.#skills = skills;
    this.#buffList = buffList;
  }

  hear(message: SyncMessage): void {
    if (!('roleID' in message)) return;
    if (!this.#leader) this.#begin(message.roleID);
    if (message.roleID !== this.#leader) return;
    if (message.type === 'roleInfo') this.#at = { x: message.posX, y: message.posY };
    if (message.type === 'skillUp') this.#learnWith(message.id, message.level);
    if (message.type === 'boss_create') this.#meetBoss();
  }

  /** Called when the first player is there. */
  #begin(leader: number): void {
    const roleID = this.#roleID;
    this.#leader = leader;
    this.tell({ type: 'skillPool', roleID, skillIDList: this.#skills.map(({ id }) => id) });
    this.tell({ type: 'buff', roleID, buffList: this.#buffList });
    const first = this.#skills.find(({ isPassive }) => !isPassive);
    if (first) this.#raise(first);
  }

  // --- skills

  #learnWith(id: number, level: number): void {
    const isRaise = level > (this.#followed.get(id) ?? 0);
    this.#followed.set(id, level);
    // The player's first skill doesn't count: he has had one himself from the start.
    if (isRaise && this.#followed.size + level > 2) this.#learn();
  }

  /** Learns the skill with the highest level among some random ones. */
  #learn(): void {
    const levelOf = ({ id }: Skill) => this.#learnt.get(id) ?? 0;
    const known = (isPassive: boolean) =>
      this.#skills.filter((one) => one.isPassive === isPassive && levelOf(one)).length;
    const open = this.#skills.filter((one) => {
      const { active, passive } = LEVELS;
      return levelOf(one) ? levelOf(one) < (one.isPassive ? passive : active) : known(one.isPassive) < MOST;
    });
    if (!open.length) return;
    const offers = Array.from({ length: CHOICES }, () => anyOf(open));
    this.#raise(offers.sort((a, b) => levelOf(b) - levelOf(a))[0]);
  }

  #raise({ id }: Skill): void {
    const level = (this.#learnt.get(id) ?? 0) + 1;
    this.#learnt.set(id, level);
    this.tell({ type: 'skillUp', roleID: this.#roleID, id, level });
  }

  // --- the boss

  #meetBoss(): void {
    const roleID = this.#roleID;
    const plan = (left: number, act: () => void) => this.#plans.push({ left, act });
    plan(BOSS, () => this.tell({ type: 'boss_create', roleID }));
    if (Math.random() >= FALLS) return;
    plan(between(FALL), () => {
      this.#isDown = true;
      this.tell({ type: 'roleDead', roleID, curHp: 0 });
      plan(RISE, () => {
        this.#isDown = false;
        this.tell({ type: 'roleRevive', roleID });
      });
    });
  }

  // --- his way

  step(seconds: number): void {
    if (!this.#leader) return;
    for (const plan of [...this.#plans]) {
      plan.left -= seconds;
      if (plan.left > 0) continue;
      this.#plans.splice(this.#plans.indexOf(plan), 1);
      plan.act();
    }
    if (!this.#isDown) this.#walk(seconds);
  }

  #walk(seconds: number): void {
    this.#look -= seconds;
    this.#change -= seconds;
    if (this.#look <= 0) {
      this.#look = between(LOOK);
      const [turn, way] = [2 * Math.PI * Math.random(), between(STROLL)];
      this.#goal = { x: this.#at.x + Math.cos(turn) * way, y: this.#at.y + Math.sin(turn) * way };
    }
    if (this.#change <= 0) {
      this.#change = between(CHANGE);
      this.#life = between(LIFE);
    }
    if (Math.hypot(this.#at.x - this.#x, this.#at.y - this.#y) > FAR) [this.#x, this.#y] = [this.#at.x, this.#at.y];
    const [x, y] = [this.#goal.x - this.#x, this.#goal.y - this.#y];
    const way = Math.min(Math.hypot(x, y), (this.#attr[SPEED] ?? 220) * seconds);
    const turn = Math.atan2(y, x);
    this.#x += Math.cos(turn) * way;
    this.#y += Math.sin(turn) * way;
    this.tell({
      ...{ type: 'roleInfo', roleID: this.#roleID, curHp: Math.round(this.#life * (this.#attr[LIFE_POINTS] ?? 1)) },
      ...{ posX: this.#x, posY: this.#y, angle: ((turn * 180) / Math.PI + 360) % 360 },
    });
  }
}
