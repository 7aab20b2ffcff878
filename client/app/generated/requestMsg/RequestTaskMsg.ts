/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

/**
 * Collects the requests about tasks, among them bounty, daily, seven-day, military and piece
 * tasks. Asking for information and taking a reward are separate messages for plain tasks as well
 * as in the bounty and piece groups, so neither class can stand in for the other.
 */
export class RequestTaskBountyInfo extends request('TaskBountyInfo') {}
export class RequestTaskBountyRewardInfo extends request('TaskBountyRewardInfo') {}
export class RequestTaskBountyTakeReward extends request('TaskBountyTakeReward') {}
export class RequestTaskInfo extends request('TaskInfo') {}
export class RequestTaskTakeReward extends request('TaskTakeReward') {}
export class RequestTaskRoleDailyTake extends request('TaskRoleDailyTake') {}
export class RequestTaskSevenDayTake extends request('TaskSevenDayTake') {}
export class RequestTaskMilitaryInfo extends request('TaskMilitaryInfo') {}
export class RequestTaskPieceInfo extends request('TaskPieceInfo') {}
export class RequestTaskPieceComplete extends request('TaskPieceComplete') {}
export class RequestTaskTakePieceReward extends request('TaskTakePieceReward') {}
export class RequestTaskSevenDaGiftBuy extends request('TaskSevenDaGiftBuy') {}
