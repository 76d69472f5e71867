/** Name, then the fields as [name, type, size]. */
export type Entry = readonly [name: string, ...fields: (readonly [name: string, type: string, size: number])[]];

/** The protocol of a server module: its requests and messages. Frames refer to them by position. */
export interface Definition {
  serverDef: readonly Entry[];
  clientDef: readonly Entry[];
}

/**
 * Answers whose name can't be derived from the request's name; '' if the request has no answer. A function gets the
 * first value of the request.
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
  // The server answers an acceptance, but not a refusal.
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
