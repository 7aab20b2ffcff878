import { Body, Page, RightHalf } from '../公用0组件/_sideways';

// The tasks of a chapter, between its story and what the whole chapter brings.
export default (
    <Page on={[['手机=横', { w: 1472 }]]}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="篇章任务" self="stretch" />
        <Body>
            <box h={196} self="stretch" on={[['手机=横', { grow: 1 }]]}>
                <loader src="file:英雄_背景" left={0} right={0} top={0} bottom={0} fit="cover" alpha={0.8} />
                <image src="ui://公用皮肤/fade-bottom" left={0} right={0} bottom={0} h={170} />
                <column left={20} right={20} bottom={12} gap={8}>
                    <row gap={12} align="center">
                        <text name="text_chapter" size={32} color="amber" outline grow={1}>
                            第1篇 天黑以后
                        </text>
                        <text name="text_pro" size={28} color="gold" outline>
                            {'{cur}/{max}'}
                        </text>
                    </row>
                    <text name="text_story" size={24} outline wrap lineGap={4}>
                        秘书被锁进了研究所，隔着玻璃还在念今天的日程：第一项，活到天亮。
                    </text>
                </column>
            </box>
            <RightHalf>
                <list name="task_list" item="ui://新手引导/组件_章节任务_行" gap={10} grow={1} self="stretch" />
            </RightHalf>
            <column bg="panel" pad={[10, 16, 12, 16]} gap={8} self="stretch">
                <text size={24} color="gold">
                    篇章奖励
                </text>
                <row gap={14} align="center">
                    <list name="list" item="ui://公用0组件/组件_公用_物品_小" dir="row" gap={8} h={92} grow={1} />
                    <use of="ui://公用0组件/按钮_公用_黄" name="btn_receive" title="领取" />
                </row>
            </column>
        </Body>
    </Page>
);
