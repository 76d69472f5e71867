import type { Node } from '#engine/node';
import type { spinebase } from '#ui/skeletons/spinebase';
import { spinemanager } from '#ui/skeletons/spinemanager';

/** A skeleton that is loaded when it is first shown. */
export class lateeffect {
  #made: spinebase | undefined;
  #asked = false;
  #shown = false;
  #skin = '';

  constructor(
    readonly parent: Node,
    readonly name: string,
  ) {}

  show(shown: boolean, skin = ''): void {
    this.#shown = shown;
    this.#skin = skin;
    if (this.#made) this.#apply(this.#made);
    else if (shown && !this.#asked) {
      this.#asked = true;
      spinemanager.instance.createSpine(this.name, (made) => this.#arrive(made));
    }
  }

  #arrive(made: spinebase | null): void {
    if (!made || !this.parent.valid) return;
    this.#made = this.parent.add(made);
    made.setAnimation(0, 'wait', true);
    this.#apply(made);
  }

  #apply(made: spinebase): void {
    made.setSkin(this.#skin);
    made.active = this.#shown;
  }
}
