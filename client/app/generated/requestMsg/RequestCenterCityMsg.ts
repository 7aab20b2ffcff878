/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

export class RequestCenterCityInfo extends request('CenterCityInfo') {}
export class RequestCenterCityRank extends request('CenterCityRank') {}
export class RequestCenterCityLastRank extends request('CenterCityLastRank') {}
export class RequestCenterCityTakeDailyReward extends request('CenterCityTakeDailyReward') {}
export class RequestCenterCityTaskInfo extends request('CenterCityTaskInfo') {}
export class RequestCenterCityTakeTaskReward extends request('CenterCityTakeTaskReward') {}
