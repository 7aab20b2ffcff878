/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

/**
 * Defines the requests for raising the quality of equipment, strengthening it and refining it.
 * Ordinary and high refining are told apart by the class: refining, saving and giving up exist
 * once for either kind, while the lock has a single class.
 */
export class RequestEquipQualityUp extends request('EquipQualityUp') {}
export class RequestEquipQualityUpSpeedUp extends request('EquipQualityUpSpeedUp') {}
export class RequestEquipQualityUpComplete extends request('EquipQualityUpComplete') {}
export class RequestEquipStrengthen extends request('EquipStrengthen') {}
export class RequestEquipRefine extends request('EquipRefine') {}
export class RequestEquipRefineSave extends request('EquipRefineSave') {}
export class RequestEquipHighRefine extends request('EquipHighRefine') {}
export class RequestEquipHighRefineSave extends request('EquipHighRefineSave') {}
export class RequestEquipRefineGiveUp extends request('EquipRefineGiveUp') {}
export class RequestEquipHighRefineGiveUp extends request('EquipHighRefineGiveUp') {}
export class RequestEquipRefineLock extends request('EquipRefineLock') {}
