import type { Insets } from '#platform/stage/StageHost';
import { Button } from '#platform/ui/Button';
import { Com } from '#platform/ui/Com';
import { List } from '#platform/ui/list/List';
import { Loader } from '#platform/ui/Loader';
import type { Obj } from '#platform/ui/Obj';
import { Picture } from '#platform/ui/Picture';
import { Shape } from '#platform/ui/Shape';

/** So much larger than laid out a ground is. */
const GROWN = 'grownToGlass';
/** Some of a component's grounds are. */
const REACHES = 'reachesGlass';
const EDGES = ['top', 'right', 'bottom', 'left'] as const;
const NOTHING: Insets = { top: 0, right: 0, bottom: 0, left: 0 };

/**
 * What is tapped or read ends before the phone's notch and home bar, the grounds behind it run on `by` so many pixels: that
 * of a page, of a bar with buttons, of a tab. To be called again when pages or sizes have changed.
 */
export function groundsToGlass(com: Com, by: Insets): void {
    const reaches = EDGES.some((edge) => by[edge] > 0);
    // Most parts lie elsewhere, and most windows have no such edges.
    if (!reaches && !com.getUserData(REACHES)) return;
    com.setUserData(REACHES, reaches);
    for (let i = 0; i < com.numChildren; i++) {
        const kid = com.getChildAt(i)!;
        const isGround = kid instanceof Picture || kid instanceof Shape || kid instanceof Loader;
        const isPart = !isGround && kid instanceof Com && !(kid instanceof Button || kid instanceof List);
        if (!isGround && !isPart) continue;
        const before: Insets = kid.getUserData(GROWN) ?? NOTHING;
        const now = reachOf(kid, before, com, by);
        if (isPart) groundsToGlass(kid, now);
        else if (EDGES.some((edge) => now[edge] !== before[edge])) {
            kid.setUserData(GROWN, now);
            kid.setPosition(kid.x + before.left - now.left, kid.y + before.top - now.top);
            kid.setSize(
                kid.width + now.left + now.right - before.left - before.right,
                kid.height + now.top + now.bottom - before.top - before.bottom,
            );
        }
    }
}

/** Only what is as wide as the component reaches further; up and down where it lies at that edge. */
function reachOf(kid: Obj, grown: Insets, { width, height }: Com, by: Insets): Insets {
    if (kid.width - grown.left - grown.right < width - 1) return NOTHING;
    const isFirst = kid.y + grown.top <= 1;
    const isLast = kid.y + kid.height - grown.bottom >= height - 1;
    return isFirst || isLast ? { ...by, top: isFirst ? by.top : 0, bottom: isLast ? by.bottom : 0 } : NOTHING;
}
