/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

/**
 * Defines the item requests on bases chosen by message name. Plain use, use in the guide and use
 * of all are separate classes, so the class decides which message is meant.
 */
export class RequestItemUse extends request('ItemUse') {}
export class RequestItemSend extends request('ItemSend') {}
export class RequestItemGuideUse extends request('ItemGuideUse') {}
export class RequestItemUseAll extends request('ItemUseAll') {}
export class RequestItemBoxInfo extends request('ItemBoxInfo') {}
export class RequestItemTakePointReward extends request('ItemTakePointReward') {}
export class RequestItemOpenBox extends request('ItemOpenBox') {}
