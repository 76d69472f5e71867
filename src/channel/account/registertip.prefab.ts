import { FIELDS } from '#channel/account/registerform';
import { registertip } from '#channel/account/registertip';
import { toggle } from '#engine/build';
import { label, node, part, sprite } from '#engine/prefab';
import { colour, entryField, goldButton, paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

const LEAD = '欢迎使用本产品，注册账号需要填写以下信息，信息提交后请耐心等待后台审核';

/** A checkbox with its text. */
const option = (text: number, at: readonly [number, number]) =>
  toggle(
    `check_${text}`,
    { at, size: [104, 72], zoom: 1 },
    sprite('box', 'ui/check/off', { at: [-30, 0], size: [38, 38] }),
    sprite('mark', 'ui/check/on', { at: [-30, 0], size: [38, 38] }),
    paperText('text_desc', text, { at: [22, 0], size: [60, 30], fontSize: 22 }),
  );

const cells = FIELDS.map(
  ({ key, title, limit, entry: kind, options = [] }, i) =>
    () =>
      node(
        `cell_${i + 1}`,
        { at: [0, 360 - i * 78] },
        paperText('title', title, { at: [-230, 0], size: [120, 40], align: 'right' }),
        ...options.map((text, n) => option(text, [-90 + n * 108, 0])),
        ...(limit
          ? [entryField(`edit_${key}`, { at: [70, 0], size: [420, 66], entry: kind ?? 'text', maxLength: limit })]
          : []),
      ),
);

export default () =>
  popup(
    'registertip',
    part(registertip),
    { size: 'large', height: 1080, title: 100062 },
    paperText('lead', LEAD, { at: [0, 448], size: [560, 0], overflow: 'wrap', fontSize: 22 }),
    ...cells.map((cell) => cell()),
    label('text_err', '', { at: [0, -392], size: [560, 30], fontSize: 24, color: colour.cinnabar }),
    goldButton('btn_ok', 105044, { at: [0, -460], width: 280 }),
  );
