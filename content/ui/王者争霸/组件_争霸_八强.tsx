const PLAYER = 168;
/** Up to where his picture goes. Lines from below end there, behind his name. */
const PICTURE = 96;
const GAP = 10;
const SIDES = [0, 1] as const;

type Point = readonly [x: number, y: number];

/** The tree as it stands on an upright phone, or in a wide window. */
interface Tree {
    width: number;
    height: number;
    /** How large players are drawn. */
    scale: number;
    /** The upper middles of the last eight, four and two, and of the winner. */
    eight: readonly Point[];
    four: readonly Point[];
    two: readonly Point[];
    winner: Point;
    /** Ways to the next round, in as many steps in both trees. */
    fromEight(i: number): Point[];
    fromFour(i: number): Point[];
    fromTwo(i: number): Point[];
    /** The middles of what plays the seven fights. */
    replays: readonly Point[];
}

const middle = (a: Point, b: Point): number => (a[0] + b[0]) / 2;

/** Four players above, four below, and the final between them. */
function upright(): Tree {
    const [width, height] = [702, 1000];
    const columns = [0, 1, 2, 3].map((i) => i * (PLAYER + GAP) + PLAYER / 2);
    const pairs = [(columns[0]! + columns[1]!) / 2, (columns[2]! + columns[3]!) / 2];
    const isLower = (i: number, all: number): boolean => i >= all / 2;
    /** So far from the edge of its half. */
    const y = (lower: boolean, fromEdge: number): number => (lower ? height - fromEdge : fromEdge);
    const eight = [0, 1, 2, 3, 4, 5, 6, 7].map((i): Point => [columns[i % 4]!, isLower(i, 8) ? height - 172 : 0]);
    const four = [0, 1, 2, 3].map((i): Point => [pairs[i % 2]!, isLower(i, 4) ? height - 392 : 220]);
    const two: Point[] = [
        [110, 414],
        [592, 414],
    ];
    const centre = width / 2;
    return {
        width,
        height,
        scale: 1,
        eight,
        four,
        two,
        winner: [centre, 414],
        fromEight(i) {
            const [lower, [x], [next, top]] = [isLower(i, 8), eight[i]!, four[i >> 1]!];
            return [
                [x, y(lower, 172)],
                [x, y(lower, 196)],
                [next, y(lower, 196)],
                [next, lower ? top + PICTURE : top],
            ];
        },
        fromFour(i) {
            const [lower, [x], [next, top]] = [isLower(i, 4), four[i]!, two[i >> 1]!];
            return [
                [x, y(lower, 300)],
                [centre, y(lower, 300)],
                [centre, y(lower, 400)],
                [next, y(lower, 400)],
                [next, lower ? top + PICTURE : top],
            ];
        },
        fromTwo: (i) => [
            [two[i]![0], 460],
            [centre, 460],
        ],
        replays: [
            ...[0, 1, 2, 3].map((i): Point => [pairs[i % 2]!, y(isLower(i, 4), 196)]),
            ...SIDES.map((i): Point => [centre, y(isLower(i, 2), 300)]),
            [230, 470],
        ],
    };
}

/** All eight side by side, and the final below them. */
function wide(): Tree {
    const [width, height, scale] = [1352, 476, 0.84];
    const [own, step] = [172 * scale, 166];
    const eight = [0, 1, 2, 3, 4, 5, 6, 7].map((i): Point => [(i + 0.5) * (width / 8), 0]);
    const four = [0, 1, 2, 3].map((i): Point => [middle(eight[2 * i]!, eight[2 * i + 1]!), step]);
    const two = SIDES.map((i): Point => [middle(four[2 * i]!, four[2 * i + 1]!), 2 * step]);
    const winner: Point = [width / 2, 2 * step];
    const down = ([x, top]: Point, [next, below]: Point): Point[] => [
        [x, top + own],
        [x, below - 18],
        [next, below - 18],
        [next, below],
    ];
    const final = winner[1] + 40;
    return {
        width,
        height,
        scale,
        eight,
        four,
        two,
        winner,
        fromEight: (i) => down(eight[i]!, four[i >> 1]!),
        fromFour: (i) => [...down(four[i]!, two[i >> 1]!), two[i >> 1]!],
        fromTwo: (i) => [
            [two[i]![0], final],
            [winner[0], final],
        ],
        replays: [
            ...four.map(([x, y]): Point => [x, y - 30]),
            ...two.map(([x, y]): Point => [x, y - 30]),
            [middle(two[0]!, winner), final],
        ],
    };
}

const [tall, low] = [upright(), wide()];
const WIDE = '手机=横';

interface Spot {
    at: [number, number];
    w?: number;
    h?: number;
    scale?: number;
}

/** A place in each of the two trees. */
const spot = (of: (tree: Tree) => Spot) => ({ ...of(tall), on: [[WIDE, of(low)]] as [typeof WIDE, Spot][] });
const whole = ({ width, height }: Tree): Spot => ({ at: [0, 0], w: width, h: height });

/** From a player to where the winner goes on; golden once he has. */
function route(name: string, pointsOf: (tree: Tree) => Point[]) {
    const [thin, thick] = [4, 8];
    const along = (i: number, width: number) =>
        spot((tree) => {
            const [from, to] = pointsOf(tree).slice(i, i + 2) as [Point, Point];
            return {
                at: [Math.min(from[0], to[0]) - width / 2, Math.min(from[1], to[1]) - width / 2],
                w: Math.abs(to[0] - from[0]) + width,
                h: Math.abs(to[1] - from[1]) + width,
            };
        });
    const steps = pointsOf(tall).slice(1);
    return [
        ...steps.map((_, i) => <shape fill="dim" fillAlpha={0.6} {...along(i, thin)} />),
        <box name={`线_${name}`} {...spot(whole)} touchable={false}>
            {steps.map((_, i) => (
                <shape fill="gold" {...along(i, thick)} />
            ))}
        </box>,
    ];
}

const Player = ({ name, top }: { name: string; top: (tree: Tree) => Point }) => (
    <use
        of="ui://王者争霸/组件_争霸_选手"
        name={name}
        {...spot((tree) => {
            const [x, y] = top(tree);
            return { at: [x - (PLAYER * tree.scale) / 2, y], scale: tree.scale };
        })}
    />
);

const Replay = ({ index }: { index: number }) => (
    <use
        of="ui://王者争霸/按钮_争霸_回放"
        name={`按钮_回放_${index}`}
        {...spot(({ replays }) => ({ at: [replays[index]![0] - 44, replays[index]![1] - 44] }))}
    />
);

/** Of this size, so far from the upper middle of the winner. */
const overWinner = (size: number, up: number) =>
    spot(({ winner: [x, y] }) => ({ at: [x - size / 2, y - up], w: size, h: size }));

// The finals: eight players, four, two, and the one who wins it all. Lines lie below all players.
export default (
    <com
        w={750}
        h={1334}
        bg="page"
        pages={{ 手机: ['竖', '横'], 冠军: ['无', '有'] }}
        on={[[WIDE, { w: 1400, h: 690 }]]}
    >
        <loader
            src="file:王者争霸_赛场"
            left={0}
            right={0}
            top={96}
            bottom={138}
            fit="cover"
            alpha={0.55}
            touchable={false}
            on={[[WIDE, { bottom: 100 }]]}
        />
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="八强决战" self="stretch" />
        <column grow={1} self="stretch" align="center" justify="center" gap={10} pad={[8, 0, 8, 0]}>
            <row
                self="stretch"
                pad={[0, 24, 0, 24]}
                h={56}
                align="center"
                gap={12}
                on={[[WIDE, { left: 0, right: 0, bottom: 10 }]]}
            >
                <text name="start_time" size={28} rich outline grow={1}>
                    {'{label} [color=#f5b64a]{time}[/color]'}
                </text>
                <text name="文本_押注" fixed size={24} color="gold" align="right">
                    点选手押注
                </text>
            </row>
            <box w={tall.width} h={tall.height} on={[[WIDE, { w: low.width, h: low.height }]]}>
                {tall.eight.flatMap((_, i) => route(`八强_${i}`, (tree) => tree.fromEight(i)))}
                {tall.four.flatMap((_, i) => route(`四强_${i}`, (tree) => tree.fromFour(i)))}
                {tall.two.flatMap((_, i) => route(`决赛_${i}`, (tree) => tree.fromTwo(i)))}
                {tall.eight.map((_, i) => (
                    <Player name={`八强_${i}`} top={({ eight }) => eight[i]!} />
                ))}
                {tall.four.map((_, i) => (
                    <Player name={`四强_${i}`} top={({ four }) => four[i]!} />
                ))}
                <image src="ui://公用皮肤/glow" {...overWinner(300, 64)} alpha={0.7} when="冠军=有" />
                {tall.two.map((_, i) => (
                    <Player name={`决赛_${i}`} top={({ two }) => two[i]!} />
                ))}
                <Player name="冠军" top={({ winner }) => winner} />
                <image src="icon:laurel-crown" tint="gold" {...overWinner(56, 52)} when="冠军=有" />
                {tall.replays.map((_, index) => (
                    <Replay index={index} />
                ))}
            </box>
        </column>
        <use of="ui://王者争霸/组件_争霸_轮次" name="组件_底部" self="stretch" />
    </com>
);
