import { DAYS, dailysigntip } from '#activity/signin/dailysigntip';
import { signDay } from '#activity/signin/signday';
import { node, part } from '#engine/prefab';
import { paperText } from '#ui/blocks';
import { progressBoxes } from '#ui/boxes/progressboxes';
import { popup } from '#ui/popups/popup';

const COLUMNS = 6;

const day = (_: unknown, i: number) =>
  signDay({ at: [105 * ((i % COLUMNS) - 2.5), 250 - 128 * Math.floor(i / COLUMNS)] });

export default () =>
  popup(
    'dailysigntip',
    part(dailysigntip),
    { size: 'large', height: 1010, title: '每日签到' },
    paperText('text_total', '', { at: [0, 430], fontSize: 30, bold: true }),
    node('node_days', { at: [0, 90] }, ...Array.from({ length: DAYS }, day)),
    paperText('', 204098, { at: [0, -272], fontSize: 28, bold: true }),
    progressBoxes('boxes_days', 4, 520, { at: [-16, -356] }),
  );
