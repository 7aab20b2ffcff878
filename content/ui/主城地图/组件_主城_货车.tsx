import { EDGE, GATE, VAN_CAMERA } from '#content/map/mainCity';
import type { Step } from '#platform/ui/packed';
import { BACK, OUT } from './_door';
import { spot, standing } from './_place';

/** Units a second, and how far beyond the gate the van goes. */
const SPEED = 60;
const FAR = 640;
/** The gate opens first; on the way back it waits for the van. */
const WAIT = 900;

const [rest, away] = [spot(VAN_CAMERA), spot([GATE, EDGE + FAR])];
const [dx, dy] = [away[0] - rest[0], away[1] - rest[1]];
const ms = Math.round(((EDGE + FAR - VAN_CAMERA[1]) / SPEED) * 1000);
const comesIn = BACK + 1500 - Math.round((FAR / SPEED) * 1000);

const drive: Step[] = [
    { of: '车_出', at: OUT, ms: 0, alpha: [1, 1] },
    { of: '车_出', at: OUT + WAIT, ms, x: [0, dx], y: [0, dy] },
    { of: '车_出', at: OUT + WAIT + ms, ms: 0, alpha: [1, 0] },
    { of: '车_回', at: comesIn, ms, x: [dx, 0], y: [dy, 0] },
    { of: '车_回', at: comesIn, ms: 0, alpha: [0, 1] },
];

/** The van behind the gate. Its motion takes it out, once around and back. */
export default (
    <com w={0} h={0} pages={{ 操作按钮: ['有', '无'] }} motions={{ t0: drive }}>
        <image name="车_回" src="ui://主城地图/van_in" at={standing('van_in', rest)} alpha={0} />
        <image name="车_出" src="ui://主城地图/van_out" at={standing('van_out', rest)} />
        <use of="ui://主城地图/按钮_探险" name="按钮_探险" at={[rest[0] - 36, rest[1] - 132]} when="操作按钮=有" keep />
    </com>
);
