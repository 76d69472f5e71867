import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { row } from '#engine/build';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { fieldTypes, label, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { wallTime } from '#engine/time/scheduler';
import { Button } from '#engine/touch/button';
import { adsmanager } from '#main/adverts/adsmanager';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { audiomanager } from '#ui/sound/audiomanager';

const ads = adsmanager.instance;
/** Buttons narrower than this show the waiting time without words. */
const ROOMY = 200;

/** Offers the reward of an ad point for an advert, and tells how many are left today or how long to wait. */
export class adbutton extends basecomponent {
  text_btn!: Label;
  text_num!: Label;
  point = 0;
  /** Asked before the advert starts; if it returns false, it has told the player why. */
  allowed = (): boolean => true;
  /** Called when an advert or its reward has been requested. */
  started = (): void => {};

  override onLoad(): void {
    super.onLoad();
    this.node.getComponent(Button)!.onClick(() => {
      if (!this.allowed() || !ads.watch(this.point)) return;
      audiomanager.instance.palyButtonEffect();
      this.started();
    }, this);
    wallTime.every(1, () => this.redraw(), this);
    this.redrawSoon();
  }

  /** Sets the ad point, for buttons that serve several of them or learn it late. */
  show(point: number): void {
    this.point = point;
    this.node.active = ads.isOpenAds(point);
    this.redraw();
  }

  override redraw(): void {
    const { desc = '', rewardNum = 0 } = clientdb.instance.getAdRewardCfgByPoint(this.point) ?? {};
    const left = ads.leftAt(this.point);
    const wait = left ? ads.waitAt(this.point) : 0;
    const clock = commontool.instance.formatclock(wait, 2);
    this.text_btn.text = desc;
    this.text_num.text = wait ? `${this.node.width < ROOMY ? '' : text(430002)}${clock}` : `${left}/${rewardNum}`;
    this.node.getComponent(Sprite)!.grey = !left || wait > 0;
  }
}

fieldTypes.ad = adbutton;

/**
 * The button for an ad point; named `ad_...` it fills the field of the same name. It is hidden while the channel has no
 * adverts, and its neighbours in a `row` then move up.
 */
export const adButton = (
  name: string,
  point: number,
  {
    width = 230,
    height = 108,
    look = 'jade',
    ...place
  }: Place & { width?: number; height?: number; look?: 'jade' | 'paper' } = {},
): Node => {
  const color = look === 'jade' ? colour.onJade : colour.brown;
  return sprite(
    name,
    `ui/button/${look}`,
    {
      active: ads.isOpenAds(point),
      ...place,
      size: [width, height],
      with: [part(Button), part(adbutton, { point })],
    },
    label('text_btn', '', { at: [0, 0.2 * height], size: [width - 32, 36], fontSize: 28, bold: true, color }),
    row(
      '',
      { at: [0, -0.16 * height], size: [0, 34], spacingX: 6 },
      sprite('', `icon/item/play-button@${look === 'jade' ? 'ink' : 'brown'}`, { size: [26, 26] }),
      label('text_num', '', { fontSize: 22, bold: true, color }),
    ),
  );
};
