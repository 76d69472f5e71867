import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { TextBase } from '#engine/text/textbase';
import type { Button } from '#engine/touch/button';
import type { Line } from '#equipment/gear/card/section';
import type { artifactdata } from '#growth/souls/artifactdata';
import { artifactmanager } from '#growth/souls/artifactmanager';
import { lineOf, minorLines, suitOf } from '#growth/souls/screens/soultexts';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { uihelper } from '#ui/uihelper';
import { scenemanager } from '#ui/views/scenemanager';

/** What the two war souls of a hero raise, each by itself and together. */
export class layer_artifactbase extends basecomponent {
  node_active!: Node;
  btn_copy!: Button;
  node_worn!: Node;
  node_main!: Node;
  node_minor!: Node;
  node_suit!: Node;
  img_suit!: Sprite;
  text_suit!: Label;
  text_effect!: Label;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_copy, () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ARTIFACT_COPY));
  }

  /** `worn`: by type, from 1 on. */
  setData(worn: readonly (artifactdata | undefined)[]): void {
    const hasAny = artifactmanager.instance.getArtifactList().length > 0;
    this.node_active.active = !hasAny;
    this.node_worn.active = hasAny;
    if (!hasAny) return;
    const [, first, second] = worn;
    for (const [i, one] of [first, second].entries()) this.#showOne(i, one);
    const isSuit = !!first && first.getBase().suitId === second?.getBase().suitId;
    const suit = isSuit ? suitOf(first.getBase().suitId) : undefined;
    this.node_suit.active = isSuit;
    if (suit) this.img_suit.picture = uihelper.instance.getIconResByCode(suit.suitIcon);
    this.text_suit.text = suit?.suitName ?? text(204091);
    this.text_effect.text = suit?.suitEffect ?? text(204088);
  }

  #showOne(i: number, artifact: artifactdata | undefined): void {
    const mainAttr = artifact?.getAttr().mainAttr;
    write(this.node_main.children[i], mainAttr ? lineOf(mainAttr) : { name: text(204090) });
    const lines = artifact ? minorLines(artifact) : [];
    for (const [n, label] of this.node_minor.children[i].children.entries()) write(label, lines[n] ?? { name: '' });
  }
}

function write(label: Node, { name, value = '', color = colour.brown }: Line): void {
  Object.assign(label.getComponent(TextBase)!, { text: name + value, color });
}
