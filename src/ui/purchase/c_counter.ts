import { fieldTypes } from '#engine/prefab';
import type { EditBox } from '#engine/text/editbox';
import type { Button } from '#engine/touch/button';
import { basecomponent } from '#ui/nodes/basecomponent';

/** What the field has room for. */
export const MOST_COUNT = 99999;

/** Chooses how many: one less, one more, as many as possible, or typed. `counterBox` builds it. */
export class c_counter extends basecomponent {
  btn_sub!: Button;
  btn_add!: Button;
  btn_max!: Button;
  edit_count!: EditBox;
  /** What becomes of a wanted number; its popup knows the limits. */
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

  /** There is more or less to choose from: the number stays as far as that goes, and while one is being typed. */
  recount(least = 1): void {
    const count = Math.max(least, this.#count);
    if (this.edit_count.focused) this.accept(count);
    else this.count = count;
  }

  /** Shows a number without asking. */
  show(count: number): void {
    this.#count = count;
    this.edit_count.text = count;
  }
}

fieldTypes.count = c_counter;
