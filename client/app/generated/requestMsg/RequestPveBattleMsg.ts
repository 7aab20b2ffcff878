/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

/**
 * Holds the requests of the PvE battle, among them attacks, weapons, produce and purchases. None
 * adds code of its own; the literal passed to request() decides what a class stands for, so two
 * classes with the same literal would mean the same message.
 */
export class RequestPveInfo extends request('PveInfo') {}
export class RequestPveFromationUp extends request('PveFromationUp') {}
export class RequestPveFromationDown extends request('PveFromationDown') {}
export class RequestPveAttack extends request('PveAttack') {}
export class RequestPveWeaponLevelUp extends request('PveWeaponLevelUp') {}
export class RequestPveOpenAutoAttack extends request('PveOpenAutoAttack') {}
export class RequestPveOutBattle extends request('PveOutBattle') {}
export class RequestPveProduceInfo extends request('PveProduceInfo') {}
export class RequestPveProduceCollect extends request('PveProduceCollect') {}
export class RequestPveBuyItem extends request('PveBuyItem') {}
export class RequestPveWeaponInfo extends request('PveWeaponInfo') {}
