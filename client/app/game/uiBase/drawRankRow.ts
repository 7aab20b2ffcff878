import type { Com } from '#platform/ui/Com';

interface Ranked {
    index?: number;
    avatar?: string;
    name?: string;
    force?: number;
}

/** Draws a player's place in a ranking, with what he has achieved, on a row made by `RankRow`. */
export function drawRankRow(row: Com, { index = 0, avatar, name = '', force = 0 }: Ranked, achieved: number): void {
    row.setSelectedPage('名次', index > 3 ? '其他' : String(index));
    row.tm('text_index').text = String(index);
    row.tm('com_head').updateByCmdX({ avatar });
    row.tm('com_force').updateByRefId(force);
    row.tm('text_name').text = name;
    row.tm('text_kill').text = String(achieved);
}
