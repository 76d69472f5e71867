import { expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { play } from '#engine/engine';
import { instantiate, type Prefab } from '#engine/prefab';
import { find, press, showScene } from '#engine/testing';
import { EditBox } from '#engine/text/editbox';
import { Label } from '#engine/text/label';
import { playerdata } from '#main/player/playerdata';
import changehead from '#main/profile/changehead.prefab';
import rename from '#main/profile/rename.prefab';
import { pxlistview } from '#ui/lists/pxlistview';
import { c_uitablist } from '#ui/views/c_uitablist';

const player = playerdata.instance;

const client = await startPlayer('yan');

function open(prefab: Prefab): void {
  showScene(instantiate(prefab));
  play(0.1);
}

test('the first new name is free, the next one costs; a name that can not be had changes nothing', async () => {
  const submit = async (name: string) => {
    if (!find('rename')) open(rename);
    const isFree = !!find('text_free');
    find('edit_box')!.getComponent(EditBox)!.text = name;
    client.says.length = 0;
    await client.tap('btn_ok');
    return [client.says.join(), player.getRoleName(), player.getDiamond(), isFree];
  };
  expect(await submit(' 云 外&鹤 ')).toEqual(['名字中不能使用的字符已去掉，请再次确认', '', 500, true]);
  expect(find('edit_box')!.getComponent(EditBox)!.text).toBe('云外鹤');
  expect(await submit('云外鹤')).toEqual(['修改昵称成功！', '云外鹤', 500, true]);
  expect(find('rename')).toBeUndefined();

  const kept = ['云外鹤', 500, false];
  expect(await submit(' & ')).toEqual(['请输入昵称', ...kept]);
  expect(await submit('云外 鹤')).toEqual(['相同昵称无须更改', ...kept]);
  expect(await submit('云外鹤云外鹤云')).toEqual(['姓名长度不能超过6个中文字或18个字母', ...kept]);
  expect(await submit('官方客服')).toEqual(['内容含有敏感词，请重新输入', ...kept]);
  for (const name of ['竹里馆', 'aa', 'bb', 'cc', 'dd']) await submit(name);
  expect([player.getRoleName(), player.getDiamond()]).toEqual(['dd', 0]);
  expect(await submit('ee')).toEqual(['结晶不足，不能修改昵称', 'dd', 0, false]);

  await client.enter('lin');
  open(rename);
  expect(await submit('dd')).toEqual(['新昵称已被使用', '', 500, true]);
});

test('portraits and frames are worn once the level allows it', async () => {
  open(changehead);
  const list = find('lv_item')!.getComponent(pxlistview)!;
  const choose = async (index: number) => {
    const cell = list.getItemByIdx(Math.floor(index / 4))!.content!.children[index % 4];
    client.says.length = 0;
    press('node_face', cell);
    play(0.1);
    return [client.says.join(), find('text_tip')!.getComponent(Label)!.text, !!find('btn_use')];
  };
  // The list has portraits for boys and for all; the fourth one needs level 10.
  expect(await choose(3)).toEqual(['等级达到10级解锁', '等级达到10级解锁', false]);
  expect(await choose(2)).toEqual(['', '', true]);
  expect(await client.tap('btn_use')).toEqual(['更换成功']);
  expect([player.getFaceID(), await choose(2)]).toEqual([5, ['', '当前使用中', false]]);

  find('tabs_kinds')!.getComponent(c_uitablist)!.gotoTab(1);
  play(0.1);
  expect(await choose(2)).toEqual(['等级达到2级', '等级达到2级', false]);
  await choose(1);
  await client.tap('btn_use');
  expect([player.getFaceID(), player.getFaceFrameID()]).toEqual([5, 2]);
});
