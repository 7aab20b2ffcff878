import type { CmdSoldierTech } from '#protobuf/messages';
import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';

/** What has to be studied for the next level, and how likely it then is; nothing at the highest level. */
export function nextStep({ resId, level }: CmdSoldierTech, ref: RefBase): RefRows['soldierTech'] | undefined {
    const row = (at: number) => ref.RefMgrsoldierTech.getRef(['resId', 'level'], resId, at);
    return row(level + 1) && row(level);
}

/** The chance of the next try, in thousandths. */
export const chanceOf = ({ addPro }: CmdSoldierTech, { pro }: RefRows['soldierTech']): number =>
    Math.min(pro + addPro, 1000);
