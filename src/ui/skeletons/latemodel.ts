import type { Node } from '#engine/node';
import { spinebase } from '#ui/skeletons/spinebase';
import { type PairCreated, spinemanager } from '#ui/skeletons/spinemanager';

/** Shows one model at a time. A model that arrives after another one was requested is dropped. */
export class latemodel {
  #code = '';

  constructor(
    readonly parent: Node,
    readonly create: (code: string, created: PairCreated) => void,
    /** The animation that plays in a loop. */
    private animation = 'wait',
  ) {}

  /** Changes the animation. */
  play(animation: string): void {
    this.animation = animation;
    for (const one of this.parent.children) if (one instanceof spinebase) one.setAnimation(0, animation, true);
  }

  /** An empty code removes the model. */
  show(code: string): void {
    if (code === this.#code) return;
    this.#code = code;
    if (!code) this.parent.destroyChildren();
    else {
      this.create(code, (parts) => {
        if (!this.parent.valid || code !== this.#code) return;
        this.parent.destroyChildren();
        for (const one of parts) if (one) this.parent.add(one).setAnimation(0, this.animation, true);
      });
    }
  }
}

export const lateBeast = (parent: Node, animation?: string): latemodel =>
  new latemodel(
    parent,
    (code, created) => spinemanager.instance.createAnimal(code, (made) => created([made, null])),
    animation,
  );

/** Shows foes: "enemy/toad", "boss/howler". */
export const lateFoe = (parent: Node): latemodel =>
  new latemodel(parent, (look, created) => {
    const [kind, code] = look.split('/');
    spinemanager.instance.createModel(`model/${kind}`, code, (made) => created([made, null]));
  });
