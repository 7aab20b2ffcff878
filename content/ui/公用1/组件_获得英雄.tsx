const SIDEWAYS = '手机=横';
/** Sideways the hero stands beside his story. */
const STORY = 600;

// A hero who has joined the player: he fills the picture. The rare ones stand in a light that turns.
export default (
    <com
        w={750}
        h={1334}
        opaque={false}
        pages={{ 手机: ['竖', '横'], 稀有: ['否', '是'] }}
        on={[[SIDEWAYS, { w: 1400, h: 690 }]]}
        motions={{
            t0: [
                { of: 'hero', at: 0, ms: 420, scale: [1.25, 1], alpha: [0, 1], ease: 'cubicOut' },
                { of: 'light', at: 0, ms: 700, scale: [0.3, 1], ease: 'quintOut' },
                { of: 'text_name', at: 260, ms: 320, scale: [1.7, 1], alpha: [0, 1], ease: 'cubicOut' },
                { of: 'story', at: 420, ms: 360, alpha: [0, 1] },
                { of: 'hint', at: 900, ms: 300, alpha: [0, 1] },
            ],
            t1: [{ of: 'light', at: 0, ms: 60_000, rotation: [0, 360], ease: 'linear' }],
        }}
    >
        <use of="ui://公用1/公用_按钮_空" name="按钮_空" left={0} right={0} top={0} bottom={0} />
        <box left={0} right={0} top={70} bottom={150} on={[[SIDEWAYS, { right: STORY, top: 20, bottom: 0 }]]}>
            <image src="ui://公用皮肤/glow" left={-60} right={-60} top={0} bottom={0} alpha={0.6} touchable={false} />
            <image
                name="light"
                src="ui://公用_光芒/光芒"
                left={-150}
                right={-150}
                top={0}
                h={1050}
                alpha={0.5}
                pivot={[0.5, 0.5]}
                touchable={false}
                when="稀有=是"
            />
            <use
                of="ui://公用0组件/组件_英雄立绘"
                name="hero"
                left={-75}
                right={-75}
                top={0}
                bottom={0}
                pivot={[0.5, 0.5]}
                touchable={false}
                on={[[SIDEWAYS, { left: 0, right: 0 }]]}
            />
        </box>
        <image src="ui://公用皮肤/fade-bottom" left={0} right={0} bottom={0} h={520} touchable={false} when="手机=竖" />
        <image
            src="ui://公用皮肤/title-dark"
            left={640}
            right={-220}
            top={-200}
            bottom={-200}
            touchable={false}
            when="手机=横"
        />
        <column
            left={30}
            right={30}
            bottom={56}
            gap={12}
            align="center"
            on={[[SIDEWAYS, { left: 780, right: 20, top: 0, bottom: 0, justify: 'center' }]]}
        >
            <text size={24} color="gold" outline touchable={false}>
                新英雄加入
            </text>
            <text name="text_name" size={44} outline align="center" pivot={[0.5, 0.5]} touchable={false}>
                纪时
            </text>
            <column name="story" gap={12} align="center">
                <row gap={8} align="center">
                    <loader name="icon_job" w={34} h={34} touchable={false} />
                    <text name="text_job" size={24} outline touchable={false}>
                        参谋
                    </text>
                </row>
                <text name="text_desc" size={28} outline align="center" wrap w={600} h={120} touchable={false}>
                    铁路调度长。三十年里，没让两列火车碰过头。给尸潮他另排了一张时刻表，上面全是碰头。
                </text>
            </column>
            <text name="hint" fixed size={24} color="dim" touchable={false}>
                点击继续
            </text>
        </column>
    </com>
);
