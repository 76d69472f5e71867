import { TextBase } from '#engine/text/textbase';
import { Control } from '#engine/touch/control';
import type { NodeTouch } from '#engine/touch/nodetouch';

export type Entry = 'text' | 'password' | 'number' | 'phone';
export type ReturnKey = 'done' | 'send' | 'search' | 'next' | 'go';

const REFUSED: Record<Entry, RegExp | undefined> = {
  text: undefined,
  password: undefined,
  number: /(?!^-)\D/g,
  phone: /[^\d+]/g,
};

/**
 * An entry field; its child "text" shows the text or the placeholder. Its node sends 'text-changed' while the player
 * types and 'editing-ended' afterwards, both with the text; then 'returned' when the return key ended it.
 */
export class EditBox extends Control {
  /** Opens the browser's own text field over this one; the web page sets it. */
  static open: ((box: EditBox) => void) | undefined;
  /** The field that has the focus. */
  static current: EditBox | undefined;

  entry: Entry = 'text';
  /** Longest text; 0 for any. */
  maxLength = 0;
  readOnly = false;
  /** Several lines; the return key then begins a new one. */
  multiline = false;
  returnKey: ReturnKey = 'done';
  color = 0xffffff;
  placeholderColor = 0xbcbcbc;
  #text = '';
  #placeholder = '';

  get text(): string {
    return this.#text;
  }
  set text(value: string | number) {
    this.#text = this.#accept(String(value ?? ''));
    this.refresh();
  }

  get placeholder(): string {
    return this.#placeholder;
  }
  set placeholder(value: string) {
    this.#placeholder = value;
    this.refresh();
  }

  get focused(): boolean {
    return EditBox.current === this;
  }

  get label(): TextBase | null {
    return this.node?.find('text')?.getComponent(TextBase) ?? null;
  }

  focus(): void {
    if (this.readOnly || this.focused || !this.life.on) return;
    EditBox.current?.finish();
    EditBox.current = this;
    EditBox.open?.(this);
    this.refresh();
  }

  /** Takes over what the player has typed. */
  type(text: string): void {
    this.focus();
    const before = this.#text;
    if (!this.focused) return;
    this.text = text;
    if (this.#text !== before) this.node.emit('text-changed', this.#text);
  }

  finish(): void {
    if (!this.focused) return;
    EditBox.current = undefined;
    this.refresh();
    this.node.emit('editing-ended', this.#text);
  }

  /** The return key was pressed. */
  submit(): void {
    this.finish();
    this.node.emit('returned');
  }

  refresh(): void {
    const label = this.label;
    if (!label) return;
    const shown = this.entry === 'password' ? '●'.repeat([...this.#text].length) : this.#text;
    label.color = shown ? this.color : this.placeholderColor;
    label.text = shown || this.#placeholder;
  }

  override touched(touch: NodeTouch): void {
    touch.stop();
    if (touch.type === 'touch-end') this.focus();
  }

  override onAttach(): void {
    this.refresh();
  }

  override onDisable(): void {
    this.finish();
  }

  #accept(text: string): string {
    const refused = REFUSED[this.entry];
    let kept = refused ? text.replace(refused, '') : text;
    if (!this.multiline) kept = kept.replace(/[\r\n]+/g, ' ');
    // Doesn't cut an emoji in half.
    if (this.maxLength && kept.length > this.maxLength)
      kept = kept.slice(0, this.maxLength).replace(/[\ud800-\udbff]$/, '');
    return kept;
  }
}
