import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { showSections } from '#equipment/gear/card/section';
import type { artifactdata } from '#growth/souls/artifactdata';
import { lineOf, minorLines, suitOf, typeNames } from '#growth/souls/screens/soultexts';
import type { petdata } from '#heroes/hero/petdata';
import { Server } from '#net/link/csdefmanager';
import { caption } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { uihelper } from '#ui/uihelper';

/** All about a war soul, and what can be done with it. */
export class layer_artifactinfo extends basecomponent {
  img_ground!: Sprite;
  icon_soul!: c_icon;
  text_name!: Label;
  text_type!: Label;
  text_equiped!: Label;
  node_body!: Node;
  img_lock!: Sprite;
  btn_lock!: Button;
  btn_off!: Button;
  btn_up!: Button;
  btn_use!: Button;
  btn_grow!: Button;
  #artifact!: artifactdata;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_lock, () => Server.Artifact.lock([this.#artifact.getID()]));
    for (const button of [this.btn_up, this.btn_grow]) {
      this.onPress(button, () => tipsmanager.instance.showArtifactUpLvTip(this.#artifact.getID()));
    }
    this.onPress(this.btn_off, () => Server.Artifact.takeOff(this.#artifact.getID()));
  }

  /** `hero`: who may wear it; without one it is only looked at. `replaces`: he wears another one in its place. */
  setData(artifact: artifactdata, hero?: petdata, replaces = false): void {
    this.#artifact = artifact;
    const isWorn = artifact.getPetID() > 0;
    this.btn_off.active = this.btn_grow.active = !!hero && isWorn;
    this.btn_up.active = this.btn_use.active = !!hero && !isWorn;
    caption(this.btn_use, text(replaces ? 101215 : 102027));
    if (hero) this.onPress(this.btn_use, () => Server.Artifact.useArtifact(hero.getID(), artifact.getID()));
    this.redraw();
  }

  override redraw(): void {
    const artifact = this.#artifact;
    const { name, quality, type, suitId } = artifact.getBase();
    const ui = uihelper.instance;
    this.img_ground.picture = ui.getEquipInfoBgResByQuality(quality);
    this.icon_soul.setItem(artifact);
    this.icon_soul.setNoClicking();
    this.text_name.text = name;
    this.text_name.color = ui.getLabelColorByQuality(quality, 1);
    this.text_type.text = typeNames()[type];
    const wearer = artifact.getPetData()?.getBase().name;
    this.text_equiped.text = wearer ? `${text(204002)}: ${wearer}` : '';
    this.img_lock.picture = artifact.isLocked ? 'ui/mark/lock' : 'ui/mark/unlock';

    const { mainAttr } = artifact.getAttr();
    showSections(
      this.node_body,
      [text(204056), mainAttr ? [lineOf(mainAttr)] : []],
      [text(204057), minorLines(artifact)],
      [text(204060), [{ name: suitOf(suitId).suitEffect }]],
    );
  }
}
