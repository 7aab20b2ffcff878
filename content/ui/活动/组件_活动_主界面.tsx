import { forGoods, Page, Tabs } from '../公用0组件/_sideways';

// Tabs of which each is a place of its own.
export default (
    <Page pages={{ 分页: ['有', '无'] }} on={forGoods}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="福利" self="stretch" />
        <column grow={1} when="分页=有">
            <Tabs />
        </column>
        <box grow={1} justify="center" align="center" when="分页=无">
            <use of="ui://公用0组件/组件_空状态" title="现在没有进行中的活动" />
        </box>
    </Page>
);
