import { sdkmanager } from '#channel/sdkmanager';
import { clientdb } from '#data/tables/clientdb';
import { features } from '#main/features';
import { logindata } from '#net/account/logindata';
import { chatmanager } from '#social/chat/chatmanager';
import { crossserversmanager } from '#social/chat/crossserversmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

const chat = chatmanager.instance;

features.chat = {
  open: () => tipsmanager.instance.showTip('prefab/chat/chattip'),
  isUnread: () => chat.isMsgUnread(),
};
features.entered.push(() => {
  if (sdkmanager.instance.getIsAudit()) return;
  chat.setServer(logindata.instance.chat_svr_url);
  chat.connect();
});
for (const talk of [chat, crossserversmanager.instance]) {
  sdkmanager.instance.links.push(talk);
  clientdb.instance.links.push((foreground) => talk.setForeground(foreground));
}
