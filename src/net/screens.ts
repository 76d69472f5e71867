import type { Reply } from '#net/loginreplies';

export interface Question {
  title: string;
  text: string;
  /** One or two buttons. */
  buttons: readonly { label: string; press: () => void }[];
  /** An ordinary popup, gone at a touch outside; any other waits for a button and stays above all views. */
  closable?: boolean;
}

/** What links and login show, and where they send the player. The screens fill it in; without them nothing is shown. */
export interface Screens {
  flyMsg(text: string): void;
  ask(question: Question): void;
  /** The login server's refusal of the world information; `go` is what its button does. */
  showLoginError(reply: Reply, go: () => void): void;
  openLogin(): void;
  openLoading(): void;
  openAltar(): void;
  runLoginScene(): void;
  runMainScene(): void;
  exitGame(): void;
}

const nothing = () => {};

export const screens: Screens = {
  flyMsg: nothing,
  ask: nothing,
  showLoginError: nothing,
  openLogin: nothing,
  openLoading: nothing,
  openAltar: nothing,
  runLoginScene: nothing,
  runMainScene: nothing,
  exitGame: nothing,
};
