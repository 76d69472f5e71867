import { UI_EVT } from '#data/events/eventdef';
import { engine } from '#engine/engine';
import { AudioSource } from '#engine/sounds/audio';
import { resmanager } from '#startup/resmanager';
import { basecomponent } from '#ui/nodes/basecomponent';
import { audiomanager } from '#ui/sound/audiomanager';
import { baseview } from '#ui/views/baseview';
import { scenemanager } from '#ui/views/scenemanager';

/** Base of the scenes' components: plays music and sounds, and releases unused assets. */
export class basescene extends basecomponent {
  override onLoad(): void {
    super.onLoad();
    const audio = audiomanager.instance;
    if (!audio.channel) audio.setBgAudioSound(this.node.addComponent(AudioSource));
    audio.setEffectSound(this.node.addComponent(AudioSource));
    engine.root.on('app-show', audio.resumeBgMusic, audio);
    this.addEvt(UI_EVT.CHANGE_VIEW_UPDATE, (params, sysID) => {
      scenemanager.instance.getCurViewData()?.rootNode.getComponent(baseview)?.receive(params, sysID);
    });
    this.schedule((elapsed) => resmanager.instance.checkRemoveCacheSchedule(elapsed), 0.5);
  }
}
