import { Behind, Page } from '../公用0组件/_sideways';
import { Change } from '../建筑系统/_parts';

const SIDEWAYS = '手机=横';

// One kind of soldiers: it is studied until the next level can be tried.
export default (
    <Page pages={{ 状态: ['研习', '升级', '满级'], 恢复: ['无', '有'] }} on={[[SIDEWAYS, { w: 1500 }]]}>
        <Behind src="file:英雄_背景" />
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="兵种科技" self="stretch" />
        <column grow={1} self="stretch" on={[[SIDEWAYS, { pad: [0, 750, 0, 0] }]]}>
            <column grow={1} justify="center" align="center" self="stretch">
                <box w={750} h={560}>
                    <image src="ui://公用皮肤/glow" at={[0, 200]} w={750} h={380} alpha={0.45} />
                    <loader name="img_building" at={[75, 0]} w={600} h={520} fit="inside" />
                    <use of="ui://公用节点/节点" name="icon" at={[375, 430]} />
                </box>
            </column>
            <column self="stretch" on={[[SIDEWAYS, { right: 0, top: 0, bottom: 0, w: 750, justify: 'center' }]]}>
                <column pad={[0, 24, 20, 24]} gap={10}>
                    <row gap={14} justify="center" align="center" h={60}>
                        <text name="text_name" size={36} color="white" outline>
                            步兵
                        </text>
                        <text name="text_level" size={28} color="gold">
                            {'{level}级'}
                        </text>
                    </row>
                    <Change label="攻击" now="text_attack" next="text_attack_next">
                        216
                    </Change>
                    <Change label="防御" now="text_defence" next="text_defence_next">
                        204
                    </Change>
                    <Change label="兵力" now="text_armyNumber" next="text_armyNumber_next">
                        288
                    </Change>
                </column>
                <column
                    bg="bar-bottom"
                    pad={[24, 24, 32, 24]}
                    gap={18}
                    self="stretch"
                    on={[[SIDEWAYS, { bg: 'panel' }]]}
                >
                    <column gap={10} when="状态=研习|升级">
                        <row justify="between" align="center">
                            <text name="text_times" size={24}>
                                {'研习次数 {times}/{max}'}
                            </text>
                            <text name="text_recover" size={24} color="dim" when="恢复=有">
                                {'{time}后恢复1次'}
                            </text>
                        </row>
                        <use of="ui://公用0组件/进度条_公用_黄" name="bar_exp" self="stretch" />
                    </column>
                    <row gap={24} justify="center" when="状态=研习">
                        <use of="ui://兵种科技/按钮_消耗_蓝" name="btn_one" title="研习1次" />
                        <use of="ui://兵种科技/按钮_消耗_黄" name="btn_ten" title="研习10次" />
                    </row>
                    <row gap={24} justify="center" align="center" when="状态=升级">
                        <column w={330} gap={6} align="center">
                            <text name="text_chance" size={28} color="gold">
                                {'成功率 {chance}%'}
                            </text>
                            <text name="text_take" size={24} color="dim">
                                {'消耗{times}次研习'}
                            </text>
                        </column>
                        <use of="ui://兵种科技/按钮_消耗_黄" name="btn_level" title="升级" />
                    </row>
                    <text size={28} color="gold" self="center" when="状态=满级">
                        已经达到最高等级
                    </text>
                </column>
            </column>
        </column>
    </Page>
);
