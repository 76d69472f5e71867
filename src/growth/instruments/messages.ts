import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { showResults } from '#growth/instruments/draws/draw';
import { faqimanager } from '#growth/instruments/faqimanager';
import { grew } from '#heroes/power/grew';
import { handle } from '#net/link/csdefmanager';
import type { Messages } from '#net/link/protocol';
import { rewards } from '#ui/popups/passon';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** Plans have changed; an instrument has left its slot. */
    FQ_STATE_UPDATE: [];
    FQ_STARUP_UPDATE: [Messages['Faqi']['onStarUpSucc']['data']];
    FQ_DRAW: [Messages['Faqi']['onGachaPull']['data']];
  }
}

const instruments = faqimanager.instance;
const bus = eventmanager.getInstance();

handle({
  Faqi: {
    onLoad: ({ data }) => instruments.onInit(data),
    onUpdate({ data }) {
      const { isTakenDown, isPoolRisen } = instruments.onUpdate(data);
      if (isTakenDown) bus.emit(NET_EVT.FQ_POS_UPDATE);
      if (data.plans) bus.emit(NET_EVT.FQ_STATE_UPDATE);
      if (data.currPlanId !== undefined) bus.emit(UI_EVT.FAQI_SELINDEX_UPDATE);
      if (isPoolRisen) bus.emit(UI_EVT.FAQI_CARDPOOLLV_UPDATE);
      systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.FAQI);
    },
    onStarUpSucc: ({ data }) => grew(null, NET_EVT.FQ_STARUP_UPDATE, data),
    onGachaPull({ data }) {
      bus.emit(NET_EVT.FQ_DRAW, data);
      showResults(data);
    },
    onTakeNextGuideReward: rewards(NET_EVT.FQ_GET_GUIDE_REWARD),
    onTakeGachaExtReward: rewards(NET_EVT.FQ_GET_CARDPOOL_ACTREWARD),
  },
});
