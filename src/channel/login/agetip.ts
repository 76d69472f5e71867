import type { Label } from '#engine/text/label';
import type { NodeTouch } from '#engine/touch/nodetouch';
import type { ScrollView } from '#engine/touch/scrollview';
import { AssetType } from '#startup/resmanager';
import { configEnum } from '#startup/urlconfig';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/login/agetip': agetip;
  }
}

const AGE = 1;
/** Title and text asset by kind; every other kind is the privacy policy. */
const AGREEMENT = { title: '用户协议', path: 'config/yonghuxieyi' };
const PRIVACY = { title: '隐私政策', path: 'config/yinsizhengce' };

/** The age notice (1), the user agreement (2) or the privacy policy (3) to read; a tap anywhere closes it. */
export class agetip extends basetip {
  text_showTips!: Label;
  lv_scroll!: ScrollView;
  text_show!: Label;

  override onLoad(): void {
    super.onLoad();
    this.text_showTips.text = configEnum.getTextByID(203669)!;
    for (const node of [this.lv_scroll.node, this.node.find('tip_frame')!]) node.on('touch-end', this.#tapped, this);
  }

  override receive(kind: number): void {
    if (kind === AGE) {
      this.setTitle('适龄提示');
      this.text_show.text = configEnum.getTextByID(102115)!;
      return;
    }
    const { title, path } = kind === 2 ? AGREEMENT : PRIVACY;
    this.setTitle(title);
    this.loadResource(AssetType.TextAsset, path, (_, asset) => {
      if (!asset) return;
      const paragraphs = (asset.data as string).split(/[\r\n]+/).filter((line) => line.trim());
      this.text_show.text = paragraphs.join('\n\n');
    });
  }

  #tapped(touch: NodeTouch): void {
    if (touch.distance < 10) this.hide();
  }
}
