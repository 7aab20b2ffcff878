import type { CmdMarch } from '#protobuf/messages';
import { Com } from '#platform/ui/Com';
import { Picture } from '#platform/ui/Picture';
import { UIPackage } from '#platform/ui/UIPackage';
import type { MarchRoads } from './MarchRoads';

/** Of the points along a road, every third has a dot. */
const EVERY = 3;
/** By force. */
const COLORS = [0, 0x8fd16a, 0x74b4f0, 0xf0705c];

/** Dotted lines along the roads that the player's heroes still have before them. */
export class RoadDots {
    private readonly roads = new Map<string, Com>();

    constructor(
        private readonly layer: Com,
        private readonly ways: MarchRoads,
    ) {}

    /** Heroes on one road share its dots, whichever way they go. */
    show(marches: readonly CmdMarch[]): void {
        const wanted = new Map<string, { from: number; to: number; force: number }>();
        for (const { tlCityId, cmdMarchNode, forceId: force } of marches) {
            if (!cmdMarchNode) continue;
            const first = Math.max(tlCityId.indexOf(cmdMarchNode.toCityId), 1);
            for (let i = first; i < tlCityId.length; i++) {
                const [from, to] = [tlCityId[i - 1]!, tlCityId[i]!];
                wanted.set(`${Math.min(from, to)}_${Math.max(from, to)}`, { from, to, force });
            }
        }
        for (const [key, dots] of this.roads) {
            if (wanted.has(key)) continue;
            dots.destroy();
            this.roads.delete(key);
        }
        for (const [key, { from, to, force }] of wanted) {
            if (!this.roads.has(key)) this.roads.set(key, this.draw(from, to, force));
        }
    }

    /** All dots of a road show the same picture, so they are drawn at once. */
    private draw(from: number, to: number, force: number): Com {
        const dots = new Com();
        dots.touchable = false;
        const frame = UIPackage.frame('ui://行军队列/路点');
        const points = this.ways.get(from, to);
        for (let i = 0; i < points.length; i += EVERY) {
            const dot = new Picture();
            dot.frame = frame;
            dot.setSize(16, 12);
            dot.color = COLORS[force]!;
            dot.setPivot(0.5, 0.5, true).setPosition(points[i]!.x, points[i]!.y).toParent(dots);
        }
        return this.layer.addChild(dots);
    }
}
