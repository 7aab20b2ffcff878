import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';

type Effect = RefRows['skillEffect'];

/** A skill at one level, with all that it does. */
export interface KnownSkill extends Readonly<RefRows['skill']> {
    readonly effects: readonly Effect[];
    /** How well it is learned, up to 1: the first levels matter most. */
    readonly mastery: number;
}

const known = new WeakMap<RefBase, Map<number, KnownSkill>>();

/** A row of `skill` with its rows of `skillEffect`. */
export function knownSkill(ref: RefBase, resId: number): KnownSkill {
    let skills = known.get(ref);
    if (!skills) known.set(ref, (skills = new Map()));
    let skill = skills.get(resId);
    if (!skill) skills.set(resId, (skill = read(ref, resId)));
    return skill;
}

function read(ref: RefBase, resId: number): KnownSkill {
    const row = ref.RefMgrskill.getRef('resId', resId);
    if (!row) throw new Error(`no skill ${resId}`);
    const effects: Effect[] = [];
    for (let i = 1, next: Effect | undefined; (next = ref.RefMgrskillEffect.getRef('id', 100 * resId + i)); i++) {
        effects.push(next);
    }
    const top = ref.RefMgrskill.getTlRef('commonId', row.commonId)!.at(-1)!.resId;
    return { ...row, effects, mastery: 0.5 + Math.sqrt((resId - row.commonId) / (top - row.commonId)) / 2 };
}
