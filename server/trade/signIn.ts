import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import type { CmdGoods } from '#protobuf/messages';
import { editionRows } from '../editions';
import { grant } from '../player/goods';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import type { Turn } from '../Turn';

/* Something for coming, once a day. Whoever misses a day goes on where he was. */

const rowsOf = (turn: Turn) => editionRows(turn, 'signAct', 'daily_sign');

/** The day of the track on which the player stands; after the last one it begins anew. */
export function signInfo(turn: Turn): { id: number; canReceive: boolean } {
    const { id, day } = turn.role.signIn;
    const canReceive = turn.day > day;
    return { id: canReceive ? (id % rowsOf(turn).length) + 1 : id, canReceive };
}

export function signIn(turn: Turn): CmdGoods[] {
    const { id, canReceive } = signInfo(turn);
    if (!canReceive) refuse('alreadyTaken');
    turn.role.signIn = { id, day: turn.day };
    return grant(turn, rowsOf(turn).find((row) => row.id === id)!.rewards);
}

export const remindOfSignIn = (turn: Turn): void => remind(turn, CmdRemindType.sign, Number(signInfo(turn).canReceive));
