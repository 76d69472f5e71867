import { basetip } from '#ui/popups/basetip';
import { type Opening, openPath, type Popups } from '#ui/popups/opentip';

/** Functions that open popups, like `tipsmanager.instance.showHelpTip(800)`. The features declare them in `tips.ts`. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface Tips {}
export type Own<Named> = { [Name in keyof Named]: Named[Name] };

export type Call<Value> = (value: Value) => void;

/** The types of these members of a record. */
type Members<Params, Names> = Names extends readonly [infer Name extends keyof Params, ...infer Others]
  ? undefined extends Params[Name]
    ? [Params[Name]?, ...Members<Params, Others>]
    : [Params[Name], ...Members<Params, Others>]
  : [];

/** Makes a function that opens a popup. Its arguments are these members of the popup's parameters, in this order. */
export function opens<Path extends string, Names extends (keyof Opening<Path>)[]>(path: Path, ...names: Names) {
  return (...given: Members<Opening<Path>, Names>): void =>
    openPath(path, names.length ? Object.fromEntries(names.map((name, i) => [name, given[i]])) : undefined);
}

/** The same with the popup's parameters as the only argument. */
export function takes<Path extends string>(path: Path) {
  return (params: Opening<Path>): void => openPath(path, params);
}

/** The same for a popup whose `setData` gets the arguments. */
export function fills<Path extends string>(path: Path) {
  type Tip = Path extends keyof Popups ? Popups[Path] : unknown;
  type Arguments = Tip extends { setData(...given: infer Given): void } ? Given : unknown[];
  return (...given: Arguments): void =>
    openPath(path, undefined, (root) => {
      (root.getComponent(basetip) as unknown as { setData(...given: Arguments): void }).setData(...given);
    });
}
