import { specialStepPage } from '#equipment/special/specialsteppage';

export default () => specialStepPage('layer_specialequipupgrade', { top: 400310 });
