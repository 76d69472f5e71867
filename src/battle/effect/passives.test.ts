import { beforeAll, expect, test } from 'vitest';
import type { enemy } from '#battle/enemy/enemy';
import type { role } from '#battle/role/role';
import { cacudamage } from '#battle/world/cacudamage';
import { field, foeAt, heroOf, seconds, skillRow } from '#battle/world/testing';
import { clientdb } from '#data/tables/clientdb';
import { loadGame } from '#ui/testing';

beforeAll(loadGame);

type Happening = (hero: role, foe: enemy) => void;

const crowd: Happening = ({ battle }) => {
  for (let i = 0; i < 34; i++) foeAt(battle, 900, 0);
};
const kills: Happening = (hero) => {
  for (let i = 0; i < 25; i++) foeAt(hero.battle, 900, 0).addHp(-1000, hero);
};
const freezes: Happening = (hero, foe) => foe.buffPart.trigBuff(104, 1, hero);
const strikes: Happening = (hero, foe) => cacudamage(hero, foe, skillRow());
const strikesNear: Happening = (hero) => cacudamage(hero, foeAt(hero.battle, 900, 70), skillRow());
const isStruck: Happening = (hero, foe) => cacudamage(foe, hero, skillRow());
const isFelled: Happening = (hero, foe) => cacudamage(foe, hero, skillRow({ factor: 300_000 }));
const loses600: Happening = (hero) => hero.addHp(-600, hero);
const walks: Happening = ({ battle }) => seconds(battle, 5);

const lifeOf = ({ attrPart }: role | enemy) => attrPart.curHp;
const attackOf = ({ attrPart }: role) => attrPart.atk;

// What the card of level 1 promises. The hero has 1000 life and 100 attack, the foe is as strong.
test.each<[string, no: number, Happening[], (hero: role, foe: enemy) => number, worth: number]>([
  ['饮血: kills heal', 13, [loses600, kills], lifeOf, 420],
  ['荆棘: who strikes is hurt', 14, [isStruck], (_, foe) => lifeOf(foe), 900],
  ['金钟: kills bring a shield', 15, [kills, isStruck], lifeOf, 960],
  ['背水: wounds strengthen', 16, [loses600], attackOf, 115],
  ['落井: ailments make weak', 19, [freezes, strikes], (_, foe) => lifeOf(foe), 895],
  ['连步: a long walk quickens', 20, [walks], ({ attrPart }) => attrPart.coolReduce, 1500],
  ['替死: one death is none', 21, [isFelled], lifeOf, 301],
  ['万夫: a horde strengthens', 22, [crowd], attackOf, 112],
  ['余波: strikes reach further', 23, [strikesNear], (_, foe) => lifeOf(foe), 994],
])('%s', (_what, no, happenings, measure, worth) => {
  const battle = field();
  battle.joystick.isOpen = true;
  const [hero, foe] = [heroOf(battle), foeAt(battle, 900, 0, { 2: 100 })];
  hero.skillPart.addSkill(clientdb.instance.getSkillCfg(2001 + 10 * no, 1));
  for (const happens of happenings) happens(hero, foe);
  seconds(battle, 1.1);
  expect(measure(hero, foe)).toBeCloseTo(worth);
});
