import { gathermanager } from '#battle/mainline/gathermanager';
import { nextSkills } from '#battle/picks/plainpool';
import type { Node } from '#engine/node';
import { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/gather/tips/skillselected': skillselected;
  }
}

/** A battle level brings a skill, or one more level of it. */
export class skillselected extends basetip {
  node_skills!: Node;
  #done = (): void => {};

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
  }

  override receive(done: () => void): void {
    this.#done = done;
    const hero = gathermanager.instance.battle!.rolesystem.getMyRole()!;
    const skills = nextSkills(hero);
    this.node_skills.children.forEach((card, i) => {
      const skill = skills[i];
      card.active = !!skill;
      if (!skill) return;
      card.find('text_name')!.getComponent(Label)!.text = `${skill.name} ${skill.level}`;
      card.find('text_desc')!.getComponent(Label)!.text = skill.desc;
      this.onPress(card.getComponent(Button)!, () => {
        hero.skillPart.addSkill(skill);
        this.hide();
      });
    });
    if (!skills.length) this.hide();
  }

  override hideOver(): void {
    this.#done();
  }
}
