import type { Com } from '#platform/ui/Com';

export interface Ranked {
    index?: number;
    roleId?: number;
    avatar?: string;
    name?: string;
    force?: number;
    /** In rankings of heroes. */
    heroId?: number;
}

/** Draws who holds a place in a ranking on a row made by `RankRow`; what he has achieved is left to the caller. */
export function drawRankRow(
    row: Com,
    { index = 0, avatar, name = '', force = 0 }: Ranked,
    names = { place: '文本_排名', name: '文本_名称' },
): void {
    row.setSelectedIndex('排名', Math.min(Math.max(index, 1), 4) - 1);
    row.tm(names.place).text = String(index);
    row.tm(names.name).text = name;
    // Heroes, too, have rankings, and some players are alone there.
    row.tmone('com_item_player')?.updateByCmdX({ avatar });
    row.tmone('组件_阵营_icon')?.updateByRefId(force);
}
