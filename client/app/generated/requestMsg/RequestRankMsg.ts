/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

/**
 * Makes the ranking messages available as classes, so that a ranking is picked by the class that
 * is constructed. Duplicates have two of them, one being for chapters.
 */
export class RequestRankBountyLevel extends request('RankBountyLevel') {}
export class RequestRankRole extends request('RankRole') {}
export class RequestRankHero extends request('RankHero') {}
export class RequestRankKill extends request('RankKill') {}
export class RequestRankBuildValue extends request('RankBuildValue') {}
export class RequestRankRoleProduce extends request('RankRoleProduce') {}
export class RequestRankPve extends request('RankPve') {}
export class RequestRankCorpseInvasion extends request('RankCorpseInvasion') {}
export class RequestRankDuplicate extends request('RankDuplicate') {}
export class RequestRankDuplicateChapter extends request('RankDuplicateChapter') {}
export class RequestRankRolePower extends request('RankRolePower') {}
/**
 * The only message here whose name lacks the Rank prefix, so a search for RequestRank passes it
 * over.
 */
export class RequestFabulouslyRich extends request('FabulouslyRich') {}
