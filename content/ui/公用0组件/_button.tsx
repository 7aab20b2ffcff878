import type { Skin } from '#tools/ui/markup';

const SIZES = {
    small: { w: 124, h: 56, text: 24 },
    normal: { w: 168, h: 72, text: 28 },
    large: { w: 300, h: 88, text: 32 },
} as const;

/** A button with a caption; `w` of the layout that uses it makes it as wide as it likes. */
export function TextButton({ bg, size = 'normal' }: { bg: Skin; size?: keyof typeof SIZES }) {
    const { w, h, text } = SIZES[size];
    return (
        <button w={w} h={h} bg={bg} justify="center" pad={[0, 12, 6, 12]} pages={{ 红点: ['无', '有'] }}>
            <text name="title" size={text} align="center" outline self="stretch">
                确定
            </text>
            <Badge />
        </button>
    );
}

/** A round button with a sign on it. */
export function SignButton({ sign, w = 64, sound }: { sign: string; w?: number; sound?: string }) {
    return (
        <button
            w={w}
            h={w}
            bg="btn-round"
            justify="center"
            align="center"
            pages={{ 红点: ['无', '有'] }}
            {...(sound && { sound })}
        >
            <loader name="icon" src={`ui://公用0组件/符号_${sign}`} w={w * 0.62} h={w * 0.62} />
            <Badge />
        </button>
    );
}

/** The badge on the corner of whatever has the pages 红点. */
export function Badge({ right = -8, top = -8 }: { right?: number; top?: number }) {
    return (
        <use of="ui://公用0组件/组件_红点" name="组件_红点" right={right} top={top} when="红点=有" touchable={false} />
    );
}
