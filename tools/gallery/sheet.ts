/*
 * Lays out objects in rows for the gallery pages. sheetOf() creates each address's object, asks
 * filledBy() how much room it really takes, and breaks the row when the next cell would pass the
 * width. The packages must be loaded before; addresses that yield no object are left out.
 */
import { Com } from '#platform/ui/Com';
import { List } from '#platform/ui/list/List';
import type { Obj } from '#platform/ui/Obj';
import { Text } from '#platform/ui/text/Text';
import { UIPackage } from '#platform/ui/UIPackage';

const GAP = 24;
const CAPTION = 30;
/** Full screens are shown smaller. */
const LARGEST = 340;

/** Components and pictures beside each other, each under its name. */
export function sheetOf(addresses: readonly string[], width: number): Com {
    const sheet = new Com();
    let [x, y, lineHeight] = [GAP, GAP, 0];
    for (const address of addresses) {
        const shown = UIPackage.create(address);
        if (!shown) continue;
        // Only what is higher than 680 shrinks, to a height of 340: 1360 gives 0.25, while 680
        // stays as it is.
        const scale = shown.height > LARGEST * 2 ? LARGEST / shown.height : 1;
        const caption = new Text();
        caption.fontSize = 18;
        caption.color = 0xb4bac0;
        caption.text = address.slice(address.lastIndexOf('/') + 1);
        const filled = scale < 1 ? { left: 0, top: 0, right: shown.width, bottom: shown.height } : filledBy(shown);
        const cell = Math.max((filled.right - filled.left) * scale, caption.width);
        // The first cell of a row stays even if it is too wide, or it would leave an empty row
        // behind.
        if (x > GAP && x + cell > width - GAP) {
            x = GAP;
            y += lineHeight + GAP;
            lineHeight = 0;
        }
        sheet.addChild(caption).setPosition(x, y);
        // What sticks out to the left or top is made up for: with left at -50 and scale 1, the
        // object stands at x + 50.
        sheet.addChild(shown).setPosition(x - filled.left * scale, y + CAPTION - filled.top * scale);
        shown.setScale(scale);
        x += cell + GAP;
        lineHeight = Math.max(lineHeight, (filled.bottom - filled.top) * scale + CAPTION);
    }
    sheet.setSize(width, y + lineHeight + GAP);
    return sheet;
}

/** What an object and all that is shown in it fill, seen from its own corner: much on the map stands around a point. */
function filledBy(obj: Obj): { left: number; top: number; right: number; bottom: number } {
    const filled = { left: 0, top: 0, right: obj.width, bottom: obj.height };
    // A list counts with its own box, whatever its rows reach.
    if (!(obj instanceof Com) || obj instanceof List) return filled;
    for (let i = 0; i < obj.numChildren; i++) {
        const child = obj.getChildAt(i)!;
        if (!child.shown) continue;
        const inner = filledBy(child);
        const from = child.toOuter({ x: inner.left, y: inner.top });
        const to = child.toOuter({ x: inner.right, y: inner.bottom });
        // Both corners go into each bound, since a turned or mirrored child may swap them.
        filled.left = Math.min(filled.left, from.x, to.x);
        filled.top = Math.min(filled.top, from.y, to.y);
        filled.right = Math.max(filled.right, from.x, to.x);
        filled.bottom = Math.max(filled.bottom, from.y, to.y);
    }
    return filled;
}
