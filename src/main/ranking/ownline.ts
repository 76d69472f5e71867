import { reported } from '#channel/reported';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import { type Player, playerOf } from '#ui/people/player';

/** The player's row, without a place among the first. */
export function ownLine(): Player {
  const player = playerdata.instance;
  const { face = 1, frame = 1 } = player.getRoleVo();
  const name = player.getRoleName();
  return playerOf({
    roleID: player.getRoleID(),
    name,
    level: player.getLevel(),
    face,
    frame,
    power: features.fightPoint(),
    alliance_name: reported.guild(),
  });
}
