/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

/**
 * Declares the requests about the player's role, from registering, login and entering to name,
 * avatar, force and military privileges. The classes carry no order among themselves; whoever
 * sends them has to keep it.
 */
export class RequestRoleRegister extends request('RoleRegister') {}
export class RequestRoleLogin extends request('RoleLogin') {}
/**
 * CacheMgr takes the lists in a response named CmdRoleEnterRspMsg as complete and drops the
 * records they lack.
 */
export class RequestRoleEnter extends request('RoleEnter') {}
export class RequestRoleChangeName extends request('RoleChangeName') {}
export class RequestRoleChangeAvatar extends request('RoleChangeAvatar') {}
export class RequestRoleActiveMilitary extends request('RoleActiveMilitary') {}
export class RequestRoleInfo extends request('RoleInfo') {}
export class RequestRoleRandomName extends request('RoleRandomName') {}
export class RequestRoleAutoProduce extends request('RoleAutoProduce') {}
export class RequestRoleActiveMilitaryPrivilege extends request('RoleActiveMilitaryPrivilege') {}
export class RequestRoleGoldTips extends request('RoleGoldTips') {}
export class RequestRoleSelectForce extends request('RoleSelectForce') {}
export class RequestRoleBuilding extends request('RoleBuilding') {}
