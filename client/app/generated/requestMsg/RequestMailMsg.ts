/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

/**
 * Supplies the mail requests; MailTakeReward and MailTakeRewardAll are separate messages, told
 * apart by the class that is constructed.
 */
export class RequestMailList extends request('MailList') {}
export class RequestMailRead extends request('MailRead') {}
export class RequestMailDelete extends request('MailDelete') {}
export class RequestMailTakeReward extends request('MailTakeReward') {}
export class RequestMailTakeRewardAll extends request('MailTakeRewardAll') {}
