import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';
import type { CmdCityBuildLevel } from '#protobuf/messages';

/** What the next level of something that is built in a city takes; nothing at the highest. */
export const workToNext = ({ resId, level }: Pick<CmdCityBuildLevel, 'resId' | 'level'>, ref: RefBase) =>
    ref.RefMgrcityBuildLevel.getRef(['resId', 'level'], resId, level + 1)?.exp;

/** How far it is after some more work. */
export function addWork(old: CmdCityBuildLevel, done: number, ref: RefBase): CmdCityBuildLevel {
    let { level, exp } = old;
    exp += done;
    for (let need = workToNext(old, ref); need !== undefined && exp >= need;) {
        exp -= need;
        need = workToNext({ resId: old.resId, level: ++level }, ref);
    }
    return { resId: old.resId, level, exp: workToNext({ resId: old.resId, level }, ref) === undefined ? 0 : exp };
}

/** What all that is built in a city raises something by, in thousandths. */
export function builtFor(
    key: RefRows['cityBuildEffect']['key'],
    built: readonly Pick<CmdCityBuildLevel, 'resId' | 'level'>[],
    { RefMgrcityBuildEffect, RefMgrcityBuildLevel }: Pick<RefBase, 'RefMgrcityBuildEffect' | 'RefMgrcityBuildLevel'>,
): number {
    const { id } = RefMgrcityBuildEffect.getRef('key', key)!;
    return built
        .flatMap(({ resId, level }) => RefMgrcityBuildLevel.getRef(['resId', 'level'], resId, level)?.effect ?? [])
        .reduce((sum, { type, number = 0 }) => sum + (type === id ? number : 0), 0);
}
