const SIDEWAYS = '手机=横';
const HALF = 750;

// What a draw has brought: the results turn over one after the other, and the best of them steps forward.
export default (
    <com
        w={HALF}
        h={1334}
        pages={{ 手机: ['竖', '横'], 状态: ['播放', '结束'], 最佳: ['无', '有'], 行数: ['1', '2'] }}
        on={[[SIDEWAYS, { w: 2 * HALF, h: 690 }]]}
        motions={{
            best: [
                { of: 'best', at: 0, ms: 380, scale: [1.3, 1], alpha: [0, 1], ease: 'cubicOut' },
                { of: 'text_best', at: 200, ms: 300, alpha: [0, 1] },
            ],
        }}
    >
        {/* Also over what a wide window shows beside the screen. */}
        <image src="ui://公用皮肤/shade" at={[-1500, -500]} w={4500} h={2334} touchable={false} />
        <use of="ui://公用1/公用_按钮_空" name="按钮_空" left={0} right={0} top={0} bottom={0} />
        <column left={0} right={0} top={0} bottom={0} align="center" justify="center">
            <box w={HALF} h={1240} on={[[SIDEWAYS, { w: 2 * HALF, h: 680 }]]}>
                <column at={[0, 0]} w={HALF} align="center">
                    <use of="ui://公用0组件/组件_特效_标题" name="eff_show" touchable={false} />
                </column>
                {/* The light waits for him while the cards turn over. */}
                <box at={[0, 130]} w={HALF} h={470} on={[[SIDEWAYS, { h: 550 }]]}>
                    <image src="ui://公用皮肤/glow" left={90} right={90} top={0} bottom={0} alpha={0.7} />
                    <use
                        of="ui://公用0组件/组件_英雄立绘"
                        name="best"
                        left={90}
                        right={90}
                        top={0}
                        bottom={30}
                        pivot={[0.5, 0.5]}
                        touchable={false}
                        when="状态=结束 & 最佳=有"
                    />
                    <text
                        name="text_best"
                        size={36}
                        outline
                        align="center"
                        left={30}
                        right={30}
                        bottom={0}
                        when="状态=结束 & 最佳=有"
                    >
                        纪时碎片 ×10
                    </text>
                </box>
                <box at={[29, 640]} w={692} h={430} on={[[SIDEWAYS, { at: [HALF + 29, 90] }]]}>
                    <list
                        name="list"
                        item="ui://英雄招募_特效/组件_抽卡_牌"
                        dir="wrap"
                        columns={5}
                        gap={18}
                        columnGap={8}
                        at={[0, 0]}
                        w={692}
                        h={430}
                        on={[['行数=1', { at: [0, 107], h: 216 }]]}
                    />
                </box>
                <box at={[0, 1110]} w={HALF} h={96} on={[[SIDEWAYS, { at: [HALF, 560] }]]}>
                    <use
                        of="ui://公用0组件/按钮_公用_灰"
                        name="按钮_跳过"
                        title="跳过"
                        at={[291, 10]}
                        w={168}
                        when="状态=播放"
                    />
                    <use
                        of="ui://公用0组件/按钮_公用_蓝"
                        name="btn_close"
                        title="收下"
                        at={[110, 6]}
                        w={230}
                        h={84}
                        when="状态=结束"
                    />
                    <use of="ui://英雄招募_特效/按钮_再抽" name="按钮_再抽" at={[410, 0]} when="状态=结束" />
                </box>
            </box>
        </column>
    </com>
);
