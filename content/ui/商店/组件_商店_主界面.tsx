import { forGoods, Page, Tabs } from '../公用0组件/_sideways';

// The supermarket: a shop behind each tab.
export default (
    <Page on={forGoods}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="超级市场" self="stretch" />
        <Tabs />
    </Page>
);
