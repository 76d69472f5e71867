import { fieldTypes, label, nested, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

/** Shows how much time is left, updated every second. */
export class clock extends basecomponent {
  text_time!: Label;
  #tell = (): string => '';

  /** `tell` returns the text; `timeleft.ts` has such functions. */
  show(tell: () => string): void {
    this.#tell = tell;
    this.#write();
  }

  override onEnable(): void {
    super.onEnable();
    this.#write();
    this.schedule(this.#write, 1);
  }
  override onDisable(): void {
    this.unschedule(this.#write);
  }

  readonly #write = (): void => {
    this.text_time.text = this.#tell();
  };
}

fieldTypes.clock = clock;

/** Named `clock_...` it fills the field of the same name. */
export const clockPill = (name: string, { width = 330, ...place }: Omit<Place, 'size'> & { width?: number } = {}) =>
  sprite(
    name,
    'ui/pill/dark',
    { ...place, size: [width, 42], with: [part(clock), ...[place.with ?? []].flat()] },
    sprite('', 'icon/item/sands-of-time@gold', { at: [26 - width / 2, 0], size: [32, 32] }),
    label('text_time', '', { at: [14, 0], size: [width - 66, 30], fontSize: 22, bold: true, color: colour.cream }),
  );

/** A small one, for code without a prefab. */
export const clockTag = (name: string, place: Place): ReturnType<typeof nested> =>
  nested(
    name,
    () =>
      sprite(
        '',
        'ui/pill/dark',
        { size: [92, 28], with: part(clock) },
        label('text_time', '', { size: [82, 26], fontSize: 20, bold: true, color: colour.straw }),
      ),
    place,
  );
