import type { Color, Picture } from '#tools/ui/markup';

/** The sign of an order that burns over a city: everybody of the force is to see it from afar. */
export const Order = ({ src, tint, label }: { src: Picture; tint: Color; label: string }) => (
    <com
        w={150}
        h={150}
        motions={{
            t0: [
                { of: 'light', at: 0, ms: 700, scale: [0.85, 1.12], alpha: [0.6, 1], ease: 'quadOut' },
                { of: 'light', at: 700, ms: 700, scale: [1.12, 0.85], alpha: [1, 0.6], ease: 'quadOut' },
            ],
        }}
    >
        <image name="light" src="ui://国战令/光" tint={tint} at={[0, -8]} w={150} h={150} pivot={[0.5, 0.5]} />
        <box at={[31, 20]} w={88} h={88} bg="btn-round" align="center" justify="center">
            <image src={src} w={56} h={56} tint="gold" />
        </box>
        <text size={24} color="gold" outline at={[0, 112]} w={150} align="center">
            {label}
        </text>
    </com>
);
