// What the servers' own people say in the chat: only about the game, and only what is true.
import { bosses } from '#assets/res/config/balance/bosses';
import { anyOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import type { Person } from '#server/cast/person';
import { progress } from '#server/player/mainline';

/**
 * Each line with the level from which it is true. The marks stand for: the speaker's newest stage and the next one, its
 * land and boss, his level, the next thing that a level opens, and somebody else with his newest stage.
 */
const sayings: [from: number, line: string][] = [
  [1, '刚过{stage}，手心都是汗。'],
  [1, '{next}差一口气，吃点东西再来。'],
  [1, '{stage}过了！今晚可以早点睡。'],
  [1, '{land}的景致真好，打着打着就看呆了。'],
  [1, '有人也卡在{next}吗？'],
  [1, '{next}后半段怪特别密，记得留着大招。'],
  [1, '{friend}都到{friendStage}了，我得加把劲。'],
  [1, '恭喜{friend}过了{friendStage}！'],
  [1, '{friend}今天又往前走了，佩服。'],
  [1, '{level}级了，继续修炼。'],
  [1, '再升一点就能开{soon}了。'],
  [1, '{soonLevel}级开{soon}，等好久了。'],
  [1, '站着别动最危险，绕着圈走，怪就跟成一串。'],
  [1, '选技能别贪多，一路升到底更管用。'],
  [1, '法器带来的技能记得凑同一系。'],
  [1, '地上亮红的地方一定要躲开。'],
  [1, '体力满了记得用，满了就不长了。'],
  [1, '刚开局先吃经验，等级起来就轻松了。'],
  [1, '雨停了，适合出门游历。'],
  [1, '今天的月亮很圆，适合突破。'],
  [1, '泡了壶茶，边喝边挂机。'],
  [1, '师父说欲速则不达，师父说得对。'],
  [1, '打了一早上，该让剑歇歇了。'],
  [3, '新抽到一件法器，图标真好看。'],
  [3, '法器满了重复的会变成精华，别心疼。'],
  [3, '主动法器看招式，被动法器看加成，两边都要升。'],
  [4, '装备先把武器强化上去，清怪快很多。'],
  [4, '强化别只盯一件，八件齐头并进有大师加成。'],
  [5, '看了眼排行，{friend}又往上爬了。'],
  [5, '给{friend}点了个赞，实至名归。'],
  [6, '抓到一只新宠物，跟在后面一蹦一跳的。'],
  [6, '宠物记得带上场，打架的时候它也出力。'],
  [7, '吞金兽跑得真快，守住最后那条线要紧。'],
  [7, '吞金兽又破了自己的纪录，开心。'],
  [8, '好友的体力别忘了领，一人一点，攒起来能多打一关。'],
  [8, '给大家都送了体力，祝各位今天顺利。'],
  [9, '招募攒着十连，心里踏实。'],
  [9, '用不上的装备拿去分解，材料正好强化。'],
  [10, '武学学会了要装备上才会用，我昨天才发现。'],
  [11, '日常副本挑最缺的材料打，一天一次别浪费。'],
  [11, '装备升品比强化划算，石头够了先升品。'],
  [12, '仙盟每天的礼物一起添把柴，箱子才开得了。'],
  [12, '盟里今天的进度还差一点，大家搭把手。'],
  [13, '换了身新衣裳，感觉剑都快了几分。'],
  [14, '擂台上又碰见{friend}，输得心服口服。'],
  [14, '擂台每天都有次数，别忘了去切磋。'],
  [15, '升星的材料先挑没用的装备，别手滑。'],
  [16, '悬赏派人出去就行，回来领赏。'],
  [17, '巡城走一步看一步，时不时捡到点好东西。'],
  [18, '三人组队配合好了真痛快，一个聚怪两个输出。'],
  [19, '试炼塔又上了一层，越高风越大。'],
  [20, '宝石镶上去属性立刻就涨，别放在包里落灰。'],
  [22, '绝技留到首领出场再放，别浪费在小怪身上。'],
  [24, '世界BOSS晚上十点就走，别忘了去打一下。'],
  [26, '铸魂急不得，材料够了再一口气来。'],
  [27, '封地里的庄稼该收了，八小时一茬。'],
  [30, '骑上坐骑，连风都追不上我。'],
  [45, '炼体成功率看脸，今天脸不错。'],
];

/** Advice on each chapter's boss, from people who have beaten it. */
const advice = [
  '{boss}伏低身子的时候往旁边走，它一扑就落空。',
  '{boss}的根是直着扎过来的，站在两条红线中间就没事。',
  '{boss}身边亮起一圈，赶紧往外跑，别贪刀。',
  '{boss}下火雨的时候别停脚，绕大圈走。',
  '{boss}残血以后会连冲两次，躲开第一下别急着回头。',
  '{boss}冲得最快，离远一点才来得及躲。',
  '{boss}走得慢，边退边打就行，别贴上去。',
  '{boss}的光是走十字的，站斜角最安全。',
  '{boss}的漩涡会拉人，看见就往外走。',
  '{boss}连扑两下才停，第二下也要留神。',
];
const questions = [
  '{next}的{boss}有什么诀窍吗？',
  '{boss}太凶了，谁教教我怎么躲？',
  '又倒在{boss}面前了，就差一点血。',
];

/** Answers to a player's line, by the words in it. */
const answers: [RegExp, string[]][] = [
  [
    /怎么|求助|请教|打不过|过不去|卡关|帮|help/i,
    [
      '先看看装备能不能升品，提升很大。',
      '技能往同一系凑，试试看。',
      '边走边打，别站着不动。',
      '升两级再回来，会轻松很多。',
    ],
  ],
  [/组队|队友|一起|三人|team/i, ['算我一个，晚点见。', '组队挺好玩的，值得一试。', '人齐了喊一声。']],
  [/盟|guild/i, ['仙盟人多热闹，进去看看吧。', '盟里每天的礼物别忘了。', '我们盟里气氛不错。']],
  [
    /boss|首领|老怪|狼王/i,
    ['地上亮红就躲，剩下的交给技能。', '首领出招前都会停一下，看准了再走。', '血少了它会更凶，留点力气。'],
  ],
  [
    /你好|大家好|哈喽|新人|hello|\bhi\b|早|晚上好|在吗/i,
    ['你好呀，欢迎！', '道友好！', '来啦，一起加油。', '幸会幸会。'],
  ],
  [/谢|多谢|thank/i, ['不客气。', '小事一桩。', '应该的。']],
  [/恭喜|过了|赢了|终于|成功/i, ['恭喜恭喜！', '厉害！', '继续往前冲！']],
];
const nods = ['嗯嗯。', '说得是。', '哈哈，同感。', '有道理。', '对对对。', '是这样的。'];

const stages = () => rows('map').filter(({ type }) => type === 1);
const stageName = (id: number) => {
  const { chapter, map } = stages()[Math.max(1, id) - 1];
  return `${chapter}-${map}`;
};

function fill(line: string, person: Person, friend?: Person): string {
  const { level } = person.record;
  const { last } = progress(person);
  const next = stages()[last] ?? stages()[last - 1];
  const soon = soonOpen(level);
  const values: Record<string, string | number | undefined> = {
    stage: stageName(last),
    next: stageName(next.ID),
    land: next.chapterName,
    boss: bosses[next.chapter - 1].name,
    level,
    soon: soon?.system,
    soonLevel: soon?.playerLv,
    friend: friend?.record.roleName,
    friendStage: friend && stageName(progress(friend).last),
  };
  return line.replace(/\{(\w+)\}/g, (_, name) => String(values[name] ?? ''));
}

const soonOpen = (level: number) =>
  rows('systemopen')
    .filter(({ playerLv }) => playerLv > level)
    .sort((a, b) => a.playerLv - b.playerLv)[0];

/** Something that is true of the speaker now; `friend` has come further than he. */
export function saying(person: Person, friend?: Person): string {
  const { level } = person.record;
  const fits = ([from, line]: (typeof sayings)[number]) =>
    from <= level && (friend || !line.includes('{friend')) && (soonOpen(level) || !line.includes('{soon'));
  // Lines for higher levels are newer to him, and come more often.
  const [, line] = anyOf(sayings.filter(fits), ([from]) => 1 + from / level);
  return fill(line, person, friend);
}

/** A question about the next boss of a person, and the advice of somebody who has beaten it. */
export function askAboutBoss(person: Person): { question: string; chapter: number; advice: string } {
  const { chapter } = stages()[progress(person).last] ?? stages().at(-1)!;
  const { name } = bosses[chapter - 1];
  return { question: fill(anyOf(questions), person), chapter, advice: advice[chapter - 1].replace('{boss}', name) };
}

export function answerTo(line: string): string {
  const [, fitting] = answers.find(([words]) => words.test(line)) ?? [undefined, nods];
  return anyOf(fitting);
}
