import { engine } from '#engine/engine';
import { EditBox } from '#engine/text/editbox';
import type { Page } from '#engine/web/page';

type Field = HTMLInputElement | HTMLTextAreaElement;

const MODE = { text: 'text', password: 'text', number: 'numeric', phone: 'tel' } as const;

const FONT = '"Tornwake Text","PingFang SC","Microsoft YaHei",sans-serif';

/** While an edit box is in use, a text field of the browser is over it: so all keyboards and input methods work. */
export function startEntry(page: Page): void {
  EditBox.open = (box) => open(page, box);
}

function open(page: Page, box: EditBox): void {
  const label = box.label;
  if (!label) return;
  const field = make(box);
  const { opacity } = label.node;
  let composing = false;
  const take = () => {
    box.type(field.value);
    if (field.value !== box.text) field.value = box.text;
  };
  field.addEventListener('compositionstart', () => {
    composing = true;
  });
  field.addEventListener('compositionend', () => {
    composing = false;
    take();
  });
  field.addEventListener('input', () => {
    if (!composing) take();
  });
  field.addEventListener('keydown', (event) => {
    const { key, keyCode } = event as KeyboardEvent;
    // 229: the key that ended a composition belongs to the input method.
    if (key !== 'Enter' || keyCode === 229 || composing || box.multiline) return;
    event.preventDefault();
    box.submit();
  });
  field.addEventListener('blur', () => box.finish());
  const leave = () => field.blur();
  page.canvas.addEventListener('pointerdown', leave, { capture: true });

  // The field may move (a popup that grows) and its text may be set by code.
  const follow = () => {
    if (!composing && field.value !== box.text) field.value = box.text;
    // The engine goes on showing the placeholder.
    label.node.opacity = field.value ? 0 : opacity;
    lay(page, box, field);
  };
  engine.systems.push(follow);
  box.node.once('editing-ended', () => {
    engine.systems.splice(engine.systems.indexOf(follow), 1);
    page.canvas.removeEventListener('pointerdown', leave, { capture: true });
    label.node.opacity = opacity;
    field.remove();
  });

  document.body.append(field);
  follow();
  field.focus();
  field.setSelectionRange(field.value.length, field.value.length);
}

function make(box: EditBox): Field {
  const field = document.createElement(box.multiline ? 'textarea' : 'input');
  if (field instanceof HTMLInputElement && box.entry === 'password') field.type = 'password';
  field.inputMode = MODE[box.entry];
  field.enterKeyHint = box.returnKey;
  field.autocomplete = 'off';
  field.autocapitalize = 'off';
  field.spellcheck = false;
  field.value = box.text;
  field.style.cssText =
    'position:fixed;margin:0;padding:0;border:0;outline:0;background:none;resize:none;overflow:hidden;user-select:text;-webkit-user-select:text';
  field.style.color = `#${box.color.toString(16).padStart(6, '0')}`;
  return field;
}

/** Places the browser's field over the label, down to the lower edge of the edit box. */
function lay(page: Page, box: EditBox, field: Field): void {
  const label = box.label!;
  const { node } = label;
  const left = -node.width * node.anchorX;
  const a = node.toWorld(left, node.height * (1 - node.anchorY));
  const b = node.toWorld(left + node.width, 0);
  const low = box.node.toWorld(0, -box.node.height * box.node.anchorY);
  const from = page.toPage(a.x, a.y);
  const to = page.toPage(b.x, low.y);
  // The letters are scaled like the edit box.
  const scale = (to.x - from.x) / (node.width || 1);
  const { style } = field;
  style.left = `${from.x}px`;
  style.top = `${from.y}px`;
  style.width = `${to.x - from.x}px`;
  style.height = `${to.y - from.y}px`;
  style.font = `${label.bold ? 700 : 400} ${label.fontSize * scale}px/${label.lineHeight * scale}px ${FONT}`;
}
