/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

export class RequestBanditInfo extends request('BanditInfo') {}
export class RequestBanditJoin extends request('BanditJoin') {}
export class RequestBanditHeroCacel extends request('BanditHeroCacel') {}
export class RequestBanditTakeReward extends request('BanditTakeReward') {}
export class RequestBanditTeam extends request('BanditTeam') {}
export class RequestBanditPublish extends request('BanditPublish') {}
