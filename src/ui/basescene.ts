import { AudioSource } from '#engine/audio';
import { stage } from '#engine/stage';
import { resmanager } from '#startup/resmanager';
import { audiomanager } from '#ui/audiomanager';
import { basecomponent } from '#ui/basecomponent';

/** Base of the scenes' components: a running scene gives music and sounds their outputs and frees unused assets. */
export class basescene extends basecomponent {
  override onLoad(): void {
    super.onLoad();
    const audio = audiomanager.instance;
    audio.setBgAudioSound(this.node.addComponent(AudioSource));
    audio.setEffectSound(this.node.addComponent(AudioSource));
    stage.root.on('app-show', audio.resumeBgMusic, audio);
    this.schedule((elapsed) => resmanager.instance.checkRemoveCacheSchedule(elapsed), 0.5);
  }
}
