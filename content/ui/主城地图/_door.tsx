import { UNIT } from '#content/art/city/piece';
import { EDGE, GATE } from '#content/map/mainCity';
import type { Step } from '#platform/ui/packed';
import { spot, standing } from './_place';

/** Units from the middle of the gate to the middle of a leaf, and how far the leaf slides. */
const HALF = 15.5;
const SLIDE = 27;
const TOWER = 46;

/** Milliseconds of the van's drive: when the gate opens for it and for its return, and how long it stays open. */
export const OUT = 0;
export const BACK = 34_000;
const OPEN = 4500;
const MOVE = 900;

type Side = '左' | '右';
const wayOf = (side: Side): number => (side === '左' ? -1 : 1);

function slides(side: Side): Step[] {
    const x: [number, number] = [0, wayOf(side) * SLIDE * UNIT];
    const y: [number, number] = [0, (wayOf(side) * SLIDE * UNIT) / 2];
    const back = ([from, to]: [number, number]): [number, number] => [to, from];
    return [OUT, BACK].flatMap((at) => [
        { of: 'leaf', at, ms: MOVE, x, y, ease: 'quadOut' },
        { of: 'leaf', at: at + OPEN, ms: MOVE, x: back(x), y: back(y), ease: 'quadOut' },
    ]);
}

/** A leaf of the gate, which slides behind its tower. */
export const UpperDoor = ({ side }: { side: Side }) => (
    <com w={0} h={0} motions={{ t0: slides(side) }}>
        <image
            name="leaf"
            src="ui://主城地图/gate_leaf"
            at={standing('gate_leaf', spot([GATE + wayOf(side) * HALF, EDGE]))}
        />
        <image src="ui://主城地图/gate_tower" at={standing('gate_tower', spot([GATE + wayOf(side) * TOWER, EDGE]))} />
        {side === '右' && <image src="ui://主城地图/gate_beam" at={standing('gate_beam', spot([GATE, EDGE]))} />}
    </com>
);

/** The rails under a leaf, which vehicles cross. */
export const LowerDoor = ({ side }: { side: Side }) => (
    <com w={0} h={0}>
        <image src="ui://主城地图/gate_floor" at={standing('gate_floor', spot([GATE + wayOf(side) * 17, EDGE]))} />
    </com>
);
