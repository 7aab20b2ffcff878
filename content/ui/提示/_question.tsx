import type { Element } from '#tools/ui/markup';

/** A question or a notice, as tall as its text; `children` stand below the text. */
export const Question = ({ children }: { children?: Element | undefined }) => (
    <com
        w={600}
        bg="dialog"
        pages={{ 按钮类型: ['单按钮', '双按钮'], 文本类型: ['文本', '富文本'], 不再提示: ['否', '是'] }}
    >
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub" title="提示" self="stretch" />
        <column pad={[56, 44, 32, 44]} gap={48} align="center">
            <text name="文本_内容" size={28} w={512} wrap align="center" when="文本类型=文本">
                是否保存本次修改？
            </text>
            <text name="富文本_内容" size={28} w={512} wrap rich align="center" when="文本类型=富文本">
                是否花费[color=#FFEF3A]100[/color]钻石购买1次挑战次数
            </text>
            {children}
            <row gap={12} align="center" when="不再提示=是">
                <use of="ui://公用0组件/按钮_勾选" name="按钮_勾选" />
                <text name="文本_不再提示" fixed size={24} color="text">
                    不再提示
                </text>
            </row>
            <row gap={44}>
                <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_取消" title="取消" w={200} when="按钮类型=双按钮" />
                <use of="ui://公用0组件/按钮_公用_黄" name="按钮_确定" title="确定" w={200} />
            </row>
        </column>
    </com>
);
