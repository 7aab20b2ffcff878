import { Tactic } from '../公用0组件/_team';
import { KINDS, SoldierRow } from './_row';

/** One march team: who leads it, with which soldiers, and who could lead it instead. */
export default (
    <com
        w={700}
        h={1304}
        bg="dialog"
        pages={{ 手机: ['竖', '横'], 指挥官: ['有', '无'], 前军类型: KINDS, 后军类型: KINDS, 候选: ['有', '无'] }}
        on={[['手机=横', { w: 1400, h: 800 }]]}
    >
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub" self="stretch" />
        <column at={[24, 96]} w={652} h={664} gap={14}>
            <row gap={28} align="center" self="stretch">
                <use of="ui://战斗编队/组件_指挥官" name="组件_指挥官" />
                <column grow={1} gap={14}>
                    <text name="文本_名字" size={36} outline self="stretch">
                        石守桥
                    </text>
                    <row gap={12} align="center" self="stretch" when="指挥官=有">
                        <image src="icon:swords-emblem" w={40} h={40} tint="amber" />
                        <text name="文本_总战力" size={32} color="gold" rich grow={1}>
                            {'战力 {power}'}
                        </text>
                    </row>
                    <row gap={12} align="center" self="stretch" when="指挥官=有">
                        <image src="icon:rank-3" w={40} h={40} tint="green" />
                        <text name="文本_总兵力" size={28} rich grow={1}>
                            {'兵力 {num}'}
                        </text>
                    </row>
                    <text size={24} color="dim" wrap self="stretch" when="指挥官=无">
                        点选一名英雄，他就带队出征。
                    </text>
                </column>
            </row>
            <row gap={12} self="stretch">
                <Tactic />
                <use of="ui://公用0组件/组件_计策" name="组件_计策" />
            </row>
            <column gap={10} self="stretch" when="指挥官=有">
                <SoldierRow place={1} kinds="前军类型" />
                <SoldierRow place={2} kinds="后军类型" />
            </column>
        </column>
        <column
            at={[24, 756]}
            w={652}
            h={434}
            gap={12}
            on={[
                ['指挥官=无', { at: [24, 512], h: 678 }],
                ['手机=横', { at: [724, 96], h: 560 }],
            ]}
        >
            <use of="ui://公用0组件/组件_小标题" title="可上阵英雄" self="stretch" />
            <list
                name="list"
                item="ui://战斗编队/组件_编队_候选"
                dir="wrap"
                columns={4}
                gap={12}
                columnGap={18}
                grow={1}
                self="stretch"
                when="候选=有"
            />
            <use of="ui://公用0组件/组件_空状态" title="没有其他英雄了" self="center" when="候选=无" />
        </column>
        <row
            at={[24, 1200]}
            w={652}
            h={84}
            gap={24}
            justify="center"
            align="center"
            on={[['手机=横', { at: [724, 690] }]]}
        >
            <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_一键编队" title="一键编队" w={240} />
            <use of="ui://公用0组件/按钮_公用_黄" name="按钮_保存编队" title="保存编队" w={240} />
        </row>
    </com>
);
