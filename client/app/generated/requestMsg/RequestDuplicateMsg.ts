/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

/**
 * Lets callers name a duplicate message by class instead of by string; the classes differ only in
 * the name handed to request().
 */
export class RequestDuplicateInfo extends request('DuplicateInfo') {}
export class RequestDuplicateBoxReward extends request('DuplicateBoxReward') {}
export class RequestDuplicateSectionReward extends request('DuplicateSectionReward') {}
export class RequestDuplicateBattle extends request('DuplicateBattle') {}
export class RequestDuplicateWatch extends request('DuplicateWatch') {}
