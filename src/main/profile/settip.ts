import { BATTLE_MSG } from '#data/events/eventdef';
import { localstoragemanager } from '#data/records/localstoragemanager';
import type { Node } from '#engine/node';
import { Button } from '#engine/touch/button';
import { features } from '#main/features';
import { Server } from '#net/link/csdefmanager';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/playerinfo/settip': settip;
  }
}

const SHAKE = 'isCloseFightShake';
const audio = audiomanager.instance;
const stored = localstoragemanager.instance;

interface Switch {
  mark: Node;
  isOn(): boolean;
}

/** Sound is a setting of the device, vibration one of the role; the server keeps who may invite the player. */
export class settip extends basetip {
  node_music!: Node;
  node_other!: Node;
  node_fight!: Node;
  readonly #switches: Switch[] = [];
  #refusesGuild = false;

  override onLoad(): void {
    super.onLoad();
    if (stored.getItem(SHAKE) === null) stored.setItem(SHAKE, '0');
    const isStill = () => stored.getItem(SHAKE) !== '0';
    const isClosed = () => features.matchSetting().nonFriend === 0;

    this.#connect(
      this.node_music,
      [() => audio.musicIsOpen, () => audio.setBgAudioIsOpen(!audio.musicIsOpen)],
      [() => audio.effectIsOpen, () => audio.setEffectSoundIsOpen(!audio.effectIsOpen)],
    );
    this.#connect(
      this.node_other,
      [isClosed, () => Server.MatchRecruit.callModifySetting({ nonFriend: isClosed() ? 1 : 0 })],
      [() => this.#refusesGuild, () => (this.#refusesGuild = !this.#refusesGuild)],
    );
    this.#connect(
      this.node_fight,
      [isStill, () => stored.setItem(SHAKE, isStill() ? '0' : '1')],
      [() => false, () => tipsmanager.instance.flyMsg('敬请期待')],
    );
    this.addEvt(BATTLE_MSG.BATTLE_MSG_Non_Friend_Invite, this.upateUi);
    this.upateUi();
  }

  upateUi(): void {
    for (const { mark, isOn } of this.#switches) mark.active = isOn();
  }

  #connect(group: Node, ...switches: [isOn: () => boolean, press: () => void][]): void {
    switches.forEach(([isOn, press], i) => {
      const button = group.find(`btn_${i + 1}`)!;
      this.#switches.push({ mark: button.find('img_show_1')!, isOn });
      button.getComponent(Button)!.onClick(() => {
        press();
        this.upateUi();
        audio.palyButtonEffect();
      }, this);
    });
  }
}
