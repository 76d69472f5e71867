/*
 * Builds the shared attribute popup, driven by the addattrtip part.
 */
import { part } from '#engine/prefab';
import { addattrtip } from '#ui/addattrtip';
import { attributePopup } from '#ui/attributepopup';

export default () => attributePopup('addattrtip', part(addattrtip));
