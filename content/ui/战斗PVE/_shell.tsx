interface ShellOptions {
    /** How far it flies aside, how high, and how often it turns. */
    far: number;
    high: number;
    turns: number;
}

const UP = 190;
const DOWN = 260;

/** An empty shell: it jumps out of the gun, falls, and bounces once. */
export const Shell = ({ far, high, turns }: ShellOptions) => (
    <com
        w={0}
        h={0}
        motions={{
            t0: [
                { of: 'shell', at: 0, ms: UP + DOWN, x: [0, far], rotation: [0, 360 * turns] },
                { of: 'shell', at: 0, ms: UP, y: [0, -high], ease: 'quadOut' },
                { of: 'shell', at: UP, ms: DOWN, y: [-high, 90] },
                { of: 'shell', at: UP + DOWN, ms: 110, y: [90, 64], x: [far, far * 1.25], ease: 'quadOut' },
                { of: 'shell', at: UP + DOWN + 110, ms: 130, y: [64, 96], x: [far * 1.25, far * 1.4] },
                { of: 'shell', at: UP + DOWN + 170, ms: 200, alpha: [1, 0] },
            ],
        }}
    >
        <image name="shell" src="ui://战斗PVE/弹壳" at={[-13, -5]} pivot={[0.5, 0.5]} />
    </com>
);
