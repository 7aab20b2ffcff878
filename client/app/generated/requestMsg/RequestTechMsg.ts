/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

/**
 * Binds the technology messages, from levelling up and speeding up to the reward, to classes
 * without members of their own.
 */
export class RequestTechInfo extends request('TechInfo') {}
export class RequestTechLevelUp extends request('TechLevelUp') {}
export class RequestTechSpeedUp extends request('TechSpeedUp') {}
export class RequestTechUseDiamondSpeedUp extends request('TechUseDiamondSpeedUp') {}
export class RequestTechLevelUpComplete extends request('TechLevelUpComplete') {}
export class RequestTechTakeReward extends request('TechTakeReward') {}
/**
 * This message and the next have names without the Tech prefix, though they share the module.
 */
export class RequestBiochemistryResearchAsk extends request('BiochemistryResearchAsk') {}
export class RequestBiochemistryResearchHelp extends request('BiochemistryResearchHelp') {}
