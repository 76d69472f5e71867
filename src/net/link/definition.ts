/** Name, then the fields as [name, type, size]. */
export type Entry = readonly [name: string, ...fields: (readonly [name: string, type: string, size: number])[]];

/** The protocol text of a server module: requests and messages, each known by its position. */
export interface Definition {
  serverDef: readonly Entry[];
  clientDef: readonly Entry[];
}

/**
 * Messages that answer a request under another name; nothing: it only tells the server something. It may depend on the
 * first value.
 */
const ANSWERS: Readonly<Record<string, string | ((value: unknown) => string)>> = {
  'ActivityDraw.draw': 'onDrawDropData',
  'ActivityPuzzle.spinning': 'onUpdate',
  'Animal.downformation': 'onDownFormation',
  'AwardCenter.cleanAll': 'onGetData',
  'ConditionMap.sweeps': 'onTakeAward',
  'Faqi.modifySlot': 'onUpdate',
  'Faqi.oneClickStarUp': 'onStarUpSucc',
  'Faqi.pickPlan': 'onUpdate',
  'Faqi.starUp': 'onStarUpSucc',
  // Who says no hears nothing.
  'MatchRecruit.callAnswerRecruit': (isYes) => (isYes ? 'onAnswerRecruit' : ''),
  'SceneGather.callPlayerSync': '',
  'SceneGather.callQuit': '',
};

/** The message that answers a request, if there is one: `onBuyHp` for `buyHp`, `onStart` for `callStart`. */
export function answerOf(
  module: string,
  request: string,
  { clientDef }: Definition,
  value?: unknown,
): string | undefined {
  const usual = request.replace(/^call(?=[A-Z])/, '').replace(/^./, (letter) => `on${letter.toUpperCase()}`);
  const known = ANSWERS[`${module}.${request}`] ?? usual;
  const answer = typeof known === 'string' ? known : known(value);
  return clientDef.some(([message]) => message === answer) ? answer : undefined;
}
