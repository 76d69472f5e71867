import { sdkmanager } from '#channel/sdkmanager';
import { clientdb } from '#data/tables/clientdb';
import { features } from '#main/features';
import { logindata } from '#net/account/logindata';
import { chatmanager } from '#social/chat/chatmanager';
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
sdkmanager.instance.links.push(chat);
clientdb.instance.links.push((foreground) => chat.setForeground(foreground));
