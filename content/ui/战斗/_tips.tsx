import type { Color, Picture } from '#tools/ui/markup';

/** A small sign over a group, with what it uses; it goes by itself. */
export const SkillSign = ({ icon, tint, title }: { icon: Picture; tint: Color; title: string }) => (
    <com
        w={0}
        h={0}
        motions={{
            t0: [
                { of: 'sign', at: 0, ms: 160, x: [-26, 0], alpha: [0, 1], ease: 'cubicOut' },
                { of: 'sign', at: 720, ms: 260, y: [0, -16], alpha: [1, 0] },
            ],
        }}
    >
        <row name="sign" at={[-84, -116]} w={168} h={36} bg="toast" justify="center" align="center" gap={6}>
            <image src={icon} w={26} h={26} tint={tint} />
            <text name="title" fixed size={24} color={tint} outline>
                {title}
            </text>
        </row>
    </com>
);
