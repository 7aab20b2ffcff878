import type { MapPoint } from '#app/game/model/world/tileRules';
import { Com } from '#platform/ui/Com';
import { Picture } from '#platform/ui/Picture';
import { UIPackage } from '#platform/ui/UIPackage';

/** Of the points along a way, every third has a dot. */
const EVERY = 3;

/** Dots along a way. All show the same picture, so they are drawn at once. */
export function dottedLine(points: readonly MapPoint[], color: number): Com {
    const line = new Com();
    line.touchable = false;
    const frame = UIPackage.frame('ui://行军队列/路点');
    for (let i = 0; i < points.length; i += EVERY) {
        const dot = new Picture();
        dot.frame = frame;
        dot.setSize(16, 12);
        dot.color = color;
        dot.setPivot(0.5, 0.5, true).setPosition(points[i]!.x, points[i]!.y).toParent(line);
    }
    return line;
}
