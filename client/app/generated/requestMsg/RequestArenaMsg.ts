/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

export class RequestArenaActivity extends request('ArenaActivity') {}
export class RequestSelectBattle extends request('SelectBattle') {}
export class RequestChallenge extends request('Challenge') {}
export class RequestBuyNumber extends request('BuyNumber') {}
export class RequestGuessUnexpectedArena extends request('GuessUnexpectedArena') {}
