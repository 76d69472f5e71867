import { landDrawing } from '#art/lands/lands';
import { addPictures } from '#art/picture';
import { blows } from './blows';
import { drops } from './drops';
import { hud } from './hud';
import { jars } from './jars';
import { markDrawing, splashes } from './marks';
import { pick } from './pick';
import { states } from './states';

addPictures(landDrawing);
/** Pictures of battles, and of the fight on the idle map. */
addPictures((path) => {
  const cut = path.indexOf('/');
  const name = path.slice(cut + 1);
  switch (path.slice(0, cut)) {
    case 'blow':
      return blows[name];
    case 'drop':
      return drops[name];
    case 'hud':
      return hud[name];
    case 'jar':
      return jars[name];
    case 'pick':
      return pick[name];
    case 'mark':
      return markDrawing(name);
    case 'splash':
      return splashes[Number(name)];
    case 'state':
      return states[name];
  }
});
