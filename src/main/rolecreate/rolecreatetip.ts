import { sdkmanager } from '#channel/sdkmanager';
import { commondefine, SEX_TYPE } from '#data/commondefine';
import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { storage } from '#engine/platform/storage';
import type { EditBox } from '#engine/text/editbox';
import { tween } from '#engine/time/tween';
import { Button } from '#engine/touch/button';
import { features } from '#main/features';
import { guidemanager } from '#main/guide/guidemanager';
import { playerdata } from '#main/player/playerdata';
import { randomName, readName } from '#main/rolecreate/rolename';
import { Server } from '#net/link/csdefmanager';
import { AssetType } from '#startup/resmanager';
import { askFrom } from '#ui/nodes/lockbutton';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { spinebase } from '#ui/skeletons/spinebase';
import { SpineEvent, spinemanager } from '#ui/skeletons/spinemanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/rolecreatetip/rolecreatetip': rolecreatetip;
  }
}

const BACKGROUND = 'ui_cjjs_02';
/** By sex. */
const HEROES = ['ui_cjjs_102', 'ui_cjjs_101'];
const SEXES = [SEX_TYPE.GIRL, SEX_TYPE.BOY];
const CAMP = 1;
const FIRST_STAGE = 1;
const LOADING = 'prefab/tips/loadingtip';
/** Longest time to wait for the end of an animation, and for the first battle, in seconds. */
const PATIENCE = 3;
const BATTLE_PATIENCE = 10;

/** Size and height of the heroes: the chosen one stands in front. */
const FRONT = { scale: 1.04, y: -24 };
const BACK = { scale: 0.84, y: 30 };

const spines = spinemanager.instance;

/** A new player's first screen: which of the two heroes, and the name. */
export class rolecreatetip extends basetip {
  node_bg!: Node;
  node_ui!: Node;
  /** A button for each sex. */
  node_sex!: Node;
  btn_random!: Button;
  btn_confirm!: Button;
  input_name!: EditBox;
  #sex = SEX_TYPE.BOY;
  #isCreated = false;
  readonly #heroes: (spinebase | undefined)[] = [];

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.setAnimEnabled(false);
    this.node_ui.active = false;
    this.input_name.readOnly = !sdkmanager.instance.checkSensitiveWordsInClient();
    this.loadResource(AssetType.TextAsset, 'config/sensitivewords');
    this.loadResource(AssetType.Prefab, LOADING);
    this.onPress(this.btn_random, this.onClickRandom);
    this.onPress(this.btn_confirm, this.onClickConfirm);
    for (const sex of SEXES) this.onPress(this.#choice(sex), () => this.#choose(sex));
    this.addEvt(NET_EVT.PLAYER_CREATE_ROLE, this.onCreateRoleEvt);
    // If the answer was lost with the connection, the new records show that the role exists.
    this.addEvt(UI_EVT.PLAYER_UPDATE_MSG, () => {
      if (!playerdata.instance.isNewPlayer()) this.onCreateRoleEvt();
    });
  }

  override start(): void {
    spines.createSpine(BACKGROUND, (made) => {
      if (!made || !this.valid) return;
      this.node_bg.insert(made, 0).y = -this.node_bg.y;
      spines.registerSpineEventHandler(made.getSkeleton(), ({ type, animation }) => {
        if (animation !== 'move') return;
        if (type === SpineEvent.EVENT) this.#showControls();
        else if (type === SpineEvent.COMPLETE) made.setAnimation(0, 'wait', true);
      });
      made.setAnimation(0, 'move', false);
    });
    this.once(this.#showControls, PATIENCE);
    this.updateSex();
    this.onClickRandom();
    const first = clientdb.instance.find('map', { ID: FIRST_STAGE });
    if (first) this.preloadResource(AssetType.Prefab, `prefab/gather/map/${first.mapFile}`);
  }

  /** Plays the entrance of the chosen hero; until it ends, the buttons are locked. */
  createRole(): void {
    this.#setUsable(false);
    this.unschedule(this.#free);
    this.once(this.#free, PATIENCE);
    const hero = this.#heroes[this.#sex];
    if (hero) hero.setAnimation(0, 'move', false);
    else this.#enter(this.#sex);
  }

  /** The chosen hero stands in front, in full light. */
  updateSex(): void {
    for (const sex of SEXES) {
      const chosen = sex === this.#sex;
      const place = this.#place(sex);
      this.#choice(sex).node.find('img_sel')!.active = chosen;
      place.find('light')!.active = chosen;
      if (chosen) place.siblingIndex = this.node_bg.children.length - 1;
      tween(place)
        .to(0.3, chosen ? FRONT : BACK, { ease: 'sineOut' })
        .start();
      this.#shade(sex);
    }
  }

  onClickRandom(): void {
    this.input_name.text = randomName();
  }

  onClickConfirm(): void {
    readName(this.input_name, (name) =>
      askFrom(this.btn_confirm, () => Server.Player.roleCreate(name, CAMP, this.#sex, deviceId())),
    );
  }

  /** May be called twice: for the player's record and for the answer. */
  onCreateRoleEvt(): void {
    if (this.#isCreated) return;
    this.#isCreated = true;
    playerdata.instance.setNewPlayer(false);
    playerdata.instance.sdkUprole(commondefine.EVENT_ROLE.CREATE);
    features.markPower();
    guidemanager.instance.setUp();
    const goHome = () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ONHOOK);
    if (features.startStage(FIRST_STAGE)) {
      tipsmanager.instance.showTip(LOADING);
      this.once(goHome, BATTLE_PATIENCE);
    } else goHome();
  }

  #choose(sex: SEX_TYPE): void {
    if (sex === this.#sex) return;
    this.#sex = sex;
    this.updateSex();
    this.createRole();
  }

  readonly #showControls = (): void => {
    if (this.node_ui.active) return;
    this.node_ui.active = true;
    this.#setUsable(false);
    this.node_ui.opacity = 0;
    tween(this.node_ui).to(0.4, { opacity: 255 }).start();
    this.once(() => {
      this.#enter(1 - this.#sex);
      this.createRole();
    }, 0.1);
  };

  #enter(sex: SEX_TYPE): void {
    spines.createSpine(HEROES[sex], (made) => {
      if (!made || !this.valid || this.#heroes[sex]) return;
      this.#heroes[sex] = made;
      this.#place(sex).add(made);
      this.#shade(sex);
      spines.registerSpineEventHandler(made.getSkeleton(), ({ type, animation }) => {
        if (type !== SpineEvent.COMPLETE || animation !== 'move') return;
        made.setAnimation(0, 'wait', true);
        if (sex === this.#sex) this.#free();
      });
      made.setAnimation(0, 'move', false);
    });
  }

  #shade(sex: SEX_TYPE): void {
    const skeleton = this.#heroes[sex]?.getSkeleton();
    if (skeleton) skeleton.color = sex === this.#sex ? 0xffffff : 0xcbc8cf;
  }

  readonly #free = (): void => {
    this.unschedule(this.#free);
    this.#setUsable(true);
  };

  #setUsable(usable: boolean): void {
    for (const button of [...SEXES.map((sex) => this.#choice(sex)), this.btn_confirm]) {
      button.interactable = usable;
      for (const part of [button.node, ...button.node.children]) {
        const picture = part.getComponent(Sprite);
        if (picture) picture.effect = usable ? 'none' : 'grey';
      }
    }
  }

  #choice(sex: SEX_TYPE): Button {
    return this.node_sex.children[sex].getComponent(Button)!;
  }

  #place(sex: SEX_TYPE): Node {
    return this.node_bg.find(`hero_${sex}`)!;
  }
}

/** The id of this device, created once and saved. */
function deviceId(): string {
  const known = storage.get('MEI');
  if (known) return known;
  const letters = Array.from({ length: 32 }, () => 65 + Math.round(25 * Math.random()));
  const made = String.fromCharCode(...letters);
  storage.set('MEI', made);
  return made;
}
