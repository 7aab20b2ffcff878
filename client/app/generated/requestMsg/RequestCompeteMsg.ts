/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

export class RequestCompeteIndex extends request('CompeteIndex') {}
export class RequestCompeteChallenge extends request('CompeteChallenge') {}
export class RequestCompeteBattle extends request('CompeteBattle') {}
export class RequestCompeteSweep extends request('CompeteSweep') {}
export class RequestCompeteReport extends request('CompeteReport') {}
export class RequestCompeteRefresh extends request('CompeteRefresh') {}
export class RequestCompeteBuy extends request('CompeteBuy') {}
