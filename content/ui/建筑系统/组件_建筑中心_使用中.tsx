import { Tab, TabRight } from '../公用0组件/_sideways';
import { BELOW_TABS } from './_parts';

// The buildings on their lots, and what all of them earn.
export default (
    <Tab below={BELOW_TABS} pages={{ 列表: ['有', '无'] }}>
        <TabRight>
            <list
                name="list"
                item="ui://建筑系统/组件_建筑中心_使用中_行"
                gap={10}
                grow={1}
                self="stretch"
                when="列表=有"
            />
            <box grow={1} self="stretch" justify="center" align="center" when="列表=无">
                <use of="ui://公用0组件/组件_空状态" title="城里还没有能赚钱的建筑" />
            </box>
        </TabRight>
        <box h={120} self="stretch" on={[['手机=横', { grow: 1 }]]}>
            <loader src="file:英雄_背景" left={0} right={0} top={0} bottom={0} fit="cover" alpha={0.7} />
            <row left={24} right={20} bottom={16} h={88} gap={10} align="center">
                <image src="ui://公用0/图标_美元" w={48} h={48} />
                <text name="text_total" size={32} color="gold" outline grow={1}>
                    {'总收益 {income}/秒'}
                </text>
                <use of="ui://公用0组件/按钮_公用_蓝" name="btn_profit" title="收益明细" w={200} />
            </row>
        </box>
    </Tab>
);
