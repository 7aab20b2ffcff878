/** Seconds until the next pair fights. */
export default (
    <com
        w={400}
        h={200}
        motions={{
            t0: [
                { of: 'font_imgfont', at: 0, ms: 240, scale: [2.2, 1], alpha: [0, 1], ease: 'cubicOut' },
                { of: 'font_imgfont', at: 640, ms: 300, alpha: [1, 0.35] },
            ],
        }}
    >
        <text size={28} color="amber" outline align="center" at={[0, 0]} w={400}>
            距离下一战
        </text>
        <text
            name="font_imgfont"
            font="ui://fontNum/金"
            size={44}
            align="center"
            at={[0, 60]}
            w={400}
            scale={1.8}
            pivot={[0.5, 0.5]}
        >
            9
        </text>
    </com>
);
