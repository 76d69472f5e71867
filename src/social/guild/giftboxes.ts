import { text } from '#data/text';
import { Server } from '#net/link/csdefmanager';
import { guildmanager } from '#social/guild/guildmanager';
import { BOX, boxState } from '#ui/boxes/progressbox';
import type { progressboxes } from '#ui/boxes/progressboxes';
import { tipsmanager } from '#ui/popups/tipsmanager';

const guild = guildmanager.instance;
const BOXES = [1, 2, 3, 4] as const;

/** The boxes that the day's gifts open. A tap takes a ready one; for the others it calls `explains`. */
export function showGiftBoxes(boxes: progressboxes, explains = showContent): void {
  const row = guild.getChargeInfoDB(guild.getBaseInfo().level);
  if (!row.level) return;
  const { point, chargeAward = [] } = guild.getChargeInfo();
  const taken = Object.values(chargeAward).map(Number);
  const ready = guild.getReadyBoxes();
  const shown = BOXES.map((box) => {
    return { goal: row[`chargeNeedProgress${box}`]!, state: boxState(taken.includes(box), ready.includes(box)) };
  });
  boxes.show(Number(point ?? 0), shown, (i) => {
    if (shown[i].state === BOX.READY) Server.Alliance.chargeAward(BOXES[i]);
    else if (shown[i].state === BOX.FAR) explains(BOXES[i]);
  });
}

/** Shows what is in a box. */
function showContent(box: (typeof BOXES)[number]): void {
  const row = guild.getChargeInfoDB(guild.getBaseInfo().level);
  const counts = row[`chargeRewardCount${box}`]!;
  const goods = row[`chargeRewardItem${box}`]!.map((id, i) => ({ id, count: counts[i] }));
  tipsmanager.instance.showRewardPreviewTip(text(108022, row[`chargeNeedProgress${box}`]!), goods);
}
