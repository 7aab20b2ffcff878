/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

export class RequestBattleTest extends request('BattleTest') {}
export class RequestBattleBeatDrum extends request('BattleBeatDrum') {}
export class RequestBattleReport extends request('BattleReport') {}
export class RequestBattleGuide extends request('BattleGuide') {}
export class RequestBattleBandit extends request('BattleBandit') {}
export class RequestBattlePveTest extends request('BattlePveTest') {}
export class RequestBattleRank extends request('BattleRank') {}
export class RequestBattleReportInfo extends request('BattleReportInfo') {}
export class RequestBattleRoleTest extends request('BattleRoleTest') {}
