import { levelmanager } from '#battle/mainline/levelmanager';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { basetip } from '#ui/popups/basetip';
import { spinemanager } from '#ui/skeletons/spinemanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/onhook/unlockmap': unlockmap;
  }
}

/** Tells that a new chapter has opened, once on each device. */
export class unlockmap extends basetip {
  node_spine!: Node;
  text_name!: Label;
  text_desc!: Label;

  override receive(chapter: number): void {
    levelmanager.instance.setIsUnlockNewChapter(chapter);
    const first = levelmanager.instance.getChapterData(chapter)?.[0];
    if (!first) return;
    audiomanager.instance.playEffect(AudioConfig.CHAPTER_PASS_SOUND);
    this.text_name.text = `第${chapter}章·${first.chapterName}`;
    spinemanager.instance.createBoss(first.code, (boss) => {
      if (!boss || !this.valid) return;
      this.node_spine.destroyChildren();
      this.node_spine.add(boss).setAnimation(0, 'wait', true);
    });
  }
}
