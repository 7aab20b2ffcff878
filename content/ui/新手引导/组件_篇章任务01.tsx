// A chapter begins: its number, its name, and its story letter by letter.
export default (
    <com
        w={750}
        h={1334}
        opaque
        motions={{
            t0: [
                { of: 'veil', at: 0, ms: 500, alpha: [0, 1] },
                { of: 'text_num', at: 200, ms: 600, alpha: [0, 1], scale: [1.5, 1], ease: 'cubicOut' },
                { of: 'text_title', at: 500, ms: 500, alpha: [0, 1], y: [20, 0], ease: 'cubicOut' },
                { of: 'rule', at: 500, ms: 600, scale: [0, 1], ease: 'cubicOut' },
            ],
        }}
    >
        <shape
            name="veil"
            left={-1200}
            right={-1200}
            top={-800}
            bottom={-800}
            fill={0x07090b}
            fillAlpha={0.9}
            touchable={false}
        />
        <column left={0} right={0} top={0} bottom={0} gap={18} align="center">
            <box grow={2} />
            <text name="text_num" size={44} color="amber" pivot={[0.5, 0.5]} alpha={0}>
                01
            </text>
            <text name="text_title" size={44} color="white" alpha={0}>
                天黑以后
            </text>
            <image name="rule" src="ui://公用皮肤/divider" w={460} h={4} pivot={[0.5, 0.5]} />
            <text name="test_content" size={28} color="text" rich wrap w={560} h={240} lineGap={14}>
                秘书被锁进了研究所，隔着玻璃还在念今天的日程：第一项，活到天亮。
            </text>
            <text name="hint" fixed size={24} color="dim" hidden>
                点击继续
            </text>
            <box grow={3} />
        </column>
    </com>
);
