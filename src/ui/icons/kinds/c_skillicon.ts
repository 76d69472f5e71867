import { commondefine } from '#data/commondefine';
import type { Row } from '#data/tables/tables';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { recordOf } from '#ui/icons/recordof';
import { tapicon } from '#ui/icons/tapicon';
import { lightMarks } from '#ui/nodes/marks';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { uihelper } from '#ui/uihelper';

export interface SkillOwner {
  getBase(): { baseQuality?: number } | null;
  getAwake?(): number;
}
export type Skill = Pick<Row<'skillnew'>, 'name' | 'descr' | 'code' | 'type'>;

/** Frame type of skills that come with an awakening: they show no mark for their type. */
export const AWAKENING = 2;

/** A hero's skill; a tap explains it. */
export class c_skillicon extends tapicon<SkillOwner | null> {
  img_frame!: Sprite;
  img_icon!: Sprite;
  img_type!: Sprite;
  text_type!: Label;
  node_stars!: Node;
  #hero: SkillOwner | null = null;
  #explain: (() => void) | undefined;

  /** `hero`: a record, or only the id. */
  setData(hero: SkillOwner | { ID: number }, skill?: Skill | null, needAwakeLv = 0, frameType?: number): void {
    if (!skill) return;
    const owner = 'getBase' in hero ? hero : recordOf(hero.ID);
    this.#hero = owner;
    this.#explain = () => owner && tipsmanager.instance.showSkillMsg(this.node, owner, skill, needAwakeLv, frameType);
    this.img_icon.picture = `icon/skillicon/${skill.code}`;
    this.img_type.node.active = frameType !== AWAKENING;
    this.img_type.picture = skill.type === 1 ? 'ui/tag/3' : 'ui/tag/4';
    this.text_type.text = skill.type === 1 ? '普' : '技';
    const star = uihelper.instance.getPetIconStarRes(owner?.getBase()?.baseQuality ?? 1, needAwakeLv);
    lightMarks(this.node_stars, needAwakeLv % commondefine.PET_UP_QUALITY_AWAKE, star);
  }

  showGray(on: boolean): void {
    this.img_frame.grey = this.img_icon.grey = on;
  }

  protected override told(): SkillOwner | null {
    return this.#hero;
  }

  protected override tapped(): void {
    this.#explain?.();
  }
}
