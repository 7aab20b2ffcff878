import type { RefBase } from '#app/generated/refGen/RefBase';

/** Technologies that stand side by side. */
export interface TechRow {
    obj: number[];
    /** "无" without lines to the rows above. */
    lineType: '有' | '无';
}

/** A page of the tree: what others need stands above them. */
export function treeOf(type: number, ref: RefBase): TechRow[] {
    const ids = (ref.RefMgrtech.getTlRef('type', type) ?? []).map(({ resId }) => resId);
    const needed = (resId: number): number[] => {
        const { needPlayerTechLevel = [] } = ref.RefMgrtechLevel.getRef(['resId', 'level'], resId, 1) ?? {};
        return needPlayerTechLevel.map((need) => need.resId).filter((id) => ids.includes(id));
    };
    const depth = (resId: number): number => Math.max(0, ...needed(resId).map((id) => depth(id) + 1));
    const rows: TechRow[] = [];
    for (const id of ids) {
        const at = depth(id);
        (rows[at] ??= { obj: [], lineType: at ? '有' : '无' }).obj.push(id);
    }
    return rows;
}
