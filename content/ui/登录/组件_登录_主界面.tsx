import type { Step } from '#platform/ui/packed';

const LINES = [1, 2, 3, 4, 5, 6];
/** Sparks from the fire on the wall: where each begins, how far the wind carries it, and when. */
const SPARKS = Array.from({ length: 14 }, (_, i) => ({
    name: `火星_${i}`,
    x: 560 + ((i * 37) % 90),
    way: 120 + ((i * 83) % 340),
    at: (i * 617) % 7000,
    size: 8 + ((i * 5) % 9),
}));

// What a player sees first: the picture, the way in, and what has to be there to be read.
// Publishers' own pictures ("other") have their own titles, and a smaller button.
export default (
    <com
        w={750}
        h={1334}
        opaque
        align="center"
        pages={{
            形状: ['竖', '横'],
            背景类型: ['def', 'other'],
            账号: ['未登录', '已登录'],
            状态: ['登录', '更新'],
            说明: ['0', '1', '2', '3', '4', '5', '6'],
            跳过提示: ['否', '是'],
            跳过提示按钮: ['无', '有'],
        }}
        motions={{
            t0: SPARKS.flatMap(({ name, way, at }): Step[] => [
                { of: name, at, ms: 400, alpha: [0, 0.9] },
                { of: name, at, ms: 4200, x: [0, -way], y: [0, -way - 260], ease: 'quadOut' },
                { of: name, at: at + 2600, ms: 1600, alpha: [0.9, 0] },
            ]),
            // "Here first."
            t1: [0, 1, 2, 3].map((time) => ({ of: '协议', at: time * 70, ms: 70, x: time % 2 ? [9, -9] : [-9, 9] })),
        }}
    >
        <loader name="bg" fit="cover" left={0} right={0} top={0} bottom={0} />
        <box w={750} top={0} bottom={0} touchable={false} when="背景类型=def">
            {SPARKS.map(({ name, x, size }) => (
                <image name={name} src="ui://公用皮肤/glow" w={size} h={size} left={x} bottom={430} alpha={0} />
            ))}
        </box>
        <column
            left={0}
            right={0}
            top={150}
            align="center"
            touchable={false}
            on={[['形状=横', { top: 30, align: 'start', pad: [0, 0, 0, 40] }]]}
        >
            <loader name="logo_2" fit="inside" w={600} h={220} />
        </column>
        {/* On a phone held sideways those on the wall stand beside it. */}
        <column w={750} grow={1} align="center" on={[['形状=横', { self: 'end' }]]}>
            <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" w={750} alpha={0} push />
            <row self="stretch" pad={[20, 16, 0, 20]} gap={16} justify="between" on={[['形状=横', { justify: 'end' }]]}>
                <use of="ui://登录/按钮_适龄提示" name="按钮_适龄提示" />
                <column gap={8}>
                    <use of="ui://登录/按钮_侧边" name="按钮_公告" title="公告" />
                    <use of="ui://登录/按钮_侧边" name="按钮_客服" title="客服" icon="icon:headphones" />
                </column>
            </row>
            <box grow={1} />

            <column gap={20} align="center">
                <use of="ui://登录/按钮_服务器" name="btn_server" />
                <use
                    of="ui://公用0组件/按钮_公用_黄_大"
                    name="按钮_登录"
                    title="登录"
                    w={420}
                    when="背景类型=def & 状态=登录"
                    on={[['账号=已登录', { title: '进入游戏' }]]}
                />
                <use
                    of="ui://公用0组件/按钮_公用_黄"
                    name="btn_login"
                    title="登录"
                    w={260}
                    when="背景类型=other & 状态=登录"
                    on={[['账号=已登录', { title: '进入游戏' }]]}
                />
                <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_更新中" title="检查更新中" w={260} when="状态=更新" />
                <use of="ui://登录/按钮_文字" name="按钮_账号" title="切换账号" when="账号=已登录" keep />
            </column>

            <row name="协议" h={52} align="center" gap={2}>
                <box bg="panel-light" w={46} h={46} justify="center" align="center">
                    <use of="ui://公用0组件/按钮_勾选" name="同意勾选框" />
                </box>
                <box w={8} />
                <text size={24} color="text" outline>
                    我已阅读并同意
                </text>
                <use of="ui://登录/按钮_文字" name="按钮_用户协议" title="《用户协议》" />
                <text size={24} color="text" outline>
                    和
                </text>
                <use of="ui://登录/按钮_文字" name="按钮_隐私协议" title="《隐私政策》" />
            </row>
            <column pad={[12, 0, 0, 0]} gap={0} align="center">
                {LINES.map((line) => (
                    <text
                        name={`operationInformation_${line}`}
                        size={24}
                        color="dim"
                        when={`说明=${LINES.slice(line - 1).join('|')}`}
                        outline
                    >
                        著作权人：长夜工作室
                    </text>
                ))}
            </column>
            <row self="stretch" pad={[8, 16, 14, 16]} justify="between">
                <text name="textVersion" size={24} color="dim">
                    1.2.6.5,2060
                </text>
                <text name="textQudao" size={24} color="dim">
                    neiwang1-neiwang1-1
                </text>
            </row>
        </column>
        <use of="ui://公用1/公用_按钮_空" name="按钮_测试" w={240} h={56} left={0} bottom={0} />

        <use of="ui://公用节点/节点" name="node_film" left={0} right={0} top={0} bottom={0} />
        <text size={24} color="text" right={24} bottom={24} alpha={0.7} when="跳过提示=是 & 跳过提示按钮=无" outline>
            点击画面可以跳过
        </text>
        <column left={0} right={0} top={0} bottom={0} justify="center" align="center" when="跳过提示按钮=有">
            <column bg="dialog" w={520} pad={[40, 36, 32, 36]} gap={36} align="center">
                <text size={28}>故事才刚开始，要跳过吗？</text>
                <row gap={36}>
                    <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_取消" title="接着看" w={200} />
                    <use of="ui://公用0组件/按钮_公用_黄" name="按钮_确定" title="跳过" w={200} />
                </row>
            </column>
        </column>
    </com>
);
