import { Fighter } from './_fighter';

// A ring: who holds it, who goes for it, and what its pool is worth.
export default (
    <com
        w={702}
        h={220}
        bg="inset"
        pages={{ 擂主: ['无', '有'], 挑战者: ['无', '有'], 竞猜: ['否', '是'], 可竞猜: ['否', '是'] }}
        on={[['竞猜=是', { bg: 'inset-lit' }]]}
        motions={{
            t0: [
                { of: '右', at: 0, ms: 260, x: [0, 30], alpha: [1, 0], ease: 'quadOut' },
                { of: '左', at: 120, ms: 420, x: [0, 204], ease: 'cubicOut' },
            ],
        }}
    >
        <image src="ui://擂台/台" at={[0, 0]} />
        <text name="文本_擂台名字" size={28} color="gold" outline rich at={[20, 14]} w={400}>
            二十四小时健身房[color=#FFEF3A]【黑马】[/color]
        </text>
        <row right={18} top={14} gap={6} align="center">
            <image src="ui://公用0/图标_电力" w={30} h={30} />
            <text name="文本_奖池数量" size={24} rich>
                1250000[color=#FFEF3A](+50%)[/color]
            </text>
        </row>
        <text size={24} color="amber" align="center" at={[16, 106]} w={132} when="竞猜=是 & 挑战者=无">
            我猜的黑马
        </text>
        <image src="icon:boxing-ring" at={[48, 76]} w={68} h={68} alpha={0.12} when="竞猜=否 & 挑战者=无" />
        <Fighter name="左" side={1} at={[16, 62]} when="挑战者=有" />
        <use of="ui://擂台/组件_特效_剑" name="组件_特效_剑" at={[152, 74]} />
        <Fighter name="右" side={2} at={[220, 62]} when="擂主=有" />
        <row at={[206, 92]} w={160} h={44} bg="pill" align="center" justify="center" when="擂主=无">
            <text size={24}>虚位以待</text>
        </row>
        <use of="ui://擂台/组件_倒计时" name="组件_倒计时" at={[372, 66]} />
        <row right={18} top={62} h={38} bg="pill" pad={[0, 16, 0, 16]} align="center">
            <text name="文本_加成" size={24} rich color="green" outline>
                {'挑战加成 {num}'}
            </text>
        </row>
        <use
            of="ui://公用0组件/按钮_公用_黄"
            name="按钮_挑战"
            title="挑战"
            right={18}
            top={112}
            w={170}
            when="可竞猜=否"
        />
        <use
            of="ui://公用0组件/按钮_公用_蓝"
            name="按钮_竞猜"
            title="竞猜"
            right={18}
            top={112}
            w={170}
            when="可竞猜=是"
        />
    </com>
);
