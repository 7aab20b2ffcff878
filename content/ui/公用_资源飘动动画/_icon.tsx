/** What flies to the resource bar. It jumps aside first, so that several don't cover each other. */
export function FlyingIcon({ x, y }: { x: number; y: number }) {
    return (
        <com
            w={44}
            h={44}
            motions={{
                t0: [
                    { of: 'com', at: 0, ms: 260, x: [0, x], y: [0, y], scale: [0.4, 1.3], ease: 'cubicOut' },
                    { of: 'com', at: 500, ms: 500, x: [x, 0], y: [y, 0], scale: [1.3, 0.9] },
                ],
            }}
        >
            <loader name="com" src="ui://公用0/图标_美元" at={[-22, -22]} w={44} h={44} pivot={[0.5, 0.5]} />
        </com>
    );
}
