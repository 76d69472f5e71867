import { clientdb } from '#data/tables/clientdb';
import { instantiate } from '#engine/prefab';
import { altarview } from '#equipment/altar/altarview';
import altar from '#equipment/altar/altarview.prefab';
import { artifactmanager } from '#growth/souls/artifactmanager';
import { layer_artifactinfo } from '#growth/souls/screens/layer_artifactinfo';
import card from '#growth/souls/screens/layer_artifactinfo.prefab';
import { layer_artifactlistcell } from '#growth/souls/screens/layer_artifactlistcell';
import suit from '#growth/souls/screens/layer_artifactlistcell.prefab';
import { petmanager } from '#heroes/hero/petmanager';
import { funcsview } from '#heroes/raising/funcsview';
import heroScreen from '#heroes/raising/funcsview.prefab';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { board, layOut, type Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const souls = () => artifactmanager.instance.getArtifactList();
const free = () => artifactmanager.instance.getNorArtifactList();

export default {
  // The player of the samples hasn't reached the level that opens these pages.
  'prefab/team/layer_artifact'() {
    const root = instantiate(heroScreen);
    layOut(root);
    root.getComponent(funcsview)!.receive({}, SYS_VIEW_ENUM.ARTIFACT_GNIUS);
  },
  'prefab/altar/artifactremove'() {
    const root = instantiate(altar);
    layOut(root);
    root.getComponent(altarview)!.receive({ pageIdx: 3 });
  },
  'prefab/team/layer_artifactinfo': board(card, layer_artifactinfo, 1, [(one) => one.setData(souls()[0])]),
  'prefab/team/layer_artifactlistcell': board(
    suit,
    layer_artifactlistcell,
    1,
    [0, 4].map((i) => (cell) => cell.setData(clientdb.instance.rows('artifactsuit')[i], 1, () => {})),
  ),
  'prefab/team/artifactinfotip'() {
    const hero = petmanager.instance.getOnePosPet()!;
    tipsmanager.instance.showTip('prefab/team/artifactinfotip', { artifact: free()[0], hero });
  },
  'prefab/tips/artifactuplvtip': () => tipsmanager.instance.showArtifactUpLvTip(souls()[2].getID()),
} satisfies Samples;
