import { refuse } from './Refusal';
import type { Turn } from './Turn';

/** A player has one piece of each kind: a better one takes its place, and keeps what was done to it. */
export function winEquip({ role, ref }: Turn, resId: number): void {
    const { commonId, quality } = ref.RefMgrequip.getRef('resId', resId) ?? refuse('没有找到该对象');
    const own = role.CmdEquip[commonId];
    if (own && own.quality >= quality) return;
    role.CmdEquip[commonId] = {
        ...{ commonId, qualityProgress: 0, level: 0, levelProgress: 0, heroId: 0, isQualityUp: false },
        ...{ tlCmdEquipRefine: [], addPro: 0, ...own },
        ...{ quality, resId },
    };
}
