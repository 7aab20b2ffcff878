import { KINDS, SoldierRow } from './_row';

/** One march team: who leads it, with which soldiers, and who could lead it instead. */
export default (
    <com w={700} h={1150} bg="dialog" pages={{ 前军类型: KINDS, 后军类型: KINDS, 候选: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub" self="stretch" />
        <row pad={[24, 24, 12, 24]} gap={22} align="center">
            <use of="ui://战斗编队/组件_指挥官" name="组件_指挥官" />
            <column grow={1} gap={12}>
                <row gap={10} align="center">
                    <image src="icon:swords-emblem" w={28} h={28} tint="amber" />
                    <text name="文本_总战力" size={24} color="gold" rich grow={1}>
                        {'战力 {power}'}
                    </text>
                </row>
                <row gap={10} align="center">
                    <image src="icon:rank-3" w={28} h={28} tint="green" />
                    <text name="文本_总兵力" size={24} rich grow={1}>
                        {'兵力 {num}'}
                    </text>
                </row>
            </column>
            <use of="ui://公用0组件/组件_战术" name="组件_战术" />
            <use of="ui://战斗编队/组件_计策" name="组件_计策" />
        </row>
        <column pad={[0, 24, 12, 24]} gap={10}>
            <SoldierRow place={1} kinds="前军类型" />
            <SoldierRow place={2} kinds="后军类型" />
        </column>
        <use of="ui://公用0组件/组件_小标题" title="可上阵英雄" self="center" />
        <column grow={1} pad={[12, 30, 8, 30]}>
            <list
                name="list"
                item="ui://战斗编队/组件_编队_候选"
                dir="wrap"
                columns={4}
                gap={12}
                columnGap={16}
                grow={1}
                when="候选=有"
            />
            <use of="ui://公用0组件/组件_空状态" title="没有其他英雄了" self="center" when="候选=无" />
        </column>
        <row pad={[8, 26, 26, 26]} gap={24} justify="center">
            <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_一键编队" title="一键编队" w={240} />
            <use of="ui://公用0组件/按钮_公用_黄" name="按钮_保存编队" title="保存编队" w={240} />
        </row>
    </com>
);
