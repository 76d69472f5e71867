import { commondefine } from '#data/commondefine';
import type { Row } from '#data/tables/tables';
import { button, row } from '#engine/build';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Sprite } from '#engine/picture/sprite';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { STARS } from '#heroes/awakening/awakemark';
import { jadesOf } from '#heroes/hero/jades';
import type { petdata } from '#heroes/hero/petdata';
import { bar, colour, nightText, tag } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { replaceSpriteFrame } from '#ui/nodes/replacespriteframe';
import { uihelper } from '#ui/uihelper';

/** A companion, or a hero whose soul jades are still being collected. */
export class herocard extends basecomponent {
  img_light!: Sprite;
  img_ground!: Sprite;
  img_bust!: Sprite;
  img_front!: Sprite;
  img_camp!: Sprite;
  text_name!: Label;
  text_trade!: Label;
  node_own!: Node;
  text_lv!: Label;
  node_stars!: Node;
  bar_soul!: ProgressBar;
  text_soul!: Label;
  node_ready!: Node;

  /** `hero`: the player's own, if he has joined. */
  setData(row: Row<'pet'>, hero?: petdata): void {
    const { held, need, isFull } = jadesOf(row);
    this.portray(hero?.getBase() ?? row, !hero && !isFull);
    this.text_trade.text = '';
    this.node_own.active = !!hero;
    this.bar_soul.node.active = !hero;
    this.node_ready.active = this.img_light.node.active = !hero && isFull;
    if (hero) this.#showGrowth(hero);
    else {
      this.bar_soul.progress = Math.min(1, held / need);
      this.text_soul.text = `${held}/${need}`;
    }
  }

  /** The portrait alone. */
  portray({ name, quality, camp, drawCode, petJob, deviation }: Row<'pet'>, isGrey: boolean): void {
    const ui = uihelper.instance;
    this.img_ground.picture = ui.getBanShengBgRes(quality);
    this.img_bust.picture = ui.getIconResByCode(`${drawCode}_bs`, 4);
    this.img_front.picture = ui.getBanShengFgRes(quality);
    this.img_camp.picture = ui.getCampIconFgRes(camp);
    this.text_name.text = name;
    this.text_trade.text = `${deviation}·${petJob}`;
    for (const picture of [this.img_ground, this.img_bust, this.img_front]) picture.grey = isGrey;
    for (const part of [this.node_own, this.bar_soul.node, this.node_ready, this.img_light.node]) part.active = false;
  }

  #showGrowth(hero: petdata): void {
    const lit = hero.getAwake() % commondefine.PET_UP_QUALITY_AWAKE;
    this.text_lv.text = `Lv.${hero.getLevel()}`;
    this.node_stars.children.forEach((star, i) => {
      replaceSpriteFrame(star, i < lit ? uihelper.instance.getPetIconStarRes(hero.getBase().quality) : 'ui/star/off');
    });
  }
}

const SIZE = [204, 282] as const;

export const heroCard = (): Node =>
  button(
    'herocard',
    { size: SIZE, with: part(herocard) },
    sprite('img_light', 'effect/rays', { size: [330, 330], color: colour.gold }),
    sprite('img_ground', 'ui/card/4', { size: SIZE }),
    sprite('img_bust', '', { at: [0, 10], size: [192, 236] }),
    sprite('img_front', 'ui/front/4', { size: SIZE }),
    sprite('img_camp', 'ui/camp/1', { at: [-76, 114], size: [42, 42] }),
    nightText('text_name', '', { at: [0, -82], fontSize: 30, bold: true }),
    nightText('text_trade', '', { at: [0, -114], fontSize: 20, bold: true }),
    node(
      'node_own',
      { at: [0, -114] },
      nightText('text_lv', '', { at: [-84, 0], anchor: [0, 0.5], fontSize: 20, bold: true }),
      row(
        'node_stars',
        { at: [92, 1], anchor: [1, 0.5], spacingX: -5 },
        ...Array.from({ length: STARS }, () => sprite('', 'ui/star/off', { size: [24, 24] })),
      ),
    ),
    bar(
      'bar_soul',
      'jade',
      { at: [0, -114], width: 172, height: 26 },
      nightText('text_soul', '', { fontSize: 20, bold: true }),
    ),
    tag('node_ready', 7, 105009, { at: [0, 124], size: [110, 38], fontSize: 23 }),
  );
