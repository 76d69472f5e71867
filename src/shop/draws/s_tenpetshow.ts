import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { petmanager } from '#heroes/hero/petmanager';
import { basetip } from '#ui/popups/basetip';
import { spinemanager } from '#ui/skeletons/spinemanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/summon/s_tenpetshow': s_tenpetshow;
  }
}

/** The level of all new heroes. */
const LEVEL = 1;
/** Seconds before the texts about the hero appear. */
const ENTRANCE = 1.2;

/** Presents a new hero, by the id of his row: he enters, then texts tell who he is. A tap closes it. */
export class s_tenpetshow extends basetip {
  node_imgBg!: Node;
  node_msg!: Node;
  img_light!: Sprite;
  img_quality!: Sprite;
  img_camp!: Sprite;
  text_quality!: Label;
  text_name!: Label;
  text_hurt!: Label;
  text_power!: Label;
  text_desc!: Label;
  #hero!: Row<'pet'>;

  override receive(heroID: number): void {
    this.#hero = clientdb.instance.getData('pet')![heroID];
    if (!this.#hero) {
      this.hide();
      return;
    }
    const { name, quality, camp, deviation, petJob, instruction, drawCode } = this.#hero;
    const ui = uihelper.instance;
    this.img_light.color = ui.getLabelColorByQuality(quality, 1);
    this.img_quality.picture = `ui/tag/${quality}`;
    this.text_quality.text = ui.getWordByQuality(quality);
    this.img_camp.picture = ui.getCampIconFgRes(camp);
    this.text_name.text = name;
    this.text_name.color = ui.getLabelColorByQuality(quality, 1);
    this.text_hurt.text = `${deviation} · ${petJob}`;
    const power = petmanager.instance.createPetByTypeID(heroID).after({ level: LEVEL }).getPower();
    this.text_power.text = `${text(103048)}${LEVEL}　${text(106016)}${commontool.instance.intToString(power)}`;
    this.text_desc.text = instruction;
    this.node_msg.opacity = 0;
    tween(this.img_light.node).by(40, { angle: 360 }).forever().start();
    this.#enter(drawCode);
    this.once(this.#tell, ENTRANCE);
  }

  #enter(drawCode: string): void {
    spinemanager.instance.createSpine(drawCode, (made) => {
      if (!made || !this.valid) return;
      this.node_imgBg.add(made).setAnimation(0, 'effect01', true);
      Object.assign(made, { opacity: 0, scale: 0 });
      tween(made).to(0.3, { opacity: 255, scale: 1 }, { ease: 'backOut' }).start();
    });
  }

  readonly #tell = (): void => {
    this.unschedule(this.#tell);
    audiomanager.instance.playEffect(AudioConfig.CALL_SUC_SOUND);
    uihelper.instance.playPetSay(this.node, this.#hero);
    tween(this.node_msg).to(0.3, { opacity: 255 }).start();
  };

  override onTouchMask(): void {
    if (this.node_msg.opacity) super.onTouchMask();
    else this.#tell();
  }

  override hideOver(): void {
    uihelper.instance.stopPetSay(this.node);
  }
}
