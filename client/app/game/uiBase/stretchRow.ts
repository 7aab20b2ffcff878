import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';

/** Rows of few lines look lost on a tall screen: they may grow by this share. */
const MOST = 1.35;

/** Lets the lines of a short list share the height of the screen. To be called where a row is drawn, with its usual height. */
export function stretchRow(
    list: List,
    row: Com,
    usual: number,
    lines = Math.ceil(list.itemCount / list.curLineItemCount),
): void {
    list.sharesHeight = true;
    const share = (list.height - list.lineGap * (lines - 1)) / lines;
    row.height = Math.round(Math.min(Math.max(share, usual), MOST * usual));
}
