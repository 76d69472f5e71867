import { Button } from '#engine/button';
import { Component } from '#engine/component';
import { instantiate } from '#engine/prefab';
import { stage } from '#engine/stage';
import { AssetType, resmanager } from '#startup/resmanager';

/** For trials: a button that goes straight to the main scene. */
export class replacescene extends Component {
  override start(): void {
    this.node
      .find('btn_replacescene')
      ?.getComponent(Button)
      ?.onClick(() =>
        resmanager.instance.loadResource(AssetType.Scene, 'scene/mainscene', (_error, scene) => {
          if (scene) stage.run(instantiate(scene));
        }),
      );
  }
}
