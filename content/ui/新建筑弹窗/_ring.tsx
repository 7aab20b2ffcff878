import type { Picture } from '#tools/ui/markup';

/** One of the things that can be done with a building. */
export const RingButton = ({ src, label }: { src: Picture; label: string }) => (
    <button w={92} h={112}>
        <box at={[2, 0]} w={88} h={88} bg="btn-round" align="center" justify="center">
            <image src={src} w={52} h={52} tint="gold" />
        </box>
        <text size={24} outline at={[0, 86]} w={92} align="center">
            {label}
        </text>
    </button>
);
