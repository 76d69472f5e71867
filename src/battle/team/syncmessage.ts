import type { SyncMessage } from '#net/link/protocol';

type Check = (value: unknown) => boolean;
type Fields = Readonly<Record<string, Check>>;

const number =
  (least: number, most: number): Check =>
  (value) =>
    typeof value === 'number' && value >= least && value <= most;
const whole =
  (least: number, most: number): Check =>
  (value) =>
    Number.isSafeInteger(value) && number(least, most)(value);
const list =
  (most: number, check: Check): Check =>
  (value) =>
    Array.isArray(value) && value.length <= most && value.every(check);
const record =
  (fields: Fields): Check =>
  (value) =>
    Object.entries(fields).every(([name, check]) => check(Object(value)[name]));

const id = whole(1, Number.MAX_SAFE_INTEGER);
const level = whole(1, 100);
const life = number(0, 1e15);
const place = number(-1e6, 1e6);

/** Fields of each kind of message, besides its type. */
const kinds: Readonly<Record<SyncMessage['type'], Fields>> = {
  roleInfo: { roleID: id, curHp: life, posX: place, posY: place, angle: number(0, 360) },
  roleDead: { roleID: id },
  roleRevive: { roleID: id },
  skillUp: { roleID: id, id, level },
  useSkill: { roleID: id, skillID: id },
  skillPool: { roleID: id, skillIDList: list(200, id) },
  buff: { roleID: id, buffList: list(200, record({ buffID: id, buffLevel: level })) },
  battleTime: { roleID: id, time: number(0, 3600) },
  boss_create: { roleID: id },
  boss_hp: { flagID: id, curHp: life },
};

/** Whether it is a message that players' clients may send each other. */
export function isSyncMessage(message: unknown): message is SyncMessage {
  const { type } = Object(message);
  return Object.hasOwn(kinds, type) && record(kinds[type as SyncMessage['type']])(message);
}
