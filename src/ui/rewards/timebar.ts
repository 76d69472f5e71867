import { ask } from '#data/ask';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { fieldTypes, label, nested, node, type Place, part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { bar, colour, thinOutline } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

/** A progress bar for something that takes time, with the time that is left. */
export class timebar extends basecomponent {
  bar_time!: ProgressBar;
  text_time!: Label;
  #work = { endsAt: 0, seconds: 0 };
  #over = () => {};

  /** Calls `over` when the time ends; not if it has ended already. */
  show(work: { endsAt: number; seconds: number }, over: () => void): void {
    this.#work = work;
    this.#over = work.endsAt > ask.serverTime() ? over : () => {};
    this.#write();
  }

  override onEnable(): void {
    super.onEnable();
    this.schedule(this.#write, 1);
  }
  override onDisable(): void {
    this.unschedule(this.#write);
  }

  readonly #write = (): void => {
    const { endsAt, seconds } = this.#work;
    const left = Math.max(0, endsAt - ask.serverTime());
    this.text_time.text = commontool.instance.formatclock(left, 3)!;
    this.bar_time.progress = 1 - left / seconds;
    if (left) return;
    const over = this.#over;
    this.#over = () => {};
    over();
  };
}

fieldTypes.time = timebar;

/** Named `time_...` it fills the field of the same name. */
export const timeBar = (name: string, { width = 160, ...place }: Omit<Place, 'size'> & { width?: number }): Node =>
  nested(
    name,
    () =>
      node(
        'timebar',
        { size: [width, 50], with: part(timebar) },
        bar('bar_time', 'jade', { at: [0, -12], width, height: 22 }),
        label('text_time', '', {
          at: [0, 12],
          fontSize: 24,
          bold: true,
          color: colour.cream,
          outline: thinOutline,
        }),
      ),
    place,
  );
