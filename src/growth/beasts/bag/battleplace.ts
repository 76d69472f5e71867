import { text } from '#data/text';
import { button } from '#engine/build';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { animalmanager } from '#growth/beasts/animalmanager';
import { beastStars, showStar } from '#growth/beasts/beaststars';
import { heading, nightText, smallJadeButton } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { lateBeast, type latemodel } from '#ui/skeletons/latemodel';
import { playOnce } from '#ui/skeletons/playonce';
import { systemmanager } from '#ui/systems/systemmanager';
import { uihelper } from '#ui/uihelper';

const beasts = animalmanager.instance;

/** One of the two places beside the hero. */
export class battleplace extends basecomponent {
  node_spine!: Node;
  node_eft!: Node;
  node_info!: Node;
  node_star!: Node;
  txt_name!: Label;
  btn_pos!: Button;
  btn_change!: Button;
  btn_unlock!: Button;
  txt_unlock!: Label;
  /** 1: on the left, 2: on the right. */
  pos = 0;
  #model!: latemodel;

  override onLoad(): void {
    super.onLoad();
    this.#model = lateBeast(this.node_spine);
    this.txt_unlock.text = this.#unlocks;
    for (const choose of [this.btn_pos, this.btn_change]) {
      this.onPress(choose, () => tipsmanager.instance.showTip('prefab/animals/tipschooseanl', { pos: this.pos }));
    }
    this.onPress(this.btn_unlock, () => tipsmanager.instance.flyMsg(this.#unlocks));
  }

  /** `moved`: a beast has just come to this place or left it. */
  show(moved: boolean): void {
    const isOpen = beasts.getPosLevel(this.pos) <= systemmanager.instance.playerLevel;
    const beast = isOpen ? beasts.getPosAnimal(this.pos) : null;
    this.btn_unlock.active = !isOpen;
    this.btn_pos.active = isOpen && !beast;
    this.node_info.active = !!beast;
    this.#model.show(beast?.getBase().code2 ?? '');
    if (!beast) return;
    showStar(this.node_star, beast.star);
    this.txt_name.text = beast.name;
    this.txt_name.color = uihelper.instance.getLabelColorByQuality(beast.quality, 1);
    if (moved) playOnce(this.node_eft, 'ui_birth');
  }

  get #unlocks(): string {
    return beasts.getPosLevel(this.pos) + text(108035);
  }
}

const disc = (name: string, mark: string, ...more: Node[]) =>
  button(
    name,
    { at: [0, 60], size: [150, 150] },
    sprite('', 'ui/disc/1', { size: [112, 112], opacity: 200 }),
    sprite('', mark, { size: [56, 56] }),
    ...more,
  );

export const battlePlace = (pos: number, x: number): Node =>
  node(
    '',
    { at: [x, 150], with: part(battleplace, { pos }) },
    sprite('', 'effect/shadow', { scale: 0.8 }),
    node('node_spine', { scale: 0.5 }),
    node('node_eft'),
    disc('btn_pos', 'ui/mark/plus', heading('', 410220, { at: [0, -78], fontSize: 26 })),
    disc('btn_unlock', 'ui/mark/lock', nightText('txt_unlock', '', { at: [0, -78], fontSize: 24, bold: true })),
    node(
      'node_info',
      {},
      heading('txt_name', '', { at: [0, -30], fontSize: 30 }),
      beastStars('node_star', 26, { at: [0, -60] }),
      smallJadeButton('btn_change', 101215, { at: [0, -106], width: 116 }),
    ),
  );
