/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

export class RequestChipEquipment extends request('ChipEquipment') {}
export class RequestChipClear extends request('ChipClear') {}
export class RequestChipLevelUp extends request('ChipLevelUp') {}
export class RequestChipDecompose extends request('ChipDecompose') {}
