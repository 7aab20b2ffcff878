import { Body, Page, TabPlace } from '../公用0组件/_sideways';

// The forge: a place for equipment, the pieces for it, and what can be done with the chosen one.
export default (
    <Page pages={{ 空: ['否', '是'] }} on={[['手机=横', { w: 1476 }]]}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="装备锻造" self="stretch" />
        <Body>
            <use of="ui://装备/组件_装备_部位" name="equip_tab" />
            <list name="list" item="ui://装备/组件_装备_项" dir="row" gap={10} h={162} self="stretch" />
            <TabPlace />
        </Body>
        <use
            of="ui://公用0组件/组件_空状态"
            name="com_empty"
            title="这里还没有可用的装备"
            at={[175, 560]}
            on={[['手机=横', { at: [925, 240] }]]}
            when="空=是"
        />
    </Page>
);
