/*
 * Draws one dotted line per stretch of road that the given marches have yet to walk, keeping lines
 * that are still wanted and destroying the rest, so show() takes the full list each time.
 */
import type { CmdMarch } from '#protobuf/messages';
import type { Com } from '#platform/ui/Com';
import { dottedLine } from './dottedLine';
import type { MarchRoads } from './MarchRoads';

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
            // Starts with the stretch he is on: in [3, 7, 9] with 7 ahead that is 3 to 7, with 9
            // ahead 7 to 9. The 1 makes up for a city that is first or not found, as each stretch
            // needs one before it.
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
            if (!this.roads.has(key)) {
                const line = dottedLine(this.ways.get(from, to), COLORS[force]!);
                this.roads.set(key, this.layer.addChild(line));
            }
        }
    }
}
