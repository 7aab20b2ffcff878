import type { Color, Picture } from '#tools/ui/markup';

/** One of the kinds of marks to choose from. */
export const MarkKind = ({ src, tint, label }: { src: Picture; tint: Color; label: string }) => (
    <button w={220} h={88} bg="inset" pages={{ select: ['no', 'yes'] }} on={[['select=yes', { bg: 'inset-lit' }]]}>
        <row at={[0, 0]} w={220} h={88} gap={14} align="center" justify="center">
            <image src={src} tint={tint} w={52} h={52} />
            <text size={28}>{label}</text>
        </row>
    </button>
);
