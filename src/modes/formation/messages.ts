import { battlemanager } from '#modes/formation/battlemanager';
import { handle } from '#net/link/csdefmanager';

handle({ Pet: { onQueryTeamAttr: ({ data }) => battlemanager.instance.setTeamAttr(data) } });
