import type { Node } from '#engine/node';
import { label, node, part, sprite } from '#engine/prefab';
import { Control } from '#engine/touch/control';
import { colour, iconButton } from '#ui/blocks';
import type { basetip } from '#ui/popups/basetip';
import { tipframe } from '#ui/popups/tipframe';

/** Width and usual height of the paper, without its shadow. */
const SIZES = { small: [532, 312], medium: [612, 352], large: [672, 392] } as const;
const SHADOW = 14;

interface PopupOptions {
  /** Paper of 532, 612 or 672 in width. */
  size?: keyof typeof SIZES;
  /** Height of the paper. */
  height?: number;
  /** A text or its id. Without it the popup calls `setTitle` itself. */
  title?: string | number;
}

/**
 * The prefab of a popup: paper with a title and a close button, and the content, whose positions count from the paper's
 * middle. The title covers the upper 30 of the paper.
 */
export function popup(name: string, component: basetip, options: PopupOptions, ...content: Node[]): Node {
  return node(name, { with: component }, frame(component, options), ...content);
}

function frame(tip: basetip, { size = 'medium', title = '', ...options }: PopupOptions): Node {
  const [width, usual] = SIZES[size];
  const { height = usual } = options;
  return sprite(
    'tip_frame',
    `ui/panel/${size}`,
    // The paper takes touches, so that only those beside it close the popup.
    { size: [width + 2 * SHADOW, height + 2 * SHADOW], with: [new Control(), part(tipframe, { tip })] },
    sprite('ribbon', 'ui/title/ribbon', { at: [0, height / 2], size: [340, 84] }),
    label('text_title', title, {
      at: [0, height / 2 + 2],
      size: [232, 46],
      family: 'title',
      fontSize: 36,
      color: colour.cream,
    }),
    iconButton('btn_close', 'ui/button/close', { at: [width / 2 - 22, height / 2 - 16] }),
  );
}
