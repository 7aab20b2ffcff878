// A hero who has joined the player.
export default (
    <com
        w={750}
        h={1334}
        opaque={false}
        justify="center"
        align="center"
        pages={{ 手机: ['竖', '横'] }}
        motions={{
            t0: [
                { of: 'hero', at: 0, ms: 320, scale: [1.25, 1], alpha: [0, 1], ease: 'cubicOut' },
                { of: 'hint', at: 500, ms: 300, alpha: [0, 1] },
            ],
        }}
    >
        {/* Also over what a wide window shows beside the screen. */}
        <image src="ui://公用皮肤/shade" at={[-1500, -500]} w={3750} h={2334} touchable={false} />
        <use of="ui://公用1/公用_按钮_空" name="按钮_空" left={0} right={0} top={0} bottom={0} />
        <use of="ui://公用0组件/组件_特效_标题" name="eff_show" />
        <use
            of="ui://公用0组件/组件_英雄展示"
            name="hero"
            h={800}
            pivot={[0.5, 0.5]}
            touchable={false}
            on={[['手机=横', { h: 540 }]]}
        />
        <box h={40} on={[['手机=横', { h: 10 }]]} />
        <text name="hint" fixed size={24} color="dim">
            点击继续
        </text>
    </com>
);
