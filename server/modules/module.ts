import type { AttributesByID } from '#heroes/power/attributes';
import type { FightInfo, Messages, Requests, RoleDetail, WaitingFlags } from '#net/link/protocol';
import type { Hearer } from '#server/base/happenings';
import type { ModuleName, Told } from '#server/base/protocol';
import type { Goods, Role } from '#server/base/role';
import type { FightRules } from '#server/battles/formations';
import type { Outfit } from '#server/player/roledetail';
import type { Settlement } from '#server/rankings/settlements';
import type { Drop } from '#ui/goods/goods';

/** `buyHp` is answered by `onBuyHp`, `callStart` by `onStart`. */
type Answer<Request> = Request extends `call${infer Name}` ? `on${Name}` : `on${Capitalize<Request & string>}`;

/** What a file in `server/modules/` exports: the server's half of the protocol module of that name. */
export interface ServerModule<Name extends ModuleName> extends Hearer {
  /** The records that the client gets when it enters the game, by message. */
  load?: { [Message in keyof Messages[Name]]?: (role: Role) => Told<Name, Message> };
  /**
   * The requests; their arguments have the types of the protocol text. What a handler returns is sent as the answer
   * (`buyHp`: `onBuyHp`), after all changes; if it returns nothing, there is no answer. A `Refusal` sends its code.
   */
  requests?: {
    [Request in keyof Requests[Name]]?: Requests[Name][Request] extends (...values: infer Values) => unknown
      ? // biome-ignore lint/suspicious/noConfusingVoidType: a handler that ends without a word
        (role: Role, ...values: Values) => Told<Name, Answer<Request>> | void
      : never;
  };
  /** Requests that come many times a second. They change nothing, and no task counts them. */
  hears?: { [Request in keyof Requests[Name]]?: (role: Role, message: unknown) => void };
  /** How a role gets objects of a kind (`commondefine.T_...`) that are no plain items. */
  gives?: Record<number, (role: Role, id: number, count: number) => void>;
  /** Returns the goods of gift packs by their number in `topup_giftpack`, or refuses. The caller takes the price. */
  sells?: Record<number, (role: Role) => Goods[]>;
  /** The reward of a watched advert, at ad points whose row names no goods. */
  adverts?: Record<number, (role: Role) => Drop[]>;
  /** The rules of its formation battles, by type. */
  fights?: Record<number, FightRules>;
  /** Attributes that the hero has only in formation battles, besides those that his client calculates. */
  arms?(role: Role): AttributesByID;
  /** How much companions raise all the hero's attributes there, in ten-thousandths. */
  supports?(role: Role): number;
  /** Rankings whose places are paid by letter. */
  settles?: Settlement[];
  /** A role's place and season here, for the hub of the battles against players. */
  duels?(role: Role): Partial<FightInfo>;
  /** What waits for a role here, as its red points count it. */
  waits?(role: Role): WaitingFlags;
  /** What other players see of a role here: a part of its `roleDetail`. */
  shows?(role: Role): Partial<RoleDetail>;
  /** The module's part of an account that owns something of everything; the role already has its level. */
  outfit?: Outfit;
  /** Called after each granted request, and with each heartbeat. */
  deedDone?(role: Role): void;
}
