import { Button } from '#engine/touch/button';

/** A check box; its child "mark" shows while checked. Only a press sends 'toggle' with the new state, code doesn't. */
export class Toggle extends Button {
  #checked = false;

  get checked(): boolean {
    return this.#checked;
  }
  set checked(value: boolean) {
    this.#checked = value;
    this.#show();
  }

  override onAttach(): void {
    this.#show();
  }
  override onLoad(): void {
    this.#show();
  }

  override click(): void {
    this.checked = !this.#checked;
    this.node.emit('toggle', this.#checked);
    super.click();
  }

  #show(): void {
    const mark = this.node?.find('mark');
    if (mark) mark.active = this.#checked;
  }
}
