import type { Node } from '#engine/node';
import { Label } from '#engine/text/label';
import { Toggle } from '#engine/touch/toggle';
import { EVERYBODY, joinText } from '#social/guild/guildjoin';
import { guildmanager } from '#social/guild/guildmanager';
import { basetip } from '#ui/popups/basetip';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/guild/guildjoinconditiontip': guildjoinconditiontip;
  }
}

/** Asks who may join a guild; `picked` gets the answer when the popup closes. */
export class guildjoinconditiontip extends basetip {
  #condition = EVERYBODY;
  #picked: (condition: number) => void = () => {};

  setData(condition: number | undefined, picked: (condition: number) => void): void {
    this.#condition = condition ?? guildmanager.instance.getBaseInfo().condition ?? EVERYBODY;
    this.#picked = picked;
    for (const [id, option] of this.#options) {
      option.find('text')!.getComponent(Label)!.text = joinText(id);
      option.on('click', () => this.#choose(id), this);
    }
    this.#mark();
  }

  override hideOver(): void {
    this.#picked(this.#condition);
  }

  get #options(): [id: number, option: Node][] {
    return [1, 2, 3, 4, 5, 6].map((id) => [id, this.node.find(`toggle_${id}`)!]);
  }

  #choose(id: number): void {
    audiomanager.instance.palyButtonEffect();
    this.#condition = id;
    this.#mark();
  }

  #mark(): void {
    for (const [id, option] of this.#options) option.getComponent(Toggle)!.checked = id === this.#condition;
  }
}
