import { button } from '#engine/build';
import { label, node, part, sprite } from '#engine/prefab';
import { settip } from '#main/profile/settip';
import { colour, paperText, sheet } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

const WIDTH = 532;

const choice = (name: string, text: number, y: number) =>
  button(
    name,
    { at: [0, y], size: [WIDTH, 76], zoom: 1 },
    paperText('text_desc', text, {
      at: [24 - WIDTH / 2, 0],
      anchor: [0, 0.5],
      size: [WIDTH - 120, 36],
      fontSize: 26,
    }),
    sprite('img_di', 'ui/check/off', { at: [WIDTH / 2 - 48, 0] }),
    sprite('img_show_1', 'ui/check/on', { at: [WIDTH / 2 - 48, 0] }),
  );

const group = (index: number, name: string, title: number, y: number, first: number, second: number) =>
  node(
    '',
    { at: [0, y] },
    label(`txt_label_${index}`, title, { at: [0, 106], family: 'title', fontSize: 28, color: colour.teal }),
    sheet(
      name,
      [WIDTH, 164],
      {},
      choice('btn_1', first, 38),
      sprite('', 'ui/line/paper', { size: [WIDTH - 40, 8] }),
      choice('btn_2', second, -38),
    ),
  );

export default () =>
  popup(
    'settip',
    part(settip),
    { height: 780, title: 200154 },
    group(1, 'node_music', 400950, 200, 203962, 203963),
    group(2, 'node_other', 400951, -32, 400953, 400954),
    group(3, 'node_fight', 400952, -264, 400955, 400956),
  );
