import { instantiate, node, part, sprite } from '#engine/prefab';
import { podiumPlace } from '#main/ranking/podiumplace';
import { threesomeranktip } from '#social/coop/threesomeranktip';
import { popup } from '#ui/popups/popup';
import { progressRow } from '#ui/rewards/progressrow';

/** A row of rewards; what it is for shows once the level is known. */
const reward = (name: string, y: number) => {
  const row = instantiate(progressRow);
  row.name = name;
  return row.setPosition(0, y);
};

export default () =>
  popup(
    'threesomeranktip',
    part(threesomeranktip),
    { size: 'large', height: 870, title: '通关排行' },
    sprite('', 'ui/podium/night', { at: [0, 165], size: [648, 430] }),
    node(
      'node_podium',
      { at: [0, -47] },
      podiumPlace(1, undefined, {}),
      podiumPlace(2, undefined, { at: [-212, 0] }),
      podiumPlace(3, undefined, { at: [212, 0] }),
    ),
    reward('node_collective', -141),
    reward('node_individual', -305),
  );
