import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { ProgressBar } from '#engine/picture/progressbar';
import { fieldTypes, node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import { playerdata } from '#main/player/playerdata';
import { bar, nightText, paperText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

const player = playerdata.instance;
const needOf = (level: number) => clientdb.instance.getData('exp')?.[level + 1]?.Exp ?? 0;
/** Seconds in which the gain grows. */
const GROWTH = 0.9;

/** The player's level and experience before the battle; the gain is added in gold colour. */
export class expbar extends basecomponent {
  text_level!: Label;
  text_exp!: Label;
  bar_had!: ProgressBar;
  bar_gain!: ProgressBar;
  /** Level plus the share of the next one, as one number: before the battle, and as shown now. */
  #had = 1;
  readonly #shown = { at: 1 };
  #goal = 1;

  /** Without an argument it starts from what the player has now. */
  begin({ level, exp } = { level: player.getLevel(), exp: player.getExp() }): void {
    this.#had = this.#shown.at = this.#goal = level + shareOf(level, exp);
    this.#show();
    this.redrawSoon();
  }

  /** Grows up to what the player has now. */
  override redraw(): void {
    const level = player.getLevel();
    const at = level + shareOf(level, player.getExp());
    if (at === this.#goal) return;
    this.#goal = at;
    stopTweens(this.node);
    tween(this.#shown, this.node)
      .to(GROWTH, { at }, { ease: 'quadOut', onStep: () => this.#show() })
      .start();
  }

  #show(): void {
    const { at } = this.#shown;
    const level = Math.floor(at);
    const need = needOf(level);
    this.text_level.text = text(400184, level);
    this.text_exp.text = need ? `经验 ${Math.round((at - level) * need)}/${need}` : '';
    this.bar_gain.progress = at - level;
    this.bar_had.progress = level === Math.floor(this.#had) ? this.#had - level : 0;
  }
}

/** At the highest level the bar is full. */
const shareOf = (level: number, exp: number) => (needOf(level) ? Math.min(exp / needOf(level), 0.9999) : 0.9999);

fieldTypes.exp = expbar;

export const expBar = (name: string, place: Place) =>
  node(
    name,
    { ...place, with: part(expbar) },
    paperText('text_level', '', { at: [-302, 0], anchor: [0, 0.5], size: [82, 40], fontSize: 30, bold: true }),
    bar('bar_gain', 'gold', { at: [45, 0], width: 514, height: 30 }),
    node(
      'bar_had',
      { at: [45, 0], with: part(ProgressBar) },
      sprite('bar', 'ui/bar/jade', { at: [-253, 0], anchor: [0, 0.5], size: [506, 22] }),
    ),
    nightText('text_exp', '', { at: [45, 0], fontSize: 22, bold: true }),
  );
