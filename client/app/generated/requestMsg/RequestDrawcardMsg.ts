/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

/**
 * Pairs the messages for drawing cards, for the guided draws and for the chip system with one
 * class each. The string given to request() selects the message; the class name is not passed on.
 */
export class RequestDrawcardBaseInfo extends request('DrawcardBaseInfo') {}
export class RequestDrawcardAction extends request('DrawcardAction') {}
export class RequestDrawcardGuideInfo extends request('DrawcardGuideInfo') {}
export class RequestDrawcardGuideAction extends request('DrawcardGuideAction') {}
export class RequestDrawcardGuideReward extends request('DrawcardGuideReward') {}
export class RequestChipSystemInfo extends request('ChipSystemInfo') {}
export class RequestChipSystemDraw extends request('ChipSystemDraw') {}
