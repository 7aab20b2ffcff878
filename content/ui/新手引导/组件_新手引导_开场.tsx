const lines = [
    { text: '“市长。”', at: 500 },
    { text: '“……您站着睡着了。”', at: 1500 },
    { text: '“睁眼。墙那边有动静。”', at: 2900 },
];
const WAKE = 4700;

// The player opens his eyes.
export default (
    <com
        w={750}
        h={1334}
        opaque
        motions={{
            t0: [
                ...lines.flatMap(({ at }, i) => [
                    { of: `line_${i}`, at, ms: 400, alpha: [0, 1] as [number, number] },
                    { of: `line_${i}`, at: WAKE - 400, ms: 300, alpha: [1, 0] as [number, number] },
                ]),
                { of: 'upper', at: WAKE, ms: 350, y: [0, -160], ease: 'quadOut' },
                { of: 'lower', at: WAKE, ms: 350, y: [0, 160], ease: 'quadOut' },
                { of: 'upper', at: WAKE + 400, ms: 200, y: [-160, -30], ease: 'linear' },
                { of: 'lower', at: WAKE + 400, ms: 200, y: [160, 30], ease: 'linear' },
                { of: 'upper', at: WAKE + 700, ms: 700, y: [-30, -1500], ease: 'linear' },
                { of: 'lower', at: WAKE + 700, ms: 700, y: [30, 1500], ease: 'linear' },
            ],
        }}
    >
        <column left={0} right={0} top={0} bottom={0}>
            <box name="upper" grow={1} self="stretch">
                <shape left={-1200} right={-1200} top={-700} bottom={-2} fill={0x030405} touchable={false} />
            </box>
            <box name="lower" grow={1} self="stretch">
                <shape left={-1200} right={-1200} top={-2} bottom={-700} fill={0x030405} touchable={false} />
            </box>
        </column>
        <column left={0} right={0} top={0} bottom={0} gap={26} align="center" justify="center">
            {lines.map(({ text }, i) => (
                <text name={`line_${i}`} fixed size={32} alpha={0}>
                    {text}
                </text>
            ))}
        </column>
    </com>
);
