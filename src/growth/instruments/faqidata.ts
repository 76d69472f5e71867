import { basedata } from '#data/records/basedata';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { type AttributeMap, effectsOf, initAttr } from '#heroes/power/attributes';
import type { FaqiGrid } from '#net/link/protocol';

const db = clientdb.instance;
const NOT_ACTIVATED = -1;

/** A magic instrument. One without a record from the server is only shown. */
export class faqidata extends basedata<Row<'faqi'>> {
  readonly #row: Row<'faqi'> | undefined;
  #grid: FaqiGrid;
  /** The star before the last change, from which screens show the rise. */
  oldStar = NOT_ACTIVATED;
  /** Its slot in the current plan, -1 without one; the manager sets it. */
  pos = -1;

  constructor(readonly baseID: number) {
    super();
    this.#row = db.getData('faqi')?.[baseID];
    this.#grid = { protoId: baseID, star: NOT_ACTIVATED };
    this._myData = { id: baseID, typeID: baseID, count: 1 };
  }

  setGrid(grid: FaqiGrid): void {
    if (this.isActive) this.oldStar = this.star;
    this.#grid = grid;
  }

  getID(): number {
    return this.baseID;
  }
  override getBase(): Row<'faqi'> | undefined {
    return this.#row;
  }
  get quality(): number {
    return this.#row?.quality ?? 0;
  }
  get name(): string {
    return this.#row?.name ?? '';
  }
  get desc(): string {
    return this.#row?.instruction ?? '';
  }
  /** 1: main instrument with an active skill, 2: secondary one with a passive skill. */
  get faqiType(): number {
    return this.#row?.faqiType ?? 0;
  }

  // --- stars

  /** -1: not activated. */
  get star(): number {
    return this.#grid.star;
  }
  get isActive(): boolean {
    return this.star !== NOT_ACTIVATED;
  }
  /** Draws towards the next star. */
  get prog(): number {
    return this.#grid.prog ?? 0;
  }
  get starRow(): Row<'tempfaqiStarLv'> | undefined {
    return this.#rowAt(this.star);
  }
  /** Its row right after the activation. */
  get firstRow(): Row<'tempfaqiStarLv'> | undefined {
    return this.#rowAt(0);
  }
  /** What the next star asks for; absent at the top. */
  get nextStarRow(): Row<'tempfaqiStarLv'> | undefined {
    return this.#rowAt(this.star + 1);
  }
  get canStarUp(): boolean {
    return this.risenStar > this.star;
  }
  /** The highest star that the draws so far are enough for. */
  get risenStar(): number {
    let { star, prog } = this;
    for (let next = this.nextStarRow; next && prog >= next.costNum; next = this.#rowAt(star + 1)) {
      prog -= next.costNum;
      star++;
    }
    return star;
  }

  /** What the stars above `star` have added to its skill. */
  newsSince(star: number): string[] {
    const rows = Object.values(db.getData('faqiStarLv')?.[this.baseID] ?? {});
    return rows
      .filter((row) => row.faqiLv > star && row.faqiLv <= this.star && row.instruction)
      .map((row) => row.instruction);
  }

  /** The skill and the standing buffs that it brings into battle. */
  get curSkillId(): number {
    return this.starRow?.[this.faqiType === 1 ? 'faqiSkill1' : 'faqiSkill2'] ?? 0;
  }
  get buff(): string {
    return this.starRow?.faqiBuff ?? '';
  }
  attrAt(star: number): AttributeMap {
    return initAttr(effectsOf(this.#rowAt(star)));
  }

  #rowAt(star: number): Row<'tempfaqiStarLv'> | undefined {
    return db.getData('faqiStarLv')?.[this.baseID]?.[star];
  }
}
