import { guidemanager } from '#main/guide/guidemanager';
import { handle } from '#net/link/csdefmanager';

handle({
  Guide: {
    onSetGuide: ({ data }) => guidemanager.instance.setGuideDB(data),
  },
});
