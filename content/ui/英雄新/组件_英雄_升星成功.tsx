const Side = ({ at }: { at: 1 | 2 }) => (
    <column gap={12} align="center" w={240}>
        <use of="ui://公用0组件/组件_英雄卡牌" name={`组件_卡牌${at}`} />
        <text
            name={`文本_阶级${at}`}
            size={24}
            rich
            color="蓝"
            on={[
                [`星级${at}=1`, { color: '紫' }],
                [`星级${at}=2`, { color: '橙' }],
                [`星级${at}=3`, { color: '红' }],
            ]}
        >
            {'{color}{star}星 {grade}阶'}
        </text>
    </column>
);

// A hero has won a star: what he was, and what he and his soldiers are now.
export default (
    <com
        w={750}
        h={1334}
        opaque={false}
        justify="center"
        align="center"
        gap={18}
        pages={{ 星级1: ['0', '1', '2', '3'], 星级2: ['0', '1', '2', '3'] }}
    >
        {/* Also over what a wide window shows beside the screen. */}
        <image src="ui://公用皮肤/shade" at={[-1500, -500]} w={3750} h={2334} touchable={false} />
        <use of="ui://公用1/公用_按钮_空" name="按钮_空" left={0} right={0} top={0} bottom={0} />
        <use of="ui://公用0组件/组件_特效_标题" name="eff_show" touchable={false} />
        <row gap={24} align="center" touchable={false}>
            <Side at={1} />
            <image src="ui://公用0组件/符号_右" w={56} h={56} tint="gold" />
            <Side at={2} />
        </row>
        <list name="list" item="ui://英雄新/组件_英雄_升星成功_行" gap={8} w={620} h={376} touchable={false} />
        <text size={24} color="dim">
            点击继续
        </text>
    </com>
);
