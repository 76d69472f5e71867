import { part } from '#engine/prefab';
import { attrfulltip } from '#ui/attributes/attrfulltip';
import { attributePopup } from '#ui/attributes/attributepopup';

export default () => attributePopup('attrfulltip', part(attrfulltip));
