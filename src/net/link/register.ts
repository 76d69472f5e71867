import { ask } from '#data/ask';
import { socketmanager } from '#net/link/socketmanager';

ask.serverTime = () => socketmanager.instance.getNowServerTime();
