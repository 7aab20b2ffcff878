import { Tactic } from '../公用0组件/_team';

/** Who stands in one place of the defence line's team. */
export default (
    <com
        w={700}
        h={1180}
        bg="dialog"
        pages={{ 手机: ['竖', '横'], 英雄: ['有', '无'], 候选: ['有', '无'] }}
        on={[['手机=横', { w: 1400, h: 720 }]]}
    >
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub" self="stretch" />
        <column at={[24, 96]} w={652} h={400} gap={14}>
            <row gap={28} align="center" self="stretch">
                <box w={210} h={284}>
                    <image
                        src="ui://公用皮肤/glow"
                        at={[-50, -30]}
                        w={310}
                        h={340}
                        alpha={0.55}
                        when="英雄=有"
                        touchable={false}
                    />
                    <use
                        of="ui://公用0组件/组件_英雄卡牌"
                        name="com_item_hero"
                        at={[4, 0]}
                        scale={1.2}
                        when="英雄=有"
                    />
                    <box bg="inset" at={[4, 0]} w={202} h={284} when="英雄=无" justify="center" align="center">
                        <image src="icon:character" w={120} h={120} alpha={0.28} />
                    </box>
                </box>
                <column gap={14} grow={1}>
                    <text name="text_name" size={32} outline wrap self="stretch">
                        石守桥
                    </text>
                    <row gap={12} align="center" self="stretch" when="英雄=有">
                        <image src="icon:swords-emblem" w={40} h={40} tint="amber" />
                        <text name="text_power" size={32} color="gold" grow={1}>
                            12.8K
                        </text>
                    </row>
                    <row gap={14} align="center" self="stretch">
                        <use of="ui://公用0组件/组件_副官" name="组件_副官1" />
                        <use of="ui://公用0组件/组件_副官" name="组件_副官2" />
                        <text size={24} color="dim" wrap grow={1}>
                            前军和后军的副将
                        </text>
                    </row>
                    <text size={24} color="dim" wrap self="stretch">
                        守线的英雄也能出征
                    </text>
                </column>
            </row>
            <row gap={12} self="stretch">
                <Tactic />
                <use of="ui://公用0组件/组件_计策" name="组件_计策" />
            </row>
        </column>
        <column at={[24, 506]} w={652} h={550} gap={12} on={[['手机=横', { at: [724, 96], h: 500 }]]}>
            <use of="ui://公用0组件/组件_小标题" title="可上阵英雄" self="stretch" />
            <list
                name="list"
                item="ui://公用0组件/组件_编队_英雄"
                dir="wrap"
                columns={4}
                gap={12}
                columnGap={18}
                grow={1}
                self="stretch"
                when="候选=有"
            />
            <use
                of="ui://公用0组件/组件_空状态"
                name="组件_空状态"
                title="没有其他英雄了"
                self="center"
                when="候选=无"
            />
        </column>
        <row
            at={[24, 1070]}
            w={652}
            h={84}
            gap={24}
            justify="center"
            align="center"
            on={[['手机=横', { at: [724, 610] }]]}
        >
            <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_一键编队" title="最强上阵" w={240} />
            <use of="ui://公用0组件/按钮_公用_黄" name="按钮_保存编队" title="保存编队" w={240} />
        </row>
    </com>
);
