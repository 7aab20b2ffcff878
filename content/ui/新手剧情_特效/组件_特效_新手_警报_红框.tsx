const RED = 0xb0201a;
const EDGE = 26;

// The edges of the screen glow red as long as the alarm lasts.
export default (
    <com
        w={750}
        h={1334}
        opaque={false}
        motions={{
            t0: [
                { of: 'frame', at: 0, ms: 600, alpha: [0.15, 0.75], ease: 'quadOut' },
                { of: 'frame', at: 600, ms: 600, alpha: [0.75, 0.15], ease: 'linear' },
            ],
        }}
    >
        <box name="frame" left={0} right={0} top={0} bottom={0} touchable={false}>
            {[1, 2, 3].map((n) => (
                <box left={0} right={0} top={0} bottom={0}>
                    <shape left={0} right={0} top={0} h={n * EDGE} fill={RED} fillAlpha={0.3} />
                    <shape left={0} right={0} bottom={0} h={n * EDGE} fill={RED} fillAlpha={0.3} />
                    <shape left={0} top={n * EDGE} bottom={n * EDGE} w={n * EDGE * 0.6} fill={RED} fillAlpha={0.3} />
                    <shape right={0} top={n * EDGE} bottom={n * EDGE} w={n * EDGE * 0.6} fill={RED} fillAlpha={0.3} />
                </box>
            ))}
        </box>
    </com>
);
