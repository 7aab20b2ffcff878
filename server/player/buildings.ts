import type { CmdBuilding } from '#protobuf/messages';
import { refuse } from '../Refusal';
import type { Turn } from '../Turn';

/** A building as it is when the player gets it: on a lot, or on none. */
export function addBuilding({ role, now }: Turn, resId: number, lot = 0): CmdBuilding {
    const times = { soldierProduceStartTime: 0, soldierProduceEndTime: 0, lastProduceTime: now, lastCollectTime: 0 };
    return (role.CmdBuilding[resId] = { resId, level: 1, star: 0, heroId: [], lot, number: 0, gold: '0', ...times });
}

/** A building as a reward; one that the player has changes nothing. */
export function winBuilding(turn: Turn, resId: number): void {
    if (!turn.ref.RefMgrbuilding.getRef('resId', resId)) refuse('notFound');
    if (!turn.role.CmdBuilding[resId]) addBuilding(turn, resId);
}
