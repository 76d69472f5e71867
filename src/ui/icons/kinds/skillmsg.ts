import { commondefine } from '#data/commondefine';
import { text } from '#data/text';
import { DESIGN, engine } from '#engine/engine';
import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import { sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { RichText } from '#engine/text/richtext';
import { colour, paperText } from '#ui/blocks';
import { c_skillicon, type Skill, type SkillOwner } from '#ui/icons/kinds/c_skillicon';
import { basetip } from '#ui/popups/basetip';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/skillmsg': skillmsg;
  }
}

interface Shown {
  /** The icon that was touched. */
  node: Node;
  petData: SkillOwner;
  skillData: Skill;
  /** The awakening that unlocks it. */
  needAwakeLv?: number;
  frameType?: number;
}

/** Largest distance of the panel from the middle of the screen, to each side. */
const FARTHEST = 170;

/** Explains a skill beside its icon. */
export class skillmsg extends basetip {
  node_panel!: Node;
  node_icon!: Node;
  node_condition!: Node;
  text_name!: Label;
  text_type!: Label;
  text_desc!: RichText;

  override onLoad(): void {
    super.onLoad();
    this.setAnimEnabled(false);
    this.setMaskUIOpacity(100);
  }

  override receive({ node, petData, skillData, needAwakeLv = 0, frameType }: Shown): void {
    const isLocked = (petData.getAwake?.() ?? 0) < needAwakeLv;
    const icon = this.node_icon.getComponent(c_skillicon)!;
    icon.setData(petData, skillData, needAwakeLv, frameType);
    icon.setIconTouchEnabled(false);
    icon.showGray(isLocked);
    this.text_name.text = skillData.name;
    this.text_type.text = text(skillData.type === 1 ? 203684 : 203685);
    this.text_desc.text = skillData.descr;
    this.node_condition.active = isLocked;
    if (isLocked) this.#showCondition(petData.getBase()?.baseQuality ?? 1, needAwakeLv);
    this.node_panel.getComponent(Layout)!.apply();
    const { x, y } = node.worldPosition;
    const highest = engine.free.top - this.node_panel.height - 20;
    this.node_panel.setPosition(
      Math.max(-FARTHEST, Math.min(FARTHEST, x - DESIGN.width / 2)),
      Math.min(highest, y - DESIGN.height / 2 + 50),
    );
  }

  /** Shows the awakening that is needed: a ring with stars, or a disc if a new colour begins there. */
  #showCondition(quality: number, level: number): void {
    const [before, after] = text(203691).split('{0}');
    const words = (text: string) => paperText('text', text, { fontSize: 20, color: colour.cream });
    const star = uihelper.instance.getPetIconStarRes(quality, level);
    const stars = Array.from({ length: level % commondefine.PET_UP_QUALITY_AWAKE }, () =>
      sprite('star', star, { size: [20, 20] }),
    );
    const { getPetIconAwakeRes, getBigFragmentResByQuality } = uihelper.instance;
    const ring = sprite('ring', (stars.length ? getPetIconAwakeRes : getBigFragmentResByQuality)(quality, level), {
      size: [32, 32],
    });
    for (const part of [words(text(203686) + before), ring, ...stars, words(after)]) this.node_condition.add(part);
  }
}
