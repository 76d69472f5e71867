import { fieldTypes } from '#engine/prefab';
import type { EditBox } from '#engine/text/editbox';
import type { Button } from '#engine/touch/button';
import { basecomponent } from '#ui/nodes/basecomponent';

/** The highest number that fits into the field. */
export const MOST_COUNT = 99999;

/** Lets the player choose a number, with buttons or by typing. `counterBox` builds it. */
export class c_counter extends basecomponent {
  btn_sub!: Button;
  btn_add!: Button;
  btn_max!: Button;
  edit_count!: EditBox;
  /** Returns the allowed number for a wanted one; set by the popup, which knows the limits. */
  accept = (wanted: number): number => wanted;
  #count = 0;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_sub, () => this.count--);
    this.onPress(this.btn_add, () => this.count++);
    this.onPress(this.btn_max, () => (this.count = Number.POSITIVE_INFINITY));
    this.edit_count.label!.align = 'center';
    this.edit_count.node.on('editing-ended', (text: string) => (this.count = Number(text) || 0), this);
  }

  get count(): number {
    return this.#count;
  }
  set count(wanted: number) {
    this.show(this.accept(Math.min(wanted, MOST_COUNT)));
  }

  /** Call it when the limits have changed: keeps the number if it is still allowed, and while the player types. */
  recount(least = 1): void {
    const count = Math.max(least, this.#count);
    if (this.edit_count.focused) this.accept(count);
    else this.count = count;
  }

  /** Sets a number without calling `accept`. */
  show(count: number): void {
    this.#count = count;
    this.edit_count.text = count;
  }
}

fieldTypes.count = c_counter;
