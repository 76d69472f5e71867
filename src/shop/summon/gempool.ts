/** The pool of gems, open as long as its activity runs. */
export interface GemPool {
  activity: number;
  draw_item_id: number;
  draw_one_cost: number;
  draw_ten_cost: number;
  /** Draws that earn a box. */
  draw_box_times: number;
  /** What a draw gives: a row of `reward`. */
  draw_dropid: number;
  /** Goods that are shown as its main prizes. */
  draw_dropid_awardid: number[];
}

/** Set by the activities. */
export const gems = { pool: (): GemPool | undefined => undefined };
