import { text } from '#data/text';
import { escapeText } from '#engine/text/richtext';
import type { arenaplayer } from '#modes/duels/arenaplayer';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { hasTry, type Tries } from '#ui/tries/tries';

const tips = tipsmanager.instance;
/** The right button of a question. */
const YES = 2;

/** The text of the button that challenges an opponent. */
export const challengeText = ({ isOpen }: arenaplayer): string => (isOpen ? '续战' : text(116215));

/**
 * Begins a fight against one of the offered opponents. An unfinished fight has its try already: the player goes on
 * with it, or gives it up for another one.
 */
export function challenge(rival: arenaplayer, offered: readonly arenaplayer[], tries: Tries, begin: () => void): void {
  const open = offered.find(({ isOpen }) => isOpen);
  if (!open || open === rival) {
    if (hasTry(tries)) begin();
    return;
  }
  const unfinished = `与${escapeText(open.name)}的比试尚未结束`;
  if (tries.left() < 2) tips.refuse(`${unfinished}，最后一次挑战只能与其续战`);
  else {
    const answer = (button: number) => {
      if (button === YES) begin();
    };
    tips.showConfirm(answer, text(200057), `${unfinished}，另选对手会用去那次挑战，是否继续？`);
  }
}
