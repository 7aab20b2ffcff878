import type { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import type { Turn } from './Turn';

/** Shows the player how much there is to do somewhere. */
export function remind({ role }: Turn, type: CmdRemindType, number: number): void {
    if ((role.CmdRemind[type]?.number ?? 0) !== number) role.CmdRemind[type] = { cmdRemindType: type, number };
}
