import { adsmanager } from '#main/adverts/adsmanager';
import { features } from '#main/features';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const ads = adsmanager.instance;
const { ADREWARD } = SYS_VIEW_ENUM;

features.adWaits = (point) => ads.isOpenAds(point) && ads.leftAt(point) > 0 && !ads.waitAt(point);
systemmanager.instance.setOpenRule(ADREWARD, () => ads.isOpenAds());
systemmanager.instance.addRedPoint(ADREWARD, () => ads.isRedPoint());
