import { commondefine } from '#data/commondefine';
import type { SyncMessage } from '#net/link/protocol';
import type { Comrade, Role } from '#server/base/role';
import { anyOf, between, type Span } from '#server/base/rules';
import { rows } from '#server/base/tables';
import { roleDetail } from '#server/player/roledetail';

/** px from a player to where he goes next, and seconds until he looks anew. */
const STROLL: Span = [140, 260];
const LOOK: Span = [2, 3];
/** px beyond which he doesn't walk there: a boss has called them all. */
const FAR = 700;
/** The share of his life that he keeps, and how often a blow or a cure is seen. */
const LIFE: Span = [0.55, 1];
const CHANGE: Span = [0.8, 2];
/** Seconds after a player's boss until his own has come. */
const BOSS = 0.5;
/** How many of them the boss fells, when, and for how long. */
const FALLS = 0.2;
const FALL: Span = [5, 15];
const RISE = 6;
/** Skills of a kind that he learns, up to these levels, and how many he chooses from. */
const MOST = 6;
const LEVELS = { active: 5, passive: 3 };
const CHOICES = 3;
const SPEED = 1030;
const LIFE_POINTS = 1;

interface Skill {
  id: number;
  isPassive: boolean;
}

/** What the instruments in his plan bring. */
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

/** One of the people beside players: he walks about one of them, learns whenever that one does, and strikes on each client. */
export class Teammate implements Comrade {
  readonly #roleID: number;
  readonly #attr: Record<string, number>;
  readonly #skills: readonly Skill[];
  readonly #buffList: { buffID: number; buffLevel: number }[];
  /** Levels of what he has learnt, and of what the player has. */
  readonly #learnt = new Map<number, number>();
  readonly #followed = new Map<number, number>();
  /** Whom he follows, and where that one is. */
  #leader = 0;
  #at = { x: 0, y: 0 };
  #x = 0;
  #y = 0;
  #goal = { x: 0, y: 0 };
  #life = 1;
  /** Seconds until each of these. */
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

  /** The first player is there. */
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
    // His first skill he had from the start.
    if (isRaise && this.#followed.size + level > 2) this.#learn();
  }

  /** Of some that he could learn he takes what he knows best. */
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
