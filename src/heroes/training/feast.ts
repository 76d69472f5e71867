import { ROLE_ANIM_DEF } from '#data/commondefine';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { label, node, sprite } from '#engine/prefab';
import { tween } from '#engine/time/tween';
import { hero, rolemodel } from '#main/rolemodel/rolemodel';
import { colour } from '#ui/blocks';
import { basetip } from '#ui/popups/basetip';
import { clickContinue } from '#ui/popups/clickcontinue';
import { lateeffect } from '#ui/skeletons/lateeffect';

const TITLE = 180;

/** Full-screen result of an important step: the title falls into its place, then the rest appears. */
export class feast extends basetip {
  node_title!: Node;
  node_show!: Node;
  node_hero!: Node;
  node_eft!: Node;
  img_bigRing!: Sprite;
  img_smallRing!: Sprite;
  /** It went well: petals fall. */
  isHappy = true;

  override onLoad(): void {
    super.onLoad();
    this.appear();
    if (this.isHappy) new lateeffect(this.node_eft, 'eft_ui_02').show(true);
    this.node_title.y = 740;
    this.node_show.active = false;
  }

  /** Shows the hero of this result; here it is the player's own. */
  protected appear(): void {
    const model = this.node_hero.getComponent(rolemodel)!;
    model.showPlayer();
    if (!this.isHappy) model.setAnimation(0, ROLE_ANIM_DEF.FAIL, false);
  }

  override start(): void {
    const { node_title: title, node_show: rest, img_bigRing: big, img_smallRing: small } = this;
    tween(title)
      .to(0.4, { y: TITLE })
      .to(0.2, { y: TITLE + 30 })
      .to(0.1, { y: TITLE })
      .call(() => (rest.active = true))
      .start();
    tween(big.node).by(10, { angle: 180 }).by(10, { angle: -180 }).forever().start();
    tween(small.node).by(8, { angle: -180 }).by(8, { angle: 180 }).forever().start();
  }
}

/** A `feast`'s prefab: `content` stands below the title, from 130 down to -300. */
export const feastTip = (name: string, component: feast, title: string, ...content: Node[]): Node => {
  const light = component.isHappy ? colour.gold : 0x8f86c8;
  return node(
    name,
    { with: component },
    node(
      '',
      { at: [0, 350] },
      sprite('', 'effect/glow', { size: [640, 640], color: light, opacity: 150 }),
      sprite('img_bigRing', 'effect/rays', { size: [780, 780], color: light, opacity: 190 }),
      sprite('img_smallRing', 'effect/rays', { size: [520, 520], color: colour.cream, opacity: 150 }),
      node('node_eft'),
    ),
    hero('node_hero', { at: [0, 226] }),
    node(
      'node_title',
      { at: [0, TITLE] },
      sprite('', 'ui/title/ribbon', { size: [420, 96] }),
      label('img_showtxt', title, {
        at: [0, 2],
        family: 'title',
        fontSize: 46,
        color: component.isHappy ? colour.straw : colour.cream,
      }),
    ),
    node('node_show', {}, ...content, clickContinue({ at: [0, -360] })),
  );
};
