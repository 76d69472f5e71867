/*
 * Builds the shared attribute popup, driven by the attrfulltip part.
 */
import { part } from '#engine/prefab';
import { attrfulltip } from '#ui/attrfulltip';
import { attributePopup } from '#ui/attributepopup';

export default () => attributePopup('attrfulltip', part(attrfulltip));
