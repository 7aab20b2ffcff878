// The secretary has been bitten. The player decides what becomes of her.
export default (
    <com
        w={750}
        h={1334}
        opaque
        pages={{ 手机: ['竖', '横'], 选项: ['无', '有'] }}
        on={[['手机=横', { w: 1400, h: 690 }]]}
        motions={{
            t0: [
                { of: 'veil', at: 0, ms: 600, alpha: [0, 1] },
                { of: 'hero', at: 200, ms: 1200, alpha: [0, 1], y: [40, 0], ease: 'cubicOut' },
                { of: 'words_0', at: 900, ms: 500, alpha: [0, 1] },
                { of: 'words_1', at: 2100, ms: 500, alpha: [0, 1] },
            ],
        }}
    >
        {/* Her picture ends in its colour. */}
        <shape name="veil" left={-1200} right={-1200} top={-800} bottom={-800} fill={0x0b0507} fillAlpha={0.93} />
        <box left={0} top={150} w={750} h={700} on={[['手机=横', { top: -5 }]]}>
            <image src="ui://公用皮肤/glow" at={[75, 60]} w={600} h={560} alpha={0.4} />
            <loader name="hero" at={[115, 0]} w={520} h={700} fit="inside" alpha={0} />
            <image src="ui://公用皮肤/fade-bottom" tint={0x8c3845} left={0} right={0} bottom={0} h={220} />
        </box>
        <column left={60} right={60} top={850} gap={14} align="center" on={[['手机=横', { left: 700, top: 220 }]]}>
            <text name="words_0" fixed size={28} outline alpha={0}>
                “体温三十九度二，还在涨。日程照旧。”
            </text>
            <text name="words_1" fixed size={28} outline alpha={0}>
                “市长，请您拿个主意。我三分钟后还有会。”
            </text>
        </column>
        <row
            left={0}
            right={0}
            top={1030}
            gap={40}
            justify="center"
            when="选项=有"
            on={[['手机=横', { left: 640, top: 400 }]]}
        >
            <use of="ui://公用0组件/按钮_公用_灰" name="btn_kill" title="开枪" w={240} />
            <use of="ui://公用0组件/按钮_公用_绿" name="btn_save" title="留下她" w={240} />
        </row>
    </com>
);
