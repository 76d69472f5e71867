import { ask } from '#data/ask';
import { csdefmanager } from '#net/link/csdefmanager';
import { socketmanager } from '#net/link/socketmanager';

ask.serverTime = () => socketmanager.instance.getNowServerTime();
ask.droppedRequests = () => csdefmanager.instance.dropped;
