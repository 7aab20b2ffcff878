/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

/**
 * Names the messages of the world map: cities, marches, dashes and retreats, resources and
 * monsters. A class is handed over as a value, for example to ask(), which constructs it with the
 * fields, the asking object and a callback for the reply. The subclasses inherit that constructor,
 * so a change to its parameters in the base reaches all of them at once.
 */
export class RequestWorldCityList extends request('WorldCityList') {}
export class RequestWorldMarchList extends request('WorldMarchList') {}
export class RequestWorldMarch extends request('WorldMarch') {}
export class RequestWorldMarchSpeed extends request('WorldMarchSpeed') {}
export class RequestWorldMarchEnd extends request('WorldMarchEnd') {}
export class RequestWorldReachableCityList extends request('WorldReachableCityList') {}
export class RequestWorldMarchFormationList extends request('WorldMarchFormationList') {}
/**
 * A dash and a retreat each come with a second class that asks for a list of cities, so the list
 * and the move itself are separate requests.
 */
export class RequestWorldHeroDash extends request('WorldHeroDash') {}
export class RequestWorldDashCityList extends request('WorldDashCityList') {}
export class RequestWorldHeroRetreat extends request('WorldHeroRetreat') {}
export class RequestWorldRetreatCityList extends request('WorldRetreatCityList') {}
export class RequestWorldResourceCapture extends request('WorldResourceCapture') {}
export class RequestWorldResourceCollect extends request('WorldResourceCollect') {}
export class RequestWorldResourceAction extends request('WorldResourceAction') {}
export class RequestWorldResourceSpeedUp extends request('WorldResourceSpeedUp') {}
export class RequestWorldResourceComplete extends request('WorldResourceComplete') {}
export class RequestWorldResourceRemove extends request('WorldResourceRemove') {}
export class RequestWorldZombieCityList extends request('WorldZombieCityList') {}
export class RequestWorldCityInfo extends request('WorldCityInfo') {}
export class RequestWorldOccupyNpc extends request('WorldOccupyNpc') {}
export class RequestWorldMonsterInvasion extends request('WorldMonsterInvasion') {}
export class RequestWorldClearMonster extends request('WorldClearMonster') {}
export class RequestWorldMonsterReward extends request('WorldMonsterReward') {}
export class RequestWorldSelectMonsterBattle extends request('WorldSelectMonsterBattle') {}
