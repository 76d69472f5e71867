import { logindata } from '#net/account/logindata';
import { handle } from '#net/link/csdefmanager';

handle({
  Player: {
    onSetRoleDB: ({ data }) => logindata.instance.updateRole(data),
    onUpdateRoleDB: ({ data }) => logindata.instance.updateRole(data),
  },
});
