import { expect, test, vi } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { instantiate } from '#engine/prefab';
import { showScene } from '#engine/testing';
import { guildapplyview } from '#social/guild/guildapplyview';
import door from '#social/guild/guildapplyview.prefab';
import { guildmanager } from '#social/guild/guildmanager';
import { tipLayers } from '#ui/popups/tiphost';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const client = await startPlayer('newcomer', 40, 5);

test('who founds a guild, or is let in at once, enters with its record, which may come after the answer', async () => {
  const guild = guildmanager.instance;
  const allianceID = guild.getBaseInfo().alliance_id;
  const entered: unknown[] = [];
  const open = vi.spyOn(scenemanager.instance, 'changeViewBySysID');
  open.mockImplementation((id) => {
    entered.push([id, guild.hasGuild()]);
  });
  for (const [message, data] of [
    ['onCreate', {}],
    ['onApply', { allianceID, apply_id: 0 }],
  ] as const) {
    guild.setBaseInfo();
    const popup = instantiate(door);
    showScene(popup, tipLayers());
    popup.getComponent(guildapplyview)!.show();
    await client.ask(() => {});
    await client.settle();
    await client.ask(() => client.servers.control.push('newcomer', 'Alliance', message, data));
  }
  expect(entered).toEqual([
    [SYS_VIEW_ENUM.GUILD, true],
    [SYS_VIEW_ENUM.GUILD, true],
  ]);
});
