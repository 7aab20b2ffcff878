/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

/**
 * Covers the messages around recharging: daily and first recharges, the fund, the cards, the gifts
 * and the emperor equipment. Asking for information and taking what is due are separate messages
 * in most of these groups, so one class reads the state and another one claims. The classes hold
 * no rules about when a claim is allowed; they only tie a name to the base that request() returns.
 */
export class RequestRechargeDailyInfo extends request('RechargeDailyInfo') {}
export class RequestRechargeDailyReward extends request('RechargeDailyReward') {}
export class RequestRechargeFundInfo extends request('RechargeFundInfo') {}
export class RequestRechargeFundBuy extends request('RechargeFundBuy') {}
export class RequestRechargeFundReward extends request('RechargeFundReward') {}
export class RequestRechargeFirstInfo extends request('RechargeFirstInfo') {}
export class RequestRechargeFirstReward extends request('RechargeFirstReward') {}
export class RequestRechargeFirstFinishReward extends request('RechargeFirstFinishReward') {}
/**
 * Unlike the month card and the permanent card, the week card has no reward class beside its
 * information.
 */
export class RequestRechargeWeekCardInfo extends request('RechargeWeekCardInfo') {}
export class RequestRechargeMonthCardInfo extends request('RechargeMonthCardInfo') {}
export class RequestRechargeMonthCardReward extends request('RechargeMonthCardReward') {}
export class RequestRechargePermanentCardInfo extends request('RechargePermanentCardInfo') {}
export class RequestRechargePermanentCardActive extends request('RechargePermanentCardActive') {}
export class RequestRechargePermanentCardReward extends request('RechargePermanentCardReward') {}
export class RequestRechargeValueGiftInfo extends request('RechargeValueGiftInfo') {}
export class RequestRechargeTriggerGiftInfo extends request('RechargeTriggerGiftInfo') {}
export class RequestRechargeContinuityGiftInfo extends request('RechargeContinuityGiftInfo') {}
export class RequestRechargeContinuityGiftReward extends request('RechargeContinuityGiftReward') {}
export class RequestRechargeContinuityGiftFinishReward extends request('RechargeContinuityGiftFinishReward') {}
export class RequestRechargePayInfo extends request('RechargePayInfo') {}
/**
 * Belongs to the same trigger gift as the Info class further up, though other messages stand
 * between them.
 */
export class RequestRechargeTriggerGiftReceive extends request('RechargeTriggerGiftReceive') {}
export class RequestRechargeEmperorEquipInfo extends request('RechargeEmperorEquipInfo') {}
export class RequestRechargeEmperorEquipReceiveAward extends request('RechargeEmperorEquipReceiveAward') {}
