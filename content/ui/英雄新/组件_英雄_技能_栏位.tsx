import { Badge } from '../公用0组件/_button';

// A slot for a skill: what the hero can do there, what the next level costs, or what opens the slot.
export default (
    <com
        w={346}
        h={144}
        bg="inset"
        pages={{
            类型: ['空位', '技能'],
            可学习: ['否', '是'],
            解锁: ['否', '是'],
            满级: ['否', '是'],
            失效: ['否', '是'],
            红点: ['无', '有'],
        }}
    >
        <use of="ui://公用0组件/组件_公用_技能框" name="com_item" at={[12, 12]} when="类型=技能" touchable={false} />
        <image src="ui://公用皮肤/q-empty" at={[12, 12]} w={120} h={120} when="类型=空位" />
        <image src="ui://公用0组件/符号_加" at={[44, 44]} w={56} h={56} tint="gold" when="类型=空位 & 可学习=是" />
        <image src="ui://公用0组件/符号_锁" at={[44, 44]} w={56} h={56} tint="dim" when="类型=空位 & 可学习=否" />
        <column left={144} right={10} top={14} bottom={12} gap={8} justify="center">
            <text name="title" size={24} rich self="stretch" when="类型=技能">
                天亮之前
            </text>
            <text name="level" size={24} rich when="类型=技能 & 解锁=是">
                3/10
            </text>
            <text name="tips" size={24} color="amber" when="类型=技能 & 解锁=否">
                30级开放
            </text>
            <use
                of="ui://公用0组件/进度条_公用_绿"
                name="组件_进度条"
                self="stretch"
                h={26}
                when="类型=技能 & 解锁=是 & 满级=否"
            />
            <text name="consume" size={24} color="dim" when="类型=技能 & 解锁=是 & 满级=是">
                已满级
            </text>
            <text size={24} color="gold" when="类型=空位 & 可学习=是">
                学习技能
            </text>
            <text name="文本_提示" size={24} color="dim" when="类型=空位 & 可学习=否">
                30级开放
            </text>
        </column>
        <use of="ui://公用1/公用_按钮_空" name="按钮_空" left={0} right={0} top={0} bottom={0} />
        <Badge right={-2} top={-4} />
    </com>
);
