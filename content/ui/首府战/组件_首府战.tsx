import { Body, onLeft, Page, RightHalf } from '../公用0组件/_sideways';

/** The war for the capital: how it goes, who fights best, and what one gets for it. */
export default (
    <Page>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="首府争夺战" self="stretch" />
        <box h={440} self="stretch" on={onLeft(104)}>
            <loader src="file:首府_战场" left={0} right={0} top={0} bottom={0} fit="cover" />
            <use of="ui://公用0组件/按钮_说明" name="按钮_说明" w={64} h={64} right={24} top={18} />
            <image src="ui://公用皮肤/fade-bottom" left={0} right={0} bottom={0} h={110} />
            <row left={24} right={24} bottom={10} h={64} gap={14} align="center">
                <use of="ui://公用0组件/组件_阵营标志_小" name="com_force" />
                <text name="text_owner" size={28} outline grow={1}>
                    旧都 · 无主之地
                </text>
                <column w={220} gap={2}>
                    <text name="text_state" size={24} color="amber" align="right" self="stretch" outline>
                        距离开战
                    </text>
                    <text name="text_time" size={28} align="right" self="stretch" outline>
                        00:30:00
                    </text>
                </column>
            </row>
        </box>
        <Body gap={12} justify="end">
            <RightHalf gap={12}>
                <use of="ui://公用0组件/组件_分页列表" name="com_tabs" />
                <box name="节点_分页" grow={1} self="stretch" />
            </RightHalf>
            <row gap={20} justify="center" self="stretch">
                <use of="ui://公用0组件/按钮_公用_蓝" name="btn_last" title="上届战报" w={240} />
                <use of="ui://公用0组件/按钮_公用_黄" name="btn_go" title="前往首府" w={240} />
            </row>
        </Body>
    </Page>
);
