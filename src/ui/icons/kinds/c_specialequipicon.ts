import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { tapicon } from '#ui/icons/tapicon';
import { lightMarks } from '#ui/nodes/marks';

interface Hero {
  getBase(): { specialEquip_icon: string; specialEquip_name: string };
  getSpecialEquip(): { quality: number; grade: number; star: number };
}

/** A hero's special equipment. Its four qualities have the colours blue to red. */
export class c_specialequipicon extends tapicon {
  img_icon!: Sprite;
  img_iconFrame!: Sprite;
  node_stars!: Node;
  text_name!: Label;
  text_level!: Label;

  override onLoad(): void {
    super.onLoad();
    this.setIconTouchEnabled(false);
  }

  setData(hero: Hero): void {
    const { quality, grade, star } = hero.getSpecialEquip();
    const row = hero.getBase();
    this.img_icon.picture = `icon/specialequip/${row.specialEquip_icon}`;
    this.text_name.text = row.specialEquip_name;
    this.text_level.text = `Lv.${grade}`;
    this.setQuality(quality);
    this.setStar(star);
  }

  setQuality(quality: number): void {
    this.img_iconFrame.picture = `ui/ground/${quality + 3}`;
  }

  setStar(count: number): void {
    lightMarks(this.node_stars, count);
  }

  /** Shows only the picture. */
  hideMsg(): void {
    for (const { node } of [this.text_level, this.text_name]) node.active = false;
    this.node_stars.active = false;
  }

  gray(on = true): void {
    this.img_icon.grey = this.img_iconFrame.grey = on;
  }
  ungray(): void {
    this.gray(false);
  }
}
