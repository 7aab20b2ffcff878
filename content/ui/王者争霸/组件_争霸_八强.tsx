const PLAYER = 168;
/** Up to where his picture goes. Lines from below end there, behind his name. */
const PICTURE = 96;
const GAP = 10;
/** The middle of the whole, between the upper half and the lower one. */
const WIDTH = 702;
const HEIGHT = 1000;
const COLUMNS = [0, 1, 2, 3].map((i) => i * (PLAYER + GAP));
const centre = (column: number): number => COLUMNS[column]! + PLAYER / 2;

type Point = readonly [x: number, y: number];

/** From a player to where the winner goes on; golden once he has. */
function route(name: string, ...points: Point[]) {
    const [thin, thick] = [4, 8];
    const along = (width: number) => (at: Point, i: number) => {
        const [from, to] = [points[i]!, at];
        return {
            at: [Math.min(from[0], to[0]) - width / 2, Math.min(from[1], to[1]) - width / 2] as [number, number],
            w: Math.abs(to[0] - from[0]) + width,
            h: Math.abs(to[1] - from[1]) + width,
        };
    };
    const rest = points.slice(1);
    return [
        ...rest.map(along(thin)).map((place) => <shape fill="dim" fillAlpha={0.6} {...place} />),
        <box name={`线_${name}`} at={[0, 0]} w={WIDTH} h={HEIGHT} touchable={false}>
            {rest.map(along(thick)).map((place) => (
                <shape fill="gold" {...place} />
            ))}
        </box>,
    ];
}

const Player = ({ name, x, y }: { name: string; x: number; y: number }) => (
    <use of="ui://王者争霸/组件_争霸_选手" name={name} at={[x - PLAYER / 2, y]} />
);

const Replay = ({ index, x, y }: { index: number; x: number; y: number }) => (
    <use of="ui://王者争霸/按钮_争霸_回放" name={`按钮_回放_${index}`} at={[x - 44, y - 44]} />
);

/** The last two, to the left and to the right of the champion. */
const FINALISTS = [110, 592] as const;
const MIDDLE = WIDTH / 2;

/** One half of the tree: four players, of whom two meet for the final. Lines lie below all players. */
function half(from: 0 | 4) {
    const pair = from / 2;
    const middles = [(centre(0) + centre(1)) / 2, (centre(2) + centre(3)) / 2] as const;
    const y = (fromEdge: number): number => (from ? HEIGHT - fromEdge : fromEdge);
    const end = FINALISTS[from ? 1 : 0];
    return {
        lines: [
            ...COLUMNS.flatMap((_, i) => {
                const [x, next] = [centre(i), middles[i >> 1]!];
                const goal = from ? HEIGHT - 392 + PICTURE : 220;
                return route(`八强_${from + i}`, [x, y(172)], [x, y(196)], [next, y(196)], [next, goal]);
            }),
            ...middles.flatMap((x, i) =>
                route(
                    `四强_${pair + i}`,
                    [x, y(300)],
                    [MIDDLE, y(300)],
                    [MIDDLE, y(400)],
                    [end, y(400)],
                    [end, from ? 414 + PICTURE : 414],
                ),
            ),
        ],
        players: [
            ...COLUMNS.map((_, i) => <Player name={`八强_${from + i}`} x={centre(i)} y={from ? HEIGHT - 172 : 0} />),
            ...middles.map((x, i) => <Player name={`四强_${pair + i}`} x={x} y={from ? HEIGHT - 392 : 220} />),
            ...middles.map((x, i) => <Replay index={pair + i} x={x} y={y(196)} />),
            <Replay index={from ? 5 : 4} x={MIDDLE} y={y(300)} />,
        ],
    };
}

const [upper, lower] = [half(0), half(4)];

// The finals: eight players, four, two, and the one who wins it all.
export default (
    <com w={750} h={1334} bg="page" pages={{ 冠军: ['无', '有'] }}>
        <loader
            src="file:王者争霸_赛场"
            left={0}
            right={0}
            top={96}
            bottom={138}
            fit="cover"
            alpha={0.55}
            touchable={false}
        />
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="八强决战" self="stretch" />
        <column grow={1} self="stretch" align="center" justify="center" gap={10} pad={[8, 0, 8, 0]}>
            <row self="stretch" pad={[0, 24, 0, 24]} h={56} align="center" gap={12}>
                <text name="start_time" size={28} rich outline grow={1}>
                    {'{label} [color=#f5b64a]{time}[/color]'}
                </text>
                <text name="文本_押注" fixed size={24} color="gold" align="right">
                    点选手押注
                </text>
            </row>
            <box w={WIDTH} h={HEIGHT}>
                {upper.lines}
                {lower.lines}
                {FINALISTS.flatMap((x, i) => route(`决赛_${i}`, [x, 460], [MIDDLE, 460]))}
                {upper.players}
                {lower.players}
                <image src="ui://公用皮肤/glow" at={[201, 350]} w={300} h={300} alpha={0.7} when="冠军=有" />
                <Player name="决赛_0" x={FINALISTS[0]} y={414} />
                <Player name="决赛_1" x={FINALISTS[1]} y={414} />
                <Player name="冠军" x={351} y={414} />
                <image src="icon:laurel-crown" w={56} h={56} tint="gold" at={[323, 362]} when="冠军=有" />
                <Replay index={6} x={230} y={470} />
            </box>
        </column>
        <use of="ui://王者争霸/组件_争霸_轮次" name="组件_底部" self="stretch" />
    </com>
);
