const [WIDTH, HEIGHT, LINE] = [214, 150, 5];
const side = { fill: 0xffd76e, touchable: false } as const;

// A frame around the small map. It stands with its middle at its place.
export default (
    <com
        w={0}
        h={0}
        opaque={false}
        motions={{
            t0: [
                { of: 'frame', at: 0, ms: 500, alpha: [1, 0.3] },
                { of: 'frame', at: 500, ms: 500, alpha: [0.3, 1] },
            ],
        }}
    >
        <box name="frame" at={[-WIDTH / 2, -HEIGHT / 2]} w={WIDTH} h={HEIGHT} touchable={false}>
            <shape at={[0, 0]} w={WIDTH} h={LINE} {...side} />
            <shape at={[0, HEIGHT - LINE]} w={WIDTH} h={LINE} {...side} />
            <shape at={[0, 0]} w={LINE} h={HEIGHT} {...side} />
            <shape at={[WIDTH - LINE, 0]} w={LINE} h={HEIGHT} {...side} />
        </box>
    </com>
);
