import { commondefine } from '#data/commondefine';
import type { Row } from '#data/tables';
import type { Label } from '#engine/label';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/sprite';
import { lightMarks } from '#ui/marks';
import { recordOf } from '#ui/recordof';
import { tapicon } from '#ui/tapicon';
import { tipsmanager } from '#ui/tipsmanager';
import { uihelper } from '#ui/uihelper';

/** A hero's record, or the id alone. */
export type SkillOwner = { getBase(): { baseQuality?: number } | null } | { ID: number };

type Skill = Pick<Row<'skillnew'>, 'code' | 'type'>;

/** Frame type of skills that awakening brings: no mark of their kind. */
const AWAKENING = 2;

/** A hero's skill; a tap explains it. */
export class c_skillicon extends tapicon<SkillOwner | undefined> {
  img_icon!: Sprite;
  img_type!: Sprite;
  text_type!: Label;
  node_stars!: Node;
  #shown: [hero?: SkillOwner, skill?: Skill, needAwakeLv?: number, frameType?: number] = [];

  setData(hero: SkillOwner, skill?: Skill | null, needAwakeLv = 0, frameType?: number): void {
    if (!skill) return;
    this.#shown = [hero, skill, needAwakeLv, frameType];
    this.img_icon.picture = `icon/skillicon/${skill.code}`;
    this.img_type.node.active = frameType !== AWAKENING;
    this.img_type.picture = skill.type === 1 ? 'ui/tag/3' : 'ui/tag/4';
    this.text_type.text = skill.type === 1 ? '普' : '技';
    const base = 'getBase' in hero ? hero.getBase() : recordOf(hero.ID)?.getBase();
    const star = uihelper.instance.getPetIconStarRes(base?.baseQuality ?? 1, needAwakeLv);
    lightMarks(this.node_stars, needAwakeLv % commondefine.PET_UP_QUALITY_AWAKE, star);
  }

  showGray(on: boolean): void {
    this.img_icon.grey = on;
  }

  protected override told(): SkillOwner | undefined {
    return this.#shown[0];
  }

  protected override tapped(): void {
    const [hero, skill, needAwakeLv, frameType] = this.#shown;
    if (skill) tipsmanager.instance.showSkillMsg(this.node, hero, skill, needAwakeLv, frameType);
  }
}
