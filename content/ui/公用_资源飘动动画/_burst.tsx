import type { Picture } from '#tools/ui/markup';

/** Small things that jump up from one point and fall: `tosses` says how far each gets. */
export function Burst({ src, tosses }: { src: Picture; tosses: [x: number, y: number][] }) {
    const pieces = tosses.map(([x, y], i) => ({ name: `piece${i}`, x, y, at: i * 30 }));
    return (
        <com
            w={0}
            h={0}
            motions={{
                t0: pieces.flatMap(({ name, x, y, at }) => [
                    { of: name, at, ms: 260, x: [0, x * 0.6], y: [0, y], alpha: [1, 1], ease: 'cubicOut' as const },
                    { of: name, at: at + 260, ms: 320, x: [x * 0.6, x], y: [y, 20], alpha: [1, 0] },
                ]),
            }}
        >
            {pieces.map(({ name }) => (
                <image name={name} src={src} at={[-16, -16]} w={32} h={32} alpha={0} />
            ))}
        </com>
    );
}
