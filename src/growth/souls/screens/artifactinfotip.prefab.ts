import { node, part } from '#engine/prefab';
import { artifactinfotip } from '#growth/souls/screens/artifactinfotip';

export default () => node('artifactinfotip', { with: part(artifactinfotip) }, node('node_cards'));
