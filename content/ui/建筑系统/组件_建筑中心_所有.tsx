import { Tab, TabRight } from '../公用0组件/_sideways';
import { BELOW_TABS, Income } from './_parts';

// Every building that can be had, and the chosen one below or beside them.
export default (
    <Tab below={BELOW_TABS} pages={{ 拥有: ['是', '否'] }}>
        <TabRight>
            <list
                name="list"
                item="ui://建筑系统/组件_建筑中心_所有_卡"
                dir="wrap"
                columns={4}
                gap={10}
                columnGap={10}
                grow={1}
                self="stretch"
            />
        </TabRight>
        <box bg="panel" h={236} self="stretch" on={[['手机=横', { grow: 1 }]]}>
            <loader
                name="icon"
                left={16}
                right={506}
                top={28}
                bottom={28}
                fit="inside"
                on={[['手机=横', { left: 20, right: 20, top: 12, bottom: 206 }]]}
            />
            <use of="ui://公用节点/节点" name="节点_特效" at={[106, 130]} />
            <column left={214} right={20} bottom={16} gap={8} on={[['手机=横', { left: 20 }]]}>
                <row gap={10} align="center">
                    <text name="文本_名字" size={28} color="white">
                        废品站
                    </text>
                    <text name="text_level" size={24} color="dim">
                        12级
                    </text>
                    <box grow={1} />
                    <use of="ui://公用0组件/按钮_说明" name="btn_info" />
                </row>
                <row gap={16} align="center" h={34}>
                    <use of="ui://公用0组件/组件_星级_建筑" name="com_star" />
                    <row when="拥有=是">
                        <Income />
                    </row>
                </row>
                <row gap={16} align="center" when="拥有=是">
                    <use of="ui://公用0组件/按钮_公用_价格" name="btn_levelup_building" title="升级" w={210} />
                    <use of="ui://公用0组件/按钮_公用_蓝" name="btn_star" title="升星" w={170} h={84} />
                </row>
                <row gap={16} align="center" h={84} when="拥有=否">
                    <use of="ui://公用0组件/进度条_公用_黄" name="prg_fragment" grow={1} />
                    <use of="ui://公用0组件/按钮_公用_蓝" name="btn_go" title="获取" w={150} />
                </row>
            </column>
        </box>
    </Tab>
);
