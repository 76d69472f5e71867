import { buildSetting } from '#startup/buildsetting';

/** Holder, approval and publisher of the game, at the foot of the login screen. A released build sets them. */
export const notices = {
  a: buildSetting('NOTICE_A') || '著作权人：Tornwake 制作组',
  b: buildSetting('NOTICE_B') || '著作权人：Tornwake 制作组（联合发行）',
};

const suitableAge = `[1]本游戏是一款割草养成类游戏，适用于年满12周岁及以上的用户，建议未成年人在家长监护下使用。

[2]本游戏需要投入一定的时间，游戏中有基于文字的陌生人社交系统。

[3]本游戏有实名认证系统，认证为未成年人的用户将接受以下管理：仅可在周五、周六、周日和法定节假日每日20时至21时进行1小时游戏。未满8周岁的用户不能付费；8周岁以上未满16周岁的用户，单次充值金额不得超过50元人民币，每月累计不得超过200元人民币；16周岁以上未满18周岁的用户，单次充值金额不得超过100元人民币，每月累计不得超过400元人民币。

[4]本游戏以修行和闯关为主题，战斗节奏明快，养成内容丰富，有助于锻炼反应能力和规划能力，并能在协作闯关中体会团队合作的乐趣。`;

/** What the login screens say before the text table is there. */
export const builtInTexts: Record<number, string | undefined> = {
  203669: '点击屏幕继续',
  100042: '',
  100006: '其他账号',
  100030: '请阅读后同意用户协议和隐私政策，即可进入游戏。',
  102110: '提示',
  102111: '',
  102112: '拒绝',
  102113: '同意',
  102114: '公告',
  102115: suitableAge,
};
