import { Body, onLeft, Page, RightHalf } from '../公用0组件/_sideways';

/** All milestones on one winding path, the highest at the top. */
export default (
    <Page>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="战功" self="stretch" />
        <box self="stretch" h={200} on={onLeft(102)}>
            <loader
                src="ui://战功/封面"
                left={0}
                right={0}
                top={0}
                bottom={0}
                fit="cover"
                focus={[0.72, 0.85]}
                on={[['手机=横', { src: 'ui://战功/封面_横' }]]}
            />
            <row at={[24, 20]} gap={14} align="center">
                <loader name="组件_战功图标" src="ui://图标_道具_资源/laurel-crown_4" w={72} h={72} />
                <column w={260} gap={4}>
                    <text name="level" size={36} color="gold" outline self="stretch">
                        1级战功
                    </text>
                    <text name="achievement" size={28} outline self="stretch">
                        5000
                    </text>
                </column>
            </row>
            <use of="ui://公用0组件/按钮_公用_蓝_小" name="按钮_查看战功" title="来源" left={24} bottom={18} />
            <use of="ui://公用0组件/按钮_说明" name="help" right={16} top={14} />
        </box>
        <Body gap={12} justify="end">
            <RightHalf>
                <list name="list" item="ui://战功/组件_战功_阶梯_行" gap={0} grow={1} self="stretch" />
            </RightHalf>
            <row self="stretch" h={90} gap={20} justify="center" align="center">
                <use of="ui://公用0组件/按钮_公用_蓝_大" name="btn_rank" title="排行" />
                <use of="ui://公用0组件/按钮_公用_黄_大" name="btn_reward" title="一键领取" />
            </row>
        </Body>
    </Page>
);
