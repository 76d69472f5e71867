import { ANIMAL_ANIM_DEF } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { Sprite } from '#engine/picture/sprite';
import { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import { rolemodel } from '#main/rolemodel/rolemodel';
import { c_faceicon } from '#ui/icons/c_faceicon';
import { countOf } from '#ui/icons/recordof';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { spinemanager } from '#ui/skeletons/spinemanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { uihelper } from '#ui/uihelper';
import { scenemanager } from '#ui/views/scenemanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/playerinfo/playerinfo': playerinfo;
  }
}

const tips = tipsmanager.instance;

/** Who the player is, and the way to the settings. */
export class playerinfo extends basetip {
  node_hero!: Node;
  img_pos_1!: Sprite;
  img_pos_2!: Sprite;
  node_face!: Node;
  text_name!: Label;
  text_level!: Label;
  text_fightnum!: Label;
  text_userid!: Label;
  text_loadbar!: Label;
  bar_exp!: ProgressBar;
  text_trainlv!: Label;
  text_bodylv!: Label;
  node_item!: Node;
  btn_name!: Button;
  btn_icon!: Button;
  btn_skill!: Button;
  btn_copy!: Button;
  btn_gift!: Button;
  btn_notice!: Button;
  btn_set!: Button;

  override onLoad(): void {
    super.onLoad();
    const player = playerdata.instance;
    this.text_userid.text = `${text(203868)}: ${player.getRoleID()}`;
    this.redrawSoon();
    this.onPress(this.btn_name, () => tips.showRename());
    this.onPress(this.btn_icon, () => tips.showChangeHead());
    this.onPress(this.btn_skill, () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.SKILL_GUIDE));
    this.onPress(this.btn_set, () => tips.showSetTips());
    this.onPress(this.btn_gift, () => tips.showRedeemCodeTip());
    this.onPress(this.btn_notice, () => tips.showNoticeTips());
    this.onPress(this.btn_copy, () => {
      // Native shells don't tell whether it worked.
      const copied = commontool.instance.webCopyString(player.getRoleID());
      if (copied === false) tips.refuse('复制失败');
      else tips.flyMsg(text(400537));
    });
  }

  override start(): void {
    this.node_hero.getComponent(rolemodel)!.showPlayer();
    const [left = '', right = ''] = features.beasts();
    this.#accompany(this.img_pos_1.node, left);
    this.#accompany(this.img_pos_2.node, right);
  }

  override redraw(): void {
    const player = playerdata.instance;
    const need = clientdb.instance.getExpForLvup(player.getLevel()) ?? 0;
    this.node_face.getComponent(c_faceicon)!.setData(null, true);
    this.text_name.text = player.getRoleName();
    this.text_level.text = text(203847) + player.getLevel();
    this.text_fightnum.text = commontool.instance.intToString(features.fightPoint());
    this.text_loadbar.text = `${player.getExp()}/${need}`;
    this.bar_exp.progress = player.getExp() / need;
    this.#showStages();
    this.#showCurrencies();
  }

  #accompany(place: Node, figure: string): void {
    place.active = !!figure;
    if (!figure) return;
    spinemanager.instance.createAnimal(figure, (beast) => {
      if (beast && this.valid) place.add(beast).setAnimation(0, ANIMAL_ANIM_DEF.WAIT, true);
    });
  }

  /** How far the hero's two kinds of training have come. */
  #showStages(): void {
    const db = clientdb.instance;
    const hero = Object.values(features.pet()).find(({ formation }) => formation === 1);
    const realm = hero && db.getPetLvInfoByLv(hero.level);
    this.text_trainlv.text = realm ? db.getState(realm.phase, realm.stageBig, 0) : '';
    this.text_bodylv.text = text((hero && db.getBodyCfgByLv(hero.body.bodyId)?.name) ?? '');
  }

  #showCurrencies(): void {
    const ids = String(clientdb.instance.getCtrlCfgValueByName('item_number_ID')).split(';').map(Number);
    this.node_item.children.forEach((place, i) => {
      place.active = ids[i] > 0;
      if (!place.active) return;
      place.find('img_icon')!.getComponent(Sprite)!.picture = uihelper.instance.getIconResByID(ids[i]);
      const count = countOf(ids[i]);
      place.find('text_number')!.getComponent(Label)!.text = commontool.instance.intToString(count);
    });
  }
}
