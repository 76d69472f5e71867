import { startGame } from '#channel/serverchoice';
import { SEX_TYPE } from '#data/commondefine';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { wallTime } from '#engine/time/scheduler';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import { randomName } from '#main/rolecreate/rolename';
import { httpproxy } from '#net/account/httpproxy';
import { logindata } from '#net/account/logindata';
import { Server } from '#net/link/csdefmanager';
import { dialogs } from '#net/link/dialogs';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const { LOGIN, ONHOOK } = SYS_VIEW_ENUM;

/**
 * Logs in and enters the game as this player automatically, also after a reload: `/?play=lin`. Creates the player if he
 * is new. With `&level=60&stage=30` the servers give him some of everything that the screens show. Resolves when the
 * idle map is shown for the first time.
 */
export function play(name: string): Promise<void> {
  const bus = eventmanager.getInstance();
  let startStage: typeof features.startStage | undefined;
  // The list of servers may come after the account.
  const start = (): void => {
    if (logindata.instance.getGameServerList().length) startGame();
    else wallTime.after(0.05, start);
  };
  // Tries again until the servers have created the role: the name may be taken.
  const create = (): void => {
    if (!playerdata.instance.isNewPlayer()) return;
    Server.Player.roleCreate(randomName(), 1, SEX_TYPE.BOY, name);
    wallTime.after(2, create);
  };
  bus.on('show_startentergame', start, play);
  // On a busy machine the servers may be slow, and nobody is there to press the button.
  const { ask } = dialogs;
  dialogs.ask = (question) => {
    if (question.text === text(200187)) wallTime.after(1, question.buttons[0].press);
    else ask(question);
  };
  return new Promise((resolve) => {
    bus.on(
      UI_EVT.CHANGE_VIEW,
      ({ sysData }) => {
        if (sysData.sysID === ONHOOK) {
          if (startStage) features.startStage = startStage;
          dialogs.ask = ask;
          resolve();
        }
        if (sysData.sysID !== LOGIN) return;
        logindata.instance.useAccount(name, name);
        httpproxy.instance.loginLoginServer();
      },
      play,
    );
    bus.on(
      UI_EVT.ADD_TIP,
      ({ rootPrefabPath }) => {
        if (rootPrefabPath !== 'prefab/rolecreatetip/rolecreatetip' || !playerdata.instance.isNewPlayer()) return;
        // Without the first battle, which would open before the idle map.
        startStage = features.startStage;
        features.startStage = () => false;
        create();
      },
      play,
    );
  });
}
