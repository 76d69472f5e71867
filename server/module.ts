import type { Role } from '#server/role';

/** What a file in `modules/` exports: the server's half of the protocol module of that name. */
export interface ServerModule {
  /** The records that the client gets when it enters the game, by message. */
  load?: Record<string, (role: Role) => unknown>;
  /**
   * The requests, their arguments typed by the protocol text. What a handler returns goes out as the answer
   * (`buyHp`: `onBuyHp`), after all changes; nothing returned, no answer. A `Refusal` thrown is the error code.
   */
  requests?: Record<string, (role: Role, ...values: never[]) => unknown>;
  /** Begins a new day: daily counters go back to their start. */
  newDay?(role: Role): void;
  /** Follows a rise of the role's level. */
  levelUp?(role: Role): void;
}
