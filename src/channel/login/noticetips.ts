import { choicecell } from '#channel/servers/choicecell';
import type { RichText } from '#engine/text/richtext';
import type { ScrollView } from '#engine/touch/scrollview';
import { logindata } from '#net/account/logindata';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/login/noticetips': noticetips;
  }
}

/** The login server's notices, a tab each. */
export class noticetips extends basetip {
  lv_title_content!: pxlistview;
  lv_notice!: ScrollView;
  text_notice!: RichText;

  /** Some channels open it before the notices have arrived. */
  override onLoad(): void {
    super.onLoad();
    this.addEvt('notices_come', () => this.#show(0));
  }

  override start(): void {
    this.#show(0);
  }

  #show(shown: number): void {
    const notices = logindata.instance.noticedata ?? [];
    this.lv_title_content.show(notices, choicecell, (cell, { title }, i) =>
      cell.fill(title, i === shown, () => {
        if (i !== shown) this.#show(i);
      }),
    );
    if (notices[shown]) this.text_notice.text = notices[shown].arr[0];
    this.lv_notice.scrollToTop();
  }
}
