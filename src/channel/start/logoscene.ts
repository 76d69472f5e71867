import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { device } from '#engine/platform/device';
import { instantiate } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { TextBase } from '#engine/text/textbase';
import type { Button } from '#engine/touch/button';
import { lanmanager } from '#startup/lanmanager';
import { AssetType, BundleType, resmanager } from '#startup/resmanager';

/** The first scene: loads language and bundles, then opens the login scene. */
export class logoscene extends Component {
  text_load!: Label;
  node_fail!: Node;
  text_fail!: Label;
  btn_retry!: Button;

  override onLoad(): void {
    // A script whose imports failed can't be loaded again on this page: only a restart helps.
    this.btn_retry.onClick(() => device.restart());
  }

  override start(): void {
    resmanager.instance.init();
    lanmanager.instance.init();
    const { loadText, bundleType } = lanmanager.instance.curLanCfg;
    this.text_load.text = loadText;
    // If several have the same path, the later one wins.
    this.#load([BundleType.script, BundleType.login, BundleType.res, bundleType]);
  }

  /** Goes on when a bundle fails: its assets are missing then. Only without the login scene the game can't start. */
  #load([name, ...rest]: string[]): void {
    if (!name) {
      this.#enterLogin();
      return;
    }
    resmanager.instance.loadBundle(name, () => this.valid && this.#load(rest), name !== BundleType.script);
  }

  #enterLogin(): void {
    const assets = resmanager.instance;
    assets.preloadResource(AssetType.SpriteFrame, 'ui/loginbg');
    assets.loadResource(AssetType.Scene, 'scene/loginscene', (error, scene) => {
      if (!this.valid) return;
      try {
        if (!scene) throw error;
        engine.run(instantiate(scene));
      } catch (reason) {
        console.error('no login scene:', reason);
        this.#fail();
      }
    });
  }

  #fail(): void {
    const { failText, retryText } = lanmanager.instance.curLanCfg;
    this.text_fail.text = failText;
    this.btn_retry.node.find('text_btn')!.getComponent(TextBase)!.text = retryText;
    this.text_load.active = false;
    this.node_fail.active = true;
  }
}
