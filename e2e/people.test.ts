import { expect, test } from 'vitest';
import { inBrowser } from './browser';
import { Hand } from './hand';

/** The main menu's door to the friends. */
const FRIENDS = 'btn_1500';

const soon = <T>(see: () => Promise<T>) => expect.poll(see);

inBrowser('two players', ({ open }) => {
  test('talk, become friends and part, while all links break at each step', async () => {
    const enter = async (name: string) => {
      const hand = new Hand(await open(`?play=${name}&level=20&stage=8`, { width: 540, height: 960 }));
      await hand.closePopups();
      return hand;
    };
    const [lin, mei] = [await enter('lin'), await enter('mei')];
    const meisName = (await mei.find('node_top/text_name')).text!;
    const linsName = (await lin.find('node_top/text_name')).text!;
    const cut = () => lin.control('dropLinks');
    const friends = (hand: Hand, question: string) =>
      hand.ask('social/friends/friendmanager', `friendmanager.instance.${question}`);
    const heard = (hand: Hand) =>
      hand.ask('social/chat/chatmanager', 'chatmanager.instance.getMessages(1).map(({ message }) => message)');
    const say = async (hand: Hand, line: string) => {
      await hand.press('btn_chat');
      await hand.type('edit_msg', line);
      // Without a connection the text stays in the field.
      await soon(async () => {
        if ((await hand.look('btn_send'))?.usable) await hand.press('btn_send');
        return (await hand.find('edit_msg')).text;
      }).toBe('');
      await hand.press('btn_close');
    };

    await say(lin, '有人吗？');
    await soon(() => heard(mei)).toContain('有人吗？');
    await cut();
    await say(mei, '在呢😀\n一起玩');
    await soon(() => heard(lin)).toContain('在呢😀\n一起玩');

    await cut();
    await lin.press(FRIENDS);
    await lin.press('friendview/btn_add');
    await lin.type('input_name', meisName);
    await soon(async () => {
      if (await lin.look('friendadd/btn_add')) await lin.press('friendadd/btn_add');
      return !!(await lin.look('friendadd'));
    }).toBe(false);
    await cut();
    await soon(() => friends(mei, 'getFriendIsHasAsk()')).toBe(true);
    await mei.press(FRIENDS);
    await cut();
    const { x, y } = await mei.rest('tabs_friend');
    await mei.touch(x, y);
    await soon(async () => {
      const name = (await mei.look('lv_friend/text_name'))?.text;
      if (name) await mei.press('lv_friend/action_row/btn_action');
      return friends(mei, `isFriendByName('${linsName}')`);
    }).toBe(true);
    await soon(() => friends(lin, `isFriendByName('${meisName}')`)).toBe(true);

    await cut();
    const friend = await friends(mei, `getFriendList().find(({ name }) => name === '${linsName}')`);
    await mei.ask('ui/popups/tipsmanager', `tipsmanager.instance.showPlayerInfo(${JSON.stringify(friend)})`);
    await mei.find('friendinfo');
    await soon(async () => {
      if (await mei.look('friendinfo')) {
        await mei.press('btn_blackList');
        await mei.press('confirmtip/btn_2');
      }
      return friends(mei, `isPlayerInBlacklistByName('${linsName}').isinBlack`);
    }).toBe(true);
    await soon(() => friends(lin, `isFriendByName('${meisName}')`)).toBe(false);
    for (const hand of [lin, mei]) await hand.closePopups();
    await say(lin, '还在吗？');
    await say(mei, '清静了');
    await soon(() => heard(lin)).toContain('清静了');
    expect(await heard(mei)).not.toContain('还在吗？');
  });
});
