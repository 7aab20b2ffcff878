/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

export class RequestAchievementInfo extends request('AchievementInfo') {}
export class RequestAchievementReward extends request('AchievementReward') {}
export class RequestAchievementRank extends request('AchievementRank') {}
export class RequestAchievementActiveReward extends request('AchievementActiveReward') {}
