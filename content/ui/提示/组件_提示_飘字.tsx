export default (
    <com
        bg="toast"
        pad={[14, 90, 14, 90]}
        align="center"
        opaque={false}
        motions={{
            t0: [
                { at: 0, ms: 160, alpha: [0, 1], y: [24, 0], ease: 'cubicOut' },
                { at: 950, ms: 300, alpha: [1, 0], y: [0, -60], ease: 'quadOut' },
            ],
        }}
    >
        <text name="text_msg" size={28} maxW={560} wrap align="center" outline>
            使用成功
        </text>
    </com>
);
