import { UI_EVT } from '#data/events/eventdef';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { AudioSource } from '#engine/sounds/audio';
import { resmanager } from '#startup/resmanager';
import { basecomponent } from '#ui/nodes/basecomponent';
import { audiomanager } from '#ui/sound/audiomanager';
import { baseview } from '#ui/views/baseview';
import { scenemanager } from '#ui/views/scenemanager';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** The servers have sent all records again. */
    RECORDS_RENEWED: [];
    /** They have told what has changed, and no answer follows. */
    RECORDS_LATE: [];
  }
}

/** Base of the scenes' components: a running scene gives music and sounds their outputs and frees unused assets. */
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
    this.addEvt(UI_EVT.RECORDS_RENEWED, () => tell(this.node, (one) => one.renew()));
    this.addEvt(UI_EVT.RECORDS_LATE, () => tell(this.node, (one) => one.redrawSoon()));
    this.schedule((elapsed) => resmanager.instance.checkRemoveCacheSchedule(elapsed), 0.5);
  }
}

/** All that is built, also what doesn't show. */
function tell({ components, children }: Node, news: (one: basecomponent) => void): void {
  for (const one of components) if (one instanceof basecomponent && one.life.loaded) news(one);
  for (const child of [...children]) tell(child, news);
}
