import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { AssetType, resmanager } from '#startup/resmanager';

/** For trials: a button that goes straight to the main scene. */
export class replacescene extends Component {
  override start(): void {
    this.node
      .find('btn_replacescene')
      ?.getComponent(Button)
      ?.onClick(() =>
        resmanager.instance.loadResource(AssetType.Scene, 'scene/mainscene', (_error, scene) => {
          if (scene) engine.run(instantiate(scene));
        }),
      );
  }
}
