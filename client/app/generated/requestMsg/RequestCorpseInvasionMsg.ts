/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

/**
 * Gives the corpse invasion messages classes that callers can construct. The bodies are empty, so
 * whatever an instance can do comes from the base that request() returns for the given message
 * name.
 */
export class RequestCorpseInvasionHome extends request('CorpseInvasionHome') {}
export class RequestCorpseInvasionPurchase extends request('CorpseInvasionPurchase') {}
export class RequestCorpseInvasionReward extends request('CorpseInvasionReward') {}
export class RequestCorpseInvasionChallenge extends request('CorpseInvasionChallenge') {}
export class RequestCorpseInvasionChoice extends request('CorpseInvasionChoice') {}
export class RequestCorpseInvasionWatch extends request('CorpseInvasionWatch') {}
