import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { nested, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { jadesOf } from '#heroes/hero/jades';
import { petmanager } from '#heroes/hero/petmanager';
import bustIcon from '#shop/draws/s_bustIcon.prefab';
import { s_busticon } from '#shop/draws/s_busticon';
import { bar, nightText, paperText } from '#ui/blocks';
import { recordOf } from '#ui/icons/recordof';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** A hero who can be visited once he or one of his soul jades was found. */
export class godwillcell extends basecomponent {
  node_card!: Node;
  bar_jades!: ProgressBar;
  text_bar!: Label;
  text_trade!: Label;
  text_story!: Label;
  #hero = 0;

  setData(row: Row<'petchallenge'>): void {
    const card = this.node_card.getComponent(s_busticon)!;
    const hero = clientdb.instance.getData('pet')![row.lockPetID];
    const { held, need } = jadesOf(hero);
    const { petJob, deviation, instruction } = hero;
    this.text_trade.text = `${deviation}·${petJob}`;
    this.text_story.text = instruction;
    // Turning the card again would make its light flicker.
    if (hero.ID !== this.#hero) {
      card.setItem(recordOf(hero.ID));
      card.showCard();
    }
    this.#hero = hero.ID;
    const isFound = held > 0 || petmanager.instance.hasPet(row.lockPetID);
    card.showLock(!isFound);
    card.enableIconClick(() => {
      if (isFound) tipsmanager.instance.showTip('prefab/godwill/godwilltips', row);
      else tipsmanager.instance.refuse(text(203728));
    });
    this.bar_jades.progress = Math.min(1, held / need);
    this.text_bar.text = `${held}/${need}`;
  }
}

export const godWillCell = (): Node =>
  sprite(
    'godwillcell',
    'ui/row/light',
    { size: [326, 250], with: part(godwillcell) },
    nested('node_card', bustIcon, { at: [-76, 0], scale: 0.8 }),
    paperText('text_trade', '', { at: [86, 88], size: [138, 32], fontSize: 24, bold: true }),
    paperText('text_story', '', { at: [86, 14], size: [134, 110], overflow: 'wrap', fontSize: 20 }),
    bar('bar_jades', 'purple', { at: [86, -86], width: 138, height: 30 }),
    nightText('text_bar', '', { at: [86, -86], fontSize: 22, bold: true }),
  );
