import { column } from '#engine/build';
import { instantiate, sprite } from '#engine/prefab';
import { type Ranked, rankingList, rankinglist } from '#main/ranking/rankinglist';
import { playerOf } from '#ui/people/player';
import type { PlayerAction } from '#ui/people/playeraction';
import { type PlayerLine, playerRow, playerrow } from '#ui/people/playerrow';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { layOut, type Samples, sampleGoods } from '#ui/sampling';

const say = (words: string) => () => tipsmanager.instance.flyMsg(words);
const NAMES = ['云中鹤', '醉卧沙场听雨', '小满', '一剑霜寒九州', '江雪', '莫问', '南山', '叶知秋'];
const praise: PlayerAction = { text: 106024, icon: 'thumb-up', press: say('点赞') };
const praised: PlayerAction = { text: 203981, icon: 'thumb-up' };

const player = (i: number) =>
  playerOf({
    roleID: 900_001 + i,
    name: NAMES[i],
    level: 120 - i,
    face: 2 + i,
    frame: 1 + (i % 5),
    power: 1_234_567_890 / 8 ** i,
    alliance_name: i % 3 ? '听潮阁' : '',
    equipType: 1 + (i % 5),
    fashion: [192_002 + (i % 5)],
  });

const players: Ranked[] = NAMES.map((_, i) => ({ ...player(i), rank: i + 1, action: i % 4 ? praise : praised }));
const paper = () => sprite('', 'ui/panel/list', { size: [800, 1400] });

const row = (options: Parameters<typeof playerRow>[1], line: PlayerLine) => {
  const made = playerRow('row', options);
  made.getComponent(playerrow)!.setData(line);
  return made;
};

export default {
  rankinglist: () => {
    const list = instantiate(() => rankingList('ranking_sample', { height: 1040, room: 'action' }));
    list.getComponent(rankinglist)!.show(players, { ...player(5), rank: 4321 });
    layOut(paper(), list);
  },
  /** As friends, guild members and opponents show them, and in rankings with and without goods. */
  playerrows: () => {
    const damage = { value: 987_654_321, label: 411625 };
    const goods = sampleGoods(4);
    layOut(
      paper(),
      column(
        '',
        { at: [0, 560], anchor: [0.5, 1], size: [648, 0], spacingY: 10 },
        row({}, player(0)),
        row({ room: 'action' }, { ...player(1), action: { text: 105059, press: say('…') } }),
        row({ room: 'action' }, { ...player(2), action: praised, note: '刚刚在线' }),
        row({ ranked: true, room: 'power' }, { ...player(3), ...damage, rank: 3 }),
        row({ ranked: true, room: 'action' }, { ...player(3), ...damage, rank: 12, action: praise }),
        row({ ranked: true, room: 'goods' }, { ...player(1), ...damage, rank: 128, goods }),
        row({ ranked: true, room: 'goods', own: true }, { ...player(4), rank: 0, goods: [] }),
      ),
    );
  },
} satisfies Samples;
