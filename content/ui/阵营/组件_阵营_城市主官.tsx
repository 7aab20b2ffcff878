import { Body, onLeft, Page, RightHalf } from '../公用0组件/_sideways';
import { Home } from './_home';
import { Rows } from './_members';

/** The cities of the force with those who govern them. */
export default (
    <Page pages={{ 列表: ['有', '无'] }}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" order={5} title="执政官" self="stretch" />
        <box h={220} self="stretch" on={onLeft(0)}>
            <Home low={110} />
            <row bg="shade" left={0} right={0} bottom={0} h={108} pad={[0, 24, 0, 24]} gap={16} align="center">
                <image src="icon:skeleton-key" w={72} h={72} tint="gold" />
                <text size={24} outline wrap grow={1}>
                    执政官每晚22点领取所辖城池的俸禄。每座城池一天只能任命一次。
                </text>
                <text size={24} outline>
                    只看空缺
                </text>
                <use of="ui://公用0组件/按钮_勾选" name="btn_checkbox" />
            </row>
        </box>
        <Body>
            <RightHalf>
                <box grow={1} self="stretch">
                    <Rows name="list_city" item="ui://阵营/组件_阵营_城市主官_行" none={{ name: 'text_none' }} />
                </box>
                <row h={72} gap={16} align="center" self="stretch">
                    <use of="ui://公用0组件/按钮_左" name="btn_last" />
                    <text name="text_page" size={24} align="center" grow={1}>
                        1/1
                    </text>
                    <use of="ui://公用0组件/按钮_右" name="btn_next" />
                </row>
            </RightHalf>
        </Body>
    </Page>
);
