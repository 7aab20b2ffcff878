import { Body, Page, RightHalf } from '../公用0组件/_sideways';

// A legend on stage: each hundred yuan bring him nearer.
export default (
    <Page pages={{ 状态: ['不可领取', '可领取'], 轮次: ['英雄', '四选一'] }}>
        <loader src="file:英雄_背景" left={0} right={0} top={0} bottom={0} fit="cover" />
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="英雄登场" self="stretch" />
        <Body justify="center">
            <RightHalf>
                <box self="stretch" grow={1}>
                    <image
                        src="ui://公用皮肤/glow"
                        left={40}
                        right={40}
                        top={0}
                        bottom={40}
                        alpha={0.6}
                        when="轮次=英雄"
                    />
                    <use
                        of="ui://公用0组件/组件_英雄立绘"
                        name="img_hero"
                        left={40}
                        right={40}
                        top={0}
                        bottom={0}
                        when="轮次=英雄"
                    />
                    <list
                        name="list_hero"
                        item="ui://黑金英雄/组件_黑金英雄_传奇"
                        dir="wrap"
                        columns={2}
                        gap={12}
                        columnGap={12}
                        left={0}
                        right={0}
                        top={110}
                        bottom={0}
                        when="轮次=四选一"
                    />
                    <text name="文本_名称" size={44} color="gold" outline at={[16, 16]}>
                        晏归
                    </text>
                    <text name="文本_时间" size={24} rich outline at={[16, 76]} when="轮次=英雄">
                        {'剩余[color=#ffd76e]{time}[/color]'}
                    </text>
                    <text size={24} outline at={[16, 76]} when="轮次=四选一">
                        四位传奇，每份任选一位
                    </text>
                    <use
                        of="ui://公用0组件/按钮_公用_蓝_小"
                        name="btn_info"
                        title="英雄详情"
                        right={10}
                        top={16}
                        when="轮次=英雄"
                    />
                </box>
            </RightHalf>
            <row self="stretch" h={142} bg="panel" pad={[6, 20, 6, 14]} gap={16} align="center" when="轮次=英雄">
                <use of="ui://公用0组件/组件_公用_物品" name="com_item_skill" />
                <column grow={1} gap={8}>
                    <text name="lb_skillName" size={24} color="gold">
                        请回
                    </text>
                    <text name="文本_满级属性" size={24} rich wrap self="stretch">
                        {'满星：[color=#ffd76e]{desc}[/color]'}
                    </text>
                </column>
            </row>
            <column bg="panel" self="stretch" pad={[14, 24, 18, 24]} gap={12} align="center">
                <row self="stretch" justify="between" align="center">
                    <text name="lb_pro" size={24} rich>
                        {'再充满100元得一份 [color=#ffd76e]{now}[/color]/{total}'}
                    </text>
                    <text name="lb_times" size={24} rich>
                        {'可领取[color=#ffd76e]{num}[/color]份'}
                    </text>
                </row>
                <use of="ui://公用0组件/进度条_公用_黄" name="pro" self="stretch" />
                <list name="list" item="ui://公用0组件/组件_公用_物品_名称" dir="row" gap={16} w={530} h={154} />
                <row gap={24}>
                    <use of="ui://公用0组件/按钮_公用_蓝_大" name="btn_recharge" title="去充值" w={270} />
                    <use
                        of="ui://公用0组件/按钮_公用_黄_大"
                        name="btn_get"
                        title="领取"
                        w={270}
                        on={[['状态=不可领取', { grayed: true }]]}
                    />
                </row>
            </column>
        </Body>
    </Page>
);
