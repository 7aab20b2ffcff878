const STEPS = [1, 2, 3, 4, 5];
const reached = (step: number): string => STEPS.slice(step - 1).join('|');

// The hero's colour and stars, what the five steps to the next one add, and what the next step costs.
export default (
    <com
        w={750}
        h={580}
        opaque={false}
        pages={{ 星级: ['0', '1', '2', '3'], 阶级: ['0', '1', '2', '3', '4', '5'], 满级: ['否', '是'] }}
    >
        <column pad={[16, 24, 16, 24]} gap={14} grow={1}>
            <row bg="inset" h={84} pad={[0, 24, 0, 24]} gap={20} align="center" justify="between">
                <use of="ui://公用0组件/组件_星级" name="组件_星级" />
                <text name="文本_阶级" size={28} color="gold" rich>
                    {'{color}{star}星 {grade}阶'}
                </text>
            </row>
            <box h={168}>
                <image src="ui://公用皮肤/track" at={[40, 145]} w={622} h={16} />
                {STEPS.map((step) => (
                    <use of="ui://英雄新/组件_升星_属性" name={`属性${step}`} at={[(step - 1) * 142.5, 0]} />
                ))}
                {STEPS.map((step) => (
                    <image src="ui://公用皮肤/knob" at={[(step - 1) * 142.5 + 51, 138]} w={30} h={30} tint="dim" />
                ))}
                {STEPS.map((step) => (
                    <image
                        src="ui://公用皮肤/knob"
                        at={[(step - 1) * 142.5 + 51, 138]}
                        w={30}
                        h={30}
                        when={`阶级=${reached(step)}`}
                    />
                ))}
                {STEPS.map((step) => (
                    <use
                        of="ui://英雄新/组件_升星_闪光"
                        name={`ani${step}`}
                        at={[(step - 1) * 142.5, 0]}
                        touchable={false}
                    />
                ))}
            </box>
            <box grow={1} />
            <row gap={56} justify="center" when="满级=否">
                <use of="ui://公用0组件/组件_公用_物品" name="item1" />
                <use of="ui://公用0组件/组件_公用_物品" name="item2" />
            </row>
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_升星" title="升星" self="center" when="满级=否" />
            <text size={32} color="gold" outline self="center" when="满级=是">
                已达到最高星级
            </text>
            <box grow={1} when="满级=是" />
        </column>
    </com>
);
