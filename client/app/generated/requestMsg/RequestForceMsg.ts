/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

/**
 * Turns the force messages into constructible classes, from member lists and offices to city
 * rewards and produce orders. Each extends clause calls request() while the module loads, so the
 * bases exist before the first request is made. No class declares a constructor, so the arguments
 * given to new reach the base unchanged. The message name is a plain string and does not follow
 * when a class is renamed.
 */
export class RequestForceInfo extends request('ForceInfo') {}
export class RequestForceModifyNotice extends request('ForceModifyNotice') {}
export class RequestForceStorageInfo extends request('ForceStorageInfo') {}
export class RequestForceTakeTreasureReward extends request('ForceTakeTreasureReward') {}
export class RequestForceImpeachLeaderInfo extends request('ForceImpeachLeaderInfo') {}
export class RequestForceImpeachLeader extends request('ForceImpeachLeader') {}
export class RequestForceImpeachLeaderVote extends request('ForceImpeachLeaderVote') {}
export class RequestForceCommissionOfficial extends request('ForceCommissionOfficial') {}
export class RequestForceCancelOfficial extends request('ForceCancelOfficial') {}
export class RequestForceMemberList extends request('ForceMemberList') {}
export class RequestForceOfficerList extends request('ForceOfficerList') {}
export class RequestForceCastellanList extends request('ForceCastellanList') {}
export class RequestForceList extends request('ForceList') {}
export class RequestForceSetCityCastellan extends request('ForceSetCityCastellan') {}
export class RequestForcePlayingCity extends request('ForcePlayingCity') {}
export class RequestForceTakeRedPacket extends request('ForceTakeRedPacket') {}
export class RequestForceMailBattleInfo extends request('ForceMailBattleInfo') {}
export class RequestForcePublishProduceOrder extends request('ForcePublishProduceOrder') {}
export class RequestForceProduceOrderInfo extends request('ForceProduceOrderInfo') {}
export class RequestForceBuffInfo extends request('ForceBuffInfo') {}
export class RequestForceCityInfo extends request('ForceCityInfo') {}
export class RequestForceTakeCityReward extends request('ForceTakeCityReward') {}
/**
 * The message name begins with Scout here, so a search for the prefix RequestForce does not find
 * this class.
 */
export class RequestScoutForce extends request('ScoutForce') {}
