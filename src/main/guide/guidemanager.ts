/** The tutorial. It is switched off: nothing is ever waiting for its steps. */
export class guidemanager {
  static readonly instance = new guidemanager();

  isFinished(): boolean {
    return true;
  }

  /** Rewards and results rest a step that is shown; there is none. */
  pause(): void {}
  resume(): void {}
  hideGuideNode(): void {}

  /** Starts the guide of one of these systems; true when there is one. */
  checkSystemGuide(_sysIDs: readonly number[]): boolean {
    return false;
  }
}
