import { specialStepPage } from '#equipment/special/specialsteppage';

export default () => specialStepPage('layer_specialequipstar', { top: 400318, isStar: true });
