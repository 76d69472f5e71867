import { gathermanager } from '#battle/mainline/gathermanager';
import { Server } from '#net/link/csdefmanager';

/** Asks the server for a stage. False, and nothing changes, while there is no battle to play it in. */
export function startStage(id: number): boolean {
  if (!gathermanager.instance.onGatherStart) return false;
  Server.MainLine.callStart(id);
  return true;
}
