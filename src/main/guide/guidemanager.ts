import { sdkmanager } from '#channel/sdkmanager';
import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { Server } from '#net/link/csdefmanager';
import { buildSetting } from '#startup/buildsetting';
import { systemmanager } from '#ui/systems/systemmanager';
import type { ViewParams } from '#ui/views/scenemanager';

export type GuideStep = Row<'guide'>;

export enum STEP_TYPE {
  NONE,
  FINGER,
  TALK,
  /** Shows nothing, only saves the progress. */
  SILENT,
}

const [MAIN, SYSTEM] = [1, 2];
/** The main guide is for players up to this level. */
const HIGHEST = 10;
const OVER = -1;

/**
 * Leads players through the rows of `guide`: new ones through the first minutes, later ones to the features that a
 * level unlocks. `guidelayer` shows the steps. Off unless the client is built with `VITE_GUIDE=1`.
 */
export class guidemanager {
  static readonly instance = new guidemanager();

  isOn = buildSetting('GUIDE') === '1';
  /** Where the main guide goes on: a step, 0 for its first one, or -1 when it is over. */
  #saved = 0;
  #steps: readonly GuideStep[] = [];
  #step: GuideStep | null = null;

  constructor() {
    onRoleEnd(() => this.uninstall());
  }

  setGuideDB({ id = 0 }: { id?: number }): void {
    this.#saved = id;
  }

  /** Called when the player is in the main scene. */
  setUp(): void {
    if (!this.#isAllowed || this.#saved === OVER || systemmanager.instance.playerLevel > HIGHEST) return;
    const [first] = clientdb.instance.rows('guide').filter(({ condType }) => condType === MAIN);
    if (first) this.#start(first, this.#saved || first.ID);
  }

  /** Starts the guide of one of these systems; true when there is one and no other runs. */
  checkSystemGuide(sysIDs: readonly number[]): boolean {
    if (!this.#isAllowed || this.#step) return false;
    const first = clientdb.instance
      .rows('guide')
      .find(({ condType, condParam }) => condType === SYSTEM && sysIDs.includes(condParam));
    if (first) this.#start(first, first.ID);
    return !!first;
  }

  isFinished(): boolean {
    return !this.#step;
  }

  getCurCfgData(): GuideStep | null {
    return this.#step;
  }

  /** The steps after the present one, up to the next that saves. */
  getNextSteps(): readonly GuideStep[] {
    const left = this.#step ? this.#steps.slice(this.#steps.indexOf(this.#step)) : [];
    const last = left.findIndex(({ saveID }) => saveID);
    return left.slice(1, last < 0 ? left.length : last + 1);
  }

  /** The screen on which the present step begins; without one it is the idle map. */
  getChangeSysCfg(): { sysID: number; params: ViewParams } | null {
    if (!this.#step?.UIID) return null;
    const { UIID, paramkey, paramValue } = this.#step;
    const names = paramkey ? paramkey.split(';') : [];
    return { sysID: UIID, params: Object.fromEntries(names.map((name, i) => [name, paramValue[i] - 1])) };
  }

  /**
   * Goes back to the first step if the player hasn't reached the level (`condParam`) of the current one, because he has
   * lost or left the first battle.
   */
  beginAnew(): boolean {
    const step = this.#step;
    if (step?.condType !== MAIN || systemmanager.instance.playerLevel >= step.condParam) return false;
    this.#step = this.#steps[0];
    return true;
  }

  /** Goes on to the next step, or to a later one if the player has got that far. */
  nextStep(id?: number): void {
    if (!this.#step) return;
    const { ID } = this.#step;
    const next = id ?? ID + 1;
    const left = this.#steps.findLast((step) => step.ID >= ID && step.ID < next && step.saveID);
    if (left) this.#save(left.saveID);
    this.#enter(next);
  }

  /** Ends the guide, also for later logins. */
  finish(): void {
    this.uninstall();
    if (this.#saved !== OVER) this.#save(OVER);
  }

  /** Stops the guide without saving. */
  uninstall(): void {
    this.#steps = [];
    this.#step = null;
  }

  get #isAllowed(): boolean {
    return this.isOn && !sdkmanager.instance.getIsAudit();
  }

  #start({ condType, groupID }: GuideStep, id: number): void {
    const rows = clientdb.instance.rows('guide');
    this.#steps = rows.filter((row) => row.condType === condType && row.groupID === groupID);
    this.#enter(id);
  }

  #enter(id: number): void {
    const step = this.#steps.find(({ ID }) => ID === id);
    this.#step = step ?? null;
    if (!step?.dialogType) this.finish();
    else if (step.dialogType === STEP_TYPE.SILENT) this.nextStep();
  }

  #save(id: number): void {
    this.#saved = id;
    Server.Guide.save(id);
  }
}
