import type { Node } from '#engine/node';
import { artifactmanager } from '#growth/souls/artifactmanager';
import { layer_artifactbase } from '#growth/souls/screens/layer_artifactbase';
import { layer_artifactlist } from '#growth/souls/screens/layer_artifactlist';
import type { petdata } from '#heroes/hero/petdata';
import type { c_icon } from '#ui/icons/c_icon';
import { c_artifact } from '#ui/icons/kinds/c_artifact';
import { basepagecontent } from '#ui/views/basepagecontent';

/** The two war souls of a hero; touching a place shows what else he could wear there. */
export class layer_artifact extends basepagecontent {
  icon_1!: c_icon;
  icon_2!: c_icon;
  node_pair!: Node;
  node_base!: Node;
  node_list!: Node;
  #hero!: petdata;
  /** The place whose list shows; 0: none. */
  #chosen = 0;

  override onLoad(): void {
    super.onLoad();
    this.#list.left = () => this.#choose(0);
    this.node_pair.getComponent(c_artifact)!.setIconTouchEnabled(false);
  }

  get #list(): layer_artifactlist {
    return this.node_list.getComponent(layer_artifactlist)!;
  }

  override updatePage(hero: petdata): void {
    const isOther = this.#hero !== hero;
    this.#hero = hero;
    if (isOther) this.#choose(0);
    else this.redraw();
  }

  #choose(type: number): void {
    this.#chosen = type;
    if (type) this.#list.setData(this.#hero, type);
    this.redraw();
  }

  override redraw(): void {
    const worn = artifactmanager.instance.getArtifactByPetID(this.#hero.getID()).data;
    for (const [i, icon] of [this.icon_1, this.icon_2].entries()) {
      const one = worn[i + 1];
      if (one) icon.setItem(one);
      else icon.showAdd();
      icon.setChecked(this.#chosen === i + 1);
      icon.enableIconClick(() => this.#choose(i + 1));
    }
    this.node_pair.getComponent(c_artifact)!.setData(worn[1], worn[2]);
    this.node_base.active = !this.#chosen;
    this.node_list.active = this.#chosen > 0;
    if (this.#chosen) this.#list.redraw();
    else this.node_base.getComponent(layer_artifactbase)!.setData(worn);
  }
}
