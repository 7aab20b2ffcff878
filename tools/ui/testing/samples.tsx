import type { Element } from '../markup';

/** Layouts with all that makes places change: pages that hide and turn, texts that grow and wrap, sizes from outside. */

/** As wide as its text. */
export const 标签: Element = (
    <com h={32} dir="row" bg="pill" pad={[0, 10, 0, 10]} gap={4} align="center" pages={{ 图标: ['无', '有'] }}>
        <image src="icon:star-formation" w={20} h={20} when="图标=有" />
        <text name="title" size={24}>
            标签
        </text>
    </com>
);

/**
 * The 150 by 72 are only what it brings along: 全屏 asks for a width of 240, and 确认框 lets it grow or
 * stretch. The text is centred both ways, so it stays in the middle at other widths.
 */
export const 按钮: Element = (
    <button w={150} h={72} bg="btn-gold" justify="center" align="center">
        <text name="title" size={28}>
            确定
        </text>
    </button>
);

/**
 * No height is given, because the wrapped message and the two optional rows decide how much is
 * needed. Three switches of two states make 2 × 2 × 2 = 8 forms. The cost shares a column with
 * `btn_ok`, so it stays above that button whether or not `btn_cancel` is shown.
 */
export const 确认框: Element = (
    <com
        w={620}
        bg="dialog"
        pad={28}
        gap={20}
        align="center"
        pages={{ 按钮: ['两个', '一个'], 勾选: ['无', '有'], 花费: ['无', '有'] }}
    >
        <text name="text_title" size={32}>
            提示
        </text>
        <text name="text_content" wrap self="stretch" align="center">
            确定要花费一百钻石，立刻完成这座建筑的升级吗？
        </text>
        <row name="勾选组" when="勾选=有" gap={10} align="center">
            <image src="icon:check-mark" w={32} h={32} />
            <text name="text_check" size={24}>
                今日不再提示
            </text>
        </row>
        <row gap={20} self="stretch">
            <use of="ui://试/按钮" name="btn_cancel" grow={1} when="按钮=两个" />
            <column gap={6} grow={1}>
                <row gap={6} align="center" justify="center" when="花费=有">
                    <image src="icon:cut-diamond" w={26} h={26} />
                    <text name="text_cost" size={24}>
                        100
                    </text>
                </row>
                <use of="ui://试/按钮" name="btn_ok" self="stretch" />
            </column>
        </row>
    </com>
);

/** One's own messages stand on the right. */
export const 聊天行: Element = (
    <com w={702} pad={10} gap={6} pages={{ 时间: ['无', '有'], 位置: ['左', '右'] }}>
        <text name="text_time" size={24} self="center" when="时间=有">
            12:30
        </text>
        <row gap={12}>
            <image src="icon:character" w={72} h={72} when="位置=左" />
            <column grow={1} gap={4} align="start" on={[['位置=右', { align: 'end' }]]}>
                <row gap={8} align="center">
                    <use of="ui://试/标签" name="com_tag" />
                    <text name="text_name" size={24}>
                        幸存者老王
                    </text>
                </row>
                <column bg="bubble-left" pad={12} on={[['位置=右', { bg: 'bubble-right' }]]}>
                    <text name="text_msg" maxW={440}>
                        今晚有人一起去打城吗？
                    </text>
                </column>
            </column>
            <image src="icon:character" w={72} h={72} when="位置=右" />
        </row>
    </com>
);

/**
 * Here both outer sizes are fixed, so what changes inside has to share 1334 of height. On page 2
 * the list stops growing and takes 300; on page 3 the help text goes, the chapter gets another
 * text at size 36, and the button moves to the end. `com_wide` gives 200 to a 标签, which has no
 * width of its own.
 */
export const 全屏: Element = (
    <com w={750} h={1334} bg="page" pages={{ 页签: ['1', '2', '3'], 红点: ['无', '有'] }}>
        <column pad={24} gap={18} grow={1}>
            <row gap={12} align="center">
                <text name="text_chapter" size={28} grow={1} on={[['页签=3', { size: 36, text: '终章' }]]}>
                    第一篇
                </text>
                <use of="ui://试/标签" name="com_count" />
                <image src="icon:star-formation" w={24} h={24} when="红点=有" />
            </row>
            <list name="list" item="ui://试/标签" grow={1} on={[['页签=2', { h: 300, grow: 0 }]]} />
            <text name="text_help" wrap when="页签=1|2">
                完成章节任务可以领取奖励
            </text>
            <use of="ui://试/按钮" name="btn_ok" w={240} self="center" on={[['页签=3', { self: 'end' }]]} />
            <use of="ui://试/标签" name="com_wide" w={200} />
            <shape name="mark" fill="red" w={20} h={20} right={10} bottom={10} when="红点=有" />
        </column>
    </com>
);

/** Only the name of whom it is about comes from code. */
export const 名牌: Element = (
    <com w={300} pages={{ 状态: ['在', '不在'] }}>
        <text name="text_name">石守桥</text>
        <text>守夜人</text>
        <text name="hint" fixed>
            点击继续
        </text>
        <text name="where" on={[['状态=不在', { text: '出征' }]]}>
            城里
        </text>
    </com>
);
