const [WIDTH, ROW, TIME] = [430, 92, 300];

// Two rows that slide in from the right, move up, and leave. Code shows them.
export default (
    <com
        w={WIDTH}
        h={2 * ROW}
        motions={{
            t0: [{ of: 'info1', at: 0, ms: TIME, x: [WIDTH, 0], alpha: [0, 1], ease: 'cubicOut' }],
            t1: [{ of: 'info1', at: 0, ms: TIME, x: [0, WIDTH], alpha: [1, 0] }],
            t2: [{ of: 'info2', at: 0, ms: TIME, x: [WIDTH, 0], alpha: [0, 1], ease: 'cubicOut' }],
            t3: [
                { of: 'info1', at: 0, ms: TIME, y: [0, -ROW], alpha: [1, 0] },
                { of: 'info2', at: 0, ms: TIME, y: [0, -ROW] },
            ],
        }}
    >
        <use of="ui://主界面/组件_新闻_行" name="info1" at={[0, 0]} hidden />
        <use of="ui://主界面/组件_新闻_行" name="info2" at={[0, ROW]} hidden />
    </com>
);
