/** Some phones are longer than the layout. */
const BEYOND = { left: -200, right: -200 };

// A moment of the story: a picture, and what is told about it.
export default (
    <com
        w={750}
        h={1334}
        opaque
        pages={{ 手机: ['竖', '横'] }}
        on={[['手机=横', { w: 1400, h: 690 }]]}
        motions={{
            t0: [
                { of: 'bg', at: 0, ms: 900, alpha: [0, 1], scale: [1.12, 1], ease: 'quadOut' },
                { of: 'text', at: 700, ms: 500, alpha: [0, 1], y: [18, 0], ease: 'quadOut' },
                { of: 'hint', at: 0, ms: 2000, alpha: [0, 0] },
                { of: 'hint', at: 2000, ms: 500, alpha: [0, 1] },
            ],
        }}
    >
        <shape left={-1200} right={-1200} top={-800} bottom={-800} fill={0x05070a} touchable={false} />
        <loader
            name="bg"
            fit="cover"
            left={0}
            right={0}
            top={0}
            bottom={0}
            pivot={[0.5, 0.5]}
            alpha={0}
            on={[['手机=横', BEYOND]]}
        />
        <box bg="fade-bottom" left={0} right={0} bottom={0} h={520} on={[['手机=横', { h: 340, ...BEYOND }]]} />
        <text
            name="text"
            size={32}
            h={220}
            left={60}
            right={60}
            bottom={150}
            wrap
            align="center"
            outline
            alpha={0}
            on={[['手机=横', { bottom: 0 }]]}
        >
            她把窗关上了，才说自己被咬了。
        </text>
        <text
            name="hint"
            fixed
            size={24}
            color="dim"
            left={60}
            right={60}
            bottom={70}
            align="center"
            alpha={0}
            on={[['手机=横', { bottom: 20 }]]}
        >
            点击继续
        </text>
    </com>
);
