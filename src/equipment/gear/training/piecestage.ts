import { button, row } from '#engine/build';
import type { Node } from '#engine/node';
import { node, sprite } from '#engine/prefab';
import { colour, heading, nightText, tag } from '#ui/blocks';

/** Stands above the paper of a page: the piece's name, and a plate for what the page tells about it. */
export const pieceStage = (...content: Node[]): Node =>
  node(
    'node_stage',
    {},
    sprite('', 'ui/tip/dark', { at: [0, 58], size: [336, 124] }, ...content),
    sprite(
      '',
      'ui/title/ribbon',
      { at: [0, 128], size: [322, 84] },
      heading('text_name', '', { at: [0, 1], size: [230, 48], fontSize: 36 }),
    ),
  );

/** A line of the plate. */
export const fact = (name: string, title: string | number, y: number): Node =>
  row(
    '',
    { at: [0, y], size: [0, 34], spacingX: 8 },
    nightText('', title, { fontSize: 24 }),
    nightText(name, '', { fontSize: 26, bold: true, color: colour.straw }),
  );

/** Beside the piece: a picture on a disc, and its name. */
const besidePiece = (name: string, x: number, icon: string, words: number): Node =>
  button(
    name,
    { at: [x, 92], size: [100, 110] },
    sprite('', 'ui/disc/5', { size: [84, 84] }),
    sprite('', icon, { at: [0, 3], size: [56, 56] }),
    tag('', 5, words, { at: [0, -42], size: [100, 30] }),
  );

/** Opens the popup about the masters: bonuses that the weakest of the first four pieces decides. */
export const masterButton = (): Node => besidePiece('btn_master', 206, 'icon/trophy-cup', 411156);
/** Opens the page with all data of the piece. */
export const infoButton = (): Node => besidePiece('btn_info', -206, 'icon/scroll-unfurled', 411101);
