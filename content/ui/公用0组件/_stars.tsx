import type { Step } from '#platform/ui/packed';

const STARS = [1, 2, 3, 4, 5];
const COLORS = ['蓝', '紫', '橙', '红'] as const;

/** Lights a star that has just been won. */
const won = (star: number): Step[] => [
    { of: `star${star}`, at: 0, ms: 350, scale: [2.4, 1], alpha: [0, 1], ease: 'cubicOut' },
];

/** The stars of a hero: how many, and in which of the four colours that each five of them lead through. */
export function HeroStars({ size }: { size: number }) {
    return (
        <com
            w={5 * size}
            h={size}
            pages={{ c_star: ['0', '1', '2', '3', '4', '5'], c_quality: [...COLORS] }}
            motions={Object.fromEntries(STARS.map((star) => [`t${star - 1}`, won(star)]))}
        >
            {STARS.map((star) => (
                <image src="ui://公用0组件/星_空" at={[(star - 1) * size, 0]} w={size} h={size} />
            ))}
            {STARS.map((star) => (
                <image
                    name={`star${star}`}
                    src="ui://公用0组件/星"
                    tint={COLORS[0]}
                    at={[(star - 1) * size, 0]}
                    w={size}
                    h={size}
                    pivot={[0.5, 0.5]}
                    when={`c_star=${STARS.slice(star - 1).join('|')}`}
                    on={COLORS.map((color) => [`c_quality=${color}`, { tint: color }])}
                />
            ))}
        </com>
    );
}
