/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

export class RequestSystemSyncTime extends request('SystemSyncTime') {}
export class RequestSystemGm extends request('SystemGm') {}
export class RequestSystemResourceConfig extends request('SystemResourceConfig') {}
