import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { caption, dress } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { uihelper } from '#ui/uihelper';

type Way = Row<'obtainway'>;
type Offer = Row<'shopitem'>;

/** One way to get an object: a screen where it can be won, or its purchase. */
export class obtaincell extends basecomponent {
  img_icon!: Sprite;
  text_name!: Label;
  text_desc!: Label;
  btn_go!: Button;

  /** Calls `done` when the player has chosen this way. */
  show(entry: Way | Offer, done: () => void): void {
    if ('itemId' in entry) this.#showOffer(entry, done);
    else this.#showWay(entry, done);
  }

  #showOffer({ itemId }: Offer, done: () => void): void {
    const row = clientdb.instance.getBaseDataByID(itemId).baseData;
    this.#fill(uihelper.instance.getIconResByID(itemId), row?.name, row?.instruction);
    this.#offer(144007, 'jade', () => {
      tipsmanager.instance.showBuyItemTips(itemId);
      done();
    });
  }

  #showWay(way: Way, done: () => void): void {
    this.#fill(`icon/${way.folder}/${way.code}`, way.name, way.descr);
    if (obtainmanager.instance.isWayOpen(way)) {
      this.#offer(135014, 'gold', () => {
        obtainmanager.instance.gotoViewByObtainWayID(way.ID);
        done();
      });
    } else this.#offer(203779, 'grey', () => tipsmanager.instance.flyMsg(text(203779)));
  }

  #fill(icon: string, name = '', desc = ''): void {
    this.img_icon.picture = icon;
    this.text_name.text = name;
    this.text_desc.text = desc;
  }

  #offer(action: number, look: 'gold' | 'jade' | 'grey', press: () => void): void {
    caption(this.btn_go, text(action));
    dress(this.btn_go, look);
    this.onPress(this.btn_go, press);
  }
}
