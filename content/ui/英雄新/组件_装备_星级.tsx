const STARS = [1, 2, 3, 4, 5];
const from = (star: number): string => STARS.slice(star - 1).join('|');

// The stars of a piece of equipment, out of those that it can reach, in the colour of its suit.
export default (
    <com
        w={100}
        h={20}
        pages={{
            星级: ['0', '1', '2', '3', '4', '5'],
            上限: ['0', '1', '2', '3', '4', '5'],
            品质: ['0', '1', '2', '3', '4', '5', '6'],
        }}
    >
        {STARS.map((star) => (
            <image src="ui://公用0组件/星_空" at={[(star - 1) * 20, 0]} w={20} h={20} when={`上限=${from(star)}`} />
        ))}
        {STARS.map((star) => (
            <image
                src="ui://公用0组件/星"
                tint="gold"
                at={[(star - 1) * 20, 0]}
                w={20}
                h={20}
                when={`星级=${from(star)}`}
                on={[
                    ['品质=0|1', { tint: '绿' }],
                    ['品质=2', { tint: '蓝' }],
                    ['品质=3', { tint: '紫' }],
                    ['品质=4', { tint: '橙' }],
                    ['品质=5|6', { tint: '红' }],
                ]}
            />
        ))}
    </com>
);
