import { ask } from '#data/ask';
import { commondefine, kindOf } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { Node, type Point } from '#engine/node';
import { instantiate } from '#engine/prefab';
import type { TextBase } from '#engine/text/textbase';
import { cornerBadge } from '#ui/icons/cornerbadge';
import { countUp } from '#ui/nodes/countup';
import { lockFor } from '#ui/nodes/lockbutton';
import { lateeffect } from '#ui/skeletons/lateeffect';
import { playPetSay, stopPetSay } from '#ui/sound/petvoice';
import redpoint from '#ui/systems/c_redpoint.prefab';

declare module '#engine/node' {
  interface NodeStore {
    redPoint?: Node;
  }
}

/** Text colours by quality: on paper, and on dark backgrounds. */
const colours: Record<number, readonly [string, string] | undefined> = {
  1: ['48321D', 'FFEAB2'],
  2: ['00520C', '77F088'],
  3: ['00468D', '70BDEE'],
  4: ['671180', 'E793FF'],
  5: ['6C2B00', 'F59E64'],
  6: ['7C0000', 'FE6D6D'],
  7: ['7A6700', 'FFED8C'],
  8: ['5D7576', 'E0FAFE'],
  9: ['697D32', 'C3FF83'],
  10: ['488898', '6FFFFD'],
  11: ['6D4C93', 'C4A0F9'],
  12: ['9E6521', 'FFCA7E'],
  13: ['AC3B4B', 'FE6D96'],
};

const within = (value: number, most: number) => Math.min(most, Math.max(1, Math.floor(value) || 1));
/** Pictures that exist once for each quality. Each `PET_UP_QUALITY_AWAKE` awakenings count as one quality more. */
const byQuality = (family: string) => (quality: number, awake?: number) =>
  `ui/${family}/${within(quality + Math.floor((awake || 0) / commondefine.PET_UP_QUALITY_AWAKE), 8)}`;
const byKind = (family: string) => (kind: number) => `ui/${family}/${within(kind, 4)}`;

const serial = (id: number) => id % 10000;

/** Size of the button that the effect `ui_button` fits. */
const GLOWING = { width: 198, height: 71 };

/** The name of an object's picture, from its row. */
export function codeOf(row: { code1?: string; code?: string; icon?: string }): string {
  return row.code1 || row.code || row.icon || '';
}

/** Paths of the interface's pictures, and small helpers for many screens. */
export class uihelper {
  static readonly instance = new uihelper();

  // --- object ids: kind times 10000 plus a serial number

  readonly getClientTypeByTypeID = kindOf;
  readonly convertFragmentIDToEquipID = (id: number) => serial(id) + 30000;
  readonly convertEquipIDToFragmentID = (id: number) => serial(id) + 50000;
  readonly convertStoneIDToPetID = (id: number) => serial(id) + 10000;
  readonly convertPetIDToStoneID = (id: number) => serial(id) + 20000;

  // --- pictures

  readonly getIconBottomRes = byQuality('ground');
  readonly getPetIconAwakeRes = byQuality('ring');
  readonly getPetIconStarRes = byQuality('star');
  readonly getPetIconFgRes = byQuality('frame');
  readonly getEquipIconFgRes = byQuality('frame');
  readonly getEquipSoulFgRes = byQuality('frame');
  readonly getGiftQualityResByQuality = byQuality('frame');
  readonly getFaQiIconQuality = byQuality('frame');
  readonly getEquipUpQualityByQuality = byQuality('pip');
  readonly getEquipInfoBgResByQuality = byQuality('banner');
  readonly getBigFragmentResByQuality = byQuality('disc');
  /** Background and frame of half-length portraits. */
  readonly getBanShengBgRes = byQuality('card');
  readonly getBanShengFgRes = byQuality('front');
  readonly getCampIconFgRes = byKind('camp');
  readonly getCampHaloRes = byKind('halo');
  readonly getPetDeviationRes = byKind('trade');
  readonly getArtifactTypeRes = byKind('trade');

  /** The star changes its colour after every five levels. */
  getFashionStarRes(star: number, base = 5): string {
    return this.getPetIconStarRes(base + Math.ceil(star / 5) - 1);
  }

  /** The effect around a magic instrument. */
  getFaQiQualitySpine(quality: number): string {
    return { 8: 'ui_0001', 7: 'ui_0002', 6: 'ui_0002', 5: 'ui_0003', 4: 'ui_0004' }[quality] ?? 'ui_0005';
  }

  /** Kind 4 is the half-length portrait. */
  getIconResByCode(code: string, kind?: number): string {
    return `icon/${kind === 4 ? 'banshenxiang/' : commontool.instance.getCodeFolder(code)}${code}`;
  }

  getIconResByID(id: number): string {
    return this.getIconResByCode(codeOf(clientdb.instance.getBaseDataByID(id).baseData ?? {}));
  }

  getFaceCodeByID(faceID: number): string {
    const faces = clientdb.instance.getData('face');
    return (faces?.[faceID] ?? faces?.[1])?.face ?? '';
  }

  getFaceResByID(faceID: number): string {
    return `icon/headshot/${this.getFaceCodeByID(faceID)}`;
  }

  /** Only the name: the picture's path is `icon/headframe/` and this. */
  getFaceFrameResByID(frameID: number): string {
    const frames = clientdb.instance.getData('faceframe');
    return (frames?.[frameID] ?? frames?.[1])?.faceFrame ?? '';
  }

  // --- names and colours of qualities

  /** Six digits for rich text. Set 0 is for paper, set 1 for dark backgrounds. */
  getLabelColorHexByQuality(quality: number, set: 0 | 1 = 0): string | undefined {
    return colours[quality]?.[set];
  }

  getLabelColorByQuality(quality: number, set: 0 | 1 = 0): number {
    return Number.parseInt(this.getLabelColorHexByQuality(quality, set) ?? '0', 16);
  }

  getWordByQuality(quality: number): string {
    return text(100200 + Math.max(1, quality));
  }

  getDescByQuality(quality: number): string {
    return text(203700 + quality);
  }

  // --- marks on nodes

  /** Adds a hidden red point to a node, if it has none yet; set `node.store.redPoint.active` to show it. */
  addRedPoint(node: Node, pos: Point, scale?: number, callback?: (redPoint: Node) => void): void {
    let point = node.store.redPoint;
    if (!point) {
      point = instantiate(redpoint);
      point.active = false;
      point.name = 'redPoint';
      point.scale = scale || 1;
      point.setPosition(pos.x, pos.y);
      node.store.redPoint = node.add(point);
    }
    callback?.(point);
  }

  /** The badge "highest level", for treasures. */
  getFullLevelNode(id: number): Node | null {
    return kindOf(id) === commondefine.T_TREASURE ? cornerBadge('full', 'red', 101152) : null;
  }

  /** The badge "in the team". Each mode has its own team, so there is none. */
  getInTeamNode(_id: number): Node | null {
    return null;
  }

  /** A glow around a button that the player should press: `eftBtn(button.node).show(true)`. */
  eftBtn(node: Node): lateeffect {
    const glow = node.add(new Node('eft'));
    [glow.scaleX, glow.scaleY] = [node.width / GLOWING.width, node.height / GLOWING.height];
    return new lateeffect(glow, 'ui_button');
  }

  // --- labels and buttons

  /** Counts a label up or down in whole numbers; "{0}" in `format` is the number, `short` writes "123万". */
  createLabelChangeAct(
    label: TextBase,
    from: number,
    to: number,
    seconds = 1,
    format = '',
    done?: () => void,
    short = false,
  ): void {
    const { intToString, format: fill } = commontool.instance;
    const write = (value: number) => {
      const number = short ? intToString(value) : String(Math.floor(value));
      return format ? fill(format, [number]) : number;
    };
    countUp(label, from, to, seconds, write, done);
  }

  /** The same with two decimals. */
  createFloatLabelChangeAct(label: TextBase, from: number, to: number, seconds = 1, done?: () => void): void {
    countUp(label, from, to, seconds, (value) => value.toFixed(2), done);
  }

  btnClickDelayTime(node: Node, seconds?: number): void {
    lockFor(node, seconds || 2);
  }

  readonly playPetSay = playPetSay;
  readonly stopPetSay = stopPetSay;

  // --- team slots and growth

  /** The level that opens each slot of the team. */
  getTeamPosOpenList(): number[] {
    return clientdb.instance.getCtrlCfgValueByName('formation_enable').split(',').filter(Boolean).map(Number);
  }

  getMaxTeamPosCount(): number {
    const level = ask.roleVo()?.level ?? 0;
    return this.getTeamPosOpenList().filter((open) => open < level).length;
  }

  /** `base` to the power of `n` - 1, for the growth of the training limit. */
  pow(base: number, n: number): number {
    return base ** Math.max(0, Math.ceil(n) - 1);
  }
}
