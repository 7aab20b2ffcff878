import { Page } from '../公用0组件/_sideways';

// All equipment there is, and what the forge works on now.
export default (
    <Page pages={{ 进行中: ['否', '是'], 完成: ['否', '是'] }} on={[['手机=横', { w: 1466 }]]}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="锻造所" self="stretch" />
        <column pad={[16, 24, 0, 24]} gap={14} grow={1} self="stretch">
            <use of="ui://装备/组件_装备_分页栏" name="组件_分页栏" />
            <list
                name="list_equip"
                item="ui://装备/组件_装备_列表_行"
                dir="wrap"
                gap={10}
                columnGap={14}
                grow={1}
                self="stretch"
            />
        </column>
        <row bg="bar-bottom" pad={[16, 24, 24, 24]} gap={18} align="center" self="stretch" when="进行中=是">
            <use of="ui://公用0组件/组件_公用_装备_小" name="组件_正在突破装备" />
            <column grow={1} gap={6}>
                <text name="组件_正在突破装备名称" size={24} rich outline>
                    消防斧
                </text>
                <text name="text_time" size={24} color="gold">
                    00:09:12
                </text>
            </column>
            <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_加速" title="加速" h={88} when="完成=否" />
            <use of="ui://公用0组件/按钮_公用_黄" name="按钮_完成" title="完成" h={88} when="完成=是" />
        </row>
    </Page>
);
