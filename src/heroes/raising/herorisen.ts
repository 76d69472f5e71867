import type { petdata } from '#heroes/hero/petdata';
import { ATTRIBUTES } from '#heroes/raising/steprows';
import { risen } from '#heroes/training/risen';
import { spinemanager } from '#ui/skeletons/spinemanager';

/** A companion has reached a new stage; he is shown instead of the player's own hero. */
export abstract class herorisen extends risen {
  protected override appear(): void {}

  protected celebrate(hero: petdata, before: petdata, from = '', to = ''): void {
    spinemanager.instance.createSpine(hero.getBase().drawCode, (made) => {
      if (!made || !this.valid) return;
      made.scale = 0.6;
      this.node_hero.add(made).setAnimation(0, 'effect01', true);
    });
    const value = (one: petdata, type: number) => one.getSumOnceAttr(type);
    this.tell(
      from,
      to,
      ATTRIBUTES.map((type) => ({ type, cur: value(before, type), next: value(hero, type) })),
    );
  }
}
