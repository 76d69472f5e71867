const [MAINTAINED, NORMAL, RECOMMENDED] = [0, 1, 2];
const [QUIET, HOT, FULL] = [1, 2, 3];

/** The game servers in the server list; all of them are this one process. */
export const SERVERS = [
  { gameID: 1, name: '青云初晓', state: NORMAL, activeState: FULL, isNewState: 0 },
  { gameID: 2, name: '碧海听潮', state: NORMAL, activeState: FULL, isNewState: 0 },
  { gameID: 3, name: '落霞孤鹜', state: NORMAL, activeState: HOT, isNewState: 0 },
  { gameID: 4, name: '寒江独钓', state: MAINTAINED, activeState: QUIET, isNewState: 0 },
  { gameID: 5, name: '紫竹观月', state: NORMAL, activeState: HOT, isNewState: 0 },
  { gameID: 6, name: '昆仑积雪', state: NORMAL, activeState: HOT, isNewState: 0 },
  { gameID: 7, name: '太虚剑鸣', state: NORMAL, activeState: QUIET, isNewState: 0 },
  { gameID: 8, name: '桃源问津', state: NORMAL, activeState: QUIET, isNewState: 0 },
  { gameID: 9, name: '龙门飞瀑', state: NORMAL, activeState: QUIET, isNewState: 0 },
  { gameID: 10, name: '凤栖梧桐', state: NORMAL, activeState: QUIET, isNewState: 0 },
  { gameID: 11, name: '星河入梦', state: NORMAL, activeState: QUIET, isNewState: 1 },
  { gameID: 12, name: '仙路初开', state: RECOMMENDED, activeState: QUIET, isNewState: 1 },
];

/** What the login screen's notices say, in the delta form of the notice editor. */
export const NOTICES = [
  {
    title: '开服公告',
    order: 1,
    edit_time: 1_767_225_600,
    content: JSON.stringify({
      ops: [
        { insert: '新区「仙路初开」现已开启！\n', attributes: { color: '#c8452f' } },
        { insert: '\t各位道友，山门已启，灵气充盈。\n\t创建角色即可踏上修行之路，游历所得随时可取。\n' },
      ],
    }),
  },
  {
    title: '修行须知',
    order: 2,
    edit_time: 1_767_225_600,
    content: JSON.stringify({
      ops: [
        { insert: '维护时间\n', attributes: { bold: true } },
        { insert: '\t每周四凌晨例行维护，维护期间无法登录。\n' },
        { insert: '\t请妥善保管账号与密码。', attributes: { color: '#3d7f86' } },
      ],
    }),
  },
];
