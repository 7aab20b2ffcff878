import { Behind, Body, Page, RightHalf } from '../公用0组件/_sideways';

/** Both halves are as wide as a phone. */
const WIDE = 1476;

// One group of a round: its table, and its fights.
export default (
    <Page on={[['手机=横', { w: WIDE, h: 690 }]]}>
        <Behind src="file:王者争霸_赛场" />
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="王者争霸" self="stretch" />
        <Body gap={8}>
            <row self="stretch" gap={12} align="center" h={76}>
                <column grow={1} gap={6}>
                    <text name="文本_届数轮数" size={32} color="gold" outline self="stretch">
                        {'第{n}届 第{x}轮'}
                    </text>
                    <text name="文本_倒计时" size={24} rich self="stretch">
                        距下一场：00:04:59
                    </text>
                </column>
                <use of="ui://公用0组件/按钮_公用_蓝_小" name="选项_布阵" title="布阵" w={104} h={72} />
                <use of="ui://公用0组件/按钮_公用_蓝_小" name="选项_押注" title="押注" w={104} h={72} />
                <use of="ui://公用0组件/按钮_公用_蓝_小" name="选项_奖励" title="奖励" w={104} h={72} />
                <use of="ui://公用0组件/按钮_说明" name="按钮_说明" />
            </row>
            <row self="stretch" align="center" h={64}>
                <use of="ui://公用0组件/按钮_左" name="btn_pageUp" />
                <text name="text_page" size={28} grow={1} align="center">
                    {'第{page}/{total}组'}
                </text>
                <use of="ui://公用0组件/按钮_右" name="btn_pageDown" />
            </row>
            <list name="list1" item="ui://王者争霸/组件_争霸_积分" gap={3} h={314} self="stretch" />
            <RightHalf>
                <list name="list2" item="ui://王者争霸/组件_争霸_场次" gap={8} grow={1} self="stretch" />
            </RightHalf>
        </Body>
        <use of="ui://王者争霸/组件_争霸_轮次" name="组件_底部" self="stretch" />
    </Page>
);
