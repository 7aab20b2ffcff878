const PLAYER = 168;
const GAP = 10;
/** The middle of the whole, between the upper half and the lower one. */
const WIDTH = 702;
const HEIGHT = 1000;
const COLUMNS = [0, 1, 2, 3].map((i) => i * (PLAYER + GAP));
const centre = (column: number): number => COLUMNS[column]! + PLAYER / 2;

const Line = ({ x, y, w, h }: Record<'x' | 'y' | 'w' | 'h', number>) => (
    <shape fill="dim" fillAlpha={0.6} at={[x, y]} w={w} h={h} />
);

/** Lines from two players to where the winner goes on; `down`: he is below them. */
function fork(left: number, right: number, from: number, to: number) {
    const middle = (from + to) / 2;
    return [
        <Line x={left - 2} y={Math.min(from, middle)} w={4} h={Math.abs(middle - from)} />,
        <Line x={right - 2} y={Math.min(from, middle)} w={4} h={Math.abs(middle - from)} />,
        <Line x={left - 2} y={middle - 2} w={right - left + 4} h={4} />,
        <Line x={(left + right) / 2 - 2} y={Math.min(middle, to)} w={4} h={Math.abs(to - middle)} />,
    ];
}

const Player = ({ name, x, y }: { name: string; x: number; y: number }) => (
    <use of="ui://王者争霸/组件_争霸_选手" name={name} at={[x - PLAYER / 2, y]} />
);

const Replay = ({ index, x, y }: { index: number; x: number; y: number }) => (
    <use of="ui://王者争霸/按钮_争霸_回放" name={`按钮_回放_${index}`} at={[x - 44, y - 44]} />
);

/** One half of the tree: four players, of whom two meet for the final. */
function half(from: number, isUpper: boolean) {
    const [outer, inner] = isUpper ? [0, 220] : [HEIGHT - 172, HEIGHT - 392];
    const [edge, next] = isUpper ? [172, 220] : [HEIGHT - 172, HEIGHT - 220];
    const pair = from / 2;
    const middles = [(centre(0) + centre(1)) / 2, (centre(2) + centre(3)) / 2] as const;
    return [
        ...fork(centre(0), centre(1), edge, next),
        ...fork(centre(2), centre(3), edge, next),
        ...COLUMNS.map((_, i) => <Player name={`八强_${from + i}`} x={centre(i)} y={outer} />),
        ...middles.map((x, i) => <Player name={`四强_${pair + i}`} x={x} y={inner} />),
        ...middles.map((x, i) => <Replay index={pair + i} x={x} y={(edge + next) / 2} />),
    ];
}

// The finals: eight players, four, two, and the one who wins it all.
export default (
    <com w={750} h={1334} bg="page" pages={{ 冠军: ['无', '有'] }}>
        <loader
            src="file:王者争霸_赛场"
            left={0}
            right={0}
            top={96}
            h={1100}
            fit="cover"
            alpha={0.4}
            touchable={false}
        />
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="八强决战" self="stretch" />
        <column grow={1} self="stretch" align="center" justify="center" gap={10} pad={[8, 0, 8, 0]}>
            <row self="stretch" pad={[0, 24, 0, 24]} h={56} align="center" gap={12}>
                <text name="start_time" size={28} rich outline grow={1}>
                    {'{label} [color=#f5b64a]{time}[/color]'}
                </text>
                <text name="文本_押注" fixed size={22} color="gold" align="right">
                    点选手押注
                </text>
            </row>
            <box w={WIDTH} h={HEIGHT}>
                <Line x={173} y={298} w={356} h={4} />
                <Line x={173} y={HEIGHT - 302} w={356} h={4} />
                <Line x={110} y={458} w={482} h={4} />
                <Line x={349} y={300} w={4} h={100} />
                <Line x={108} y={398} w={245} h={4} />
                <Line x={108} y={398} w={4} h={16} />
                <Line x={349} y={604} w={4} h={96} />
                <Line x={349} y={602} w={245} h={4} />
                <Line x={590} y={586} w={4} h={16} />
                {half(0, true)}
                {half(4, false)}
                <image src="ui://公用皮肤/glow" at={[201, 350]} w={300} h={300} alpha={0.7} when="冠军=有" />
                <Player name="决赛_0" x={110} y={414} />
                <Player name="决赛_1" x={592} y={414} />
                <Player name="冠军" x={351} y={414} />
                <image src="icon:laurel-crown" w={56} h={56} tint="gold" at={[323, 362]} when="冠军=有" />
                <Replay index={4} x={351} y={300} />
                <Replay index={5} x={351} y={HEIGHT - 300} />
                <Replay index={6} x={230} y={470} />
            </box>
        </column>
        <use of="ui://王者争霸/组件_争霸_轮次" name="组件_底部" self="stretch" />
    </com>
);
