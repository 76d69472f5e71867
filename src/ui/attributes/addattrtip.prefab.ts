import { part } from '#engine/prefab';
import { addattrtip } from '#ui/attributes/addattrtip';
import { attributePopup } from '#ui/attributes/attributepopup';

export default () => attributePopup('addattrtip', part(addattrtip));
