import { node, part } from '#engine/prefab';
import { artifactinfotip } from '#growth/souls/artifactinfotip';

export default () => node('artifactinfotip', { with: part(artifactinfotip) }, node('node_cards'));
