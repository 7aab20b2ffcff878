import { Body, Page, TabPlace } from '../公用0组件/_sideways';

// All about the buildings that earn money, in two tabs.
export default (
    <Page>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="建筑中心" self="stretch" />
        <Body gap={12}>
            <use of="ui://公用0组件/组件_分页列表" name="com_tabs" self="stretch" />
            <TabPlace />
        </Body>
        <use of="ui://公用节点/节点" name="节点_特效" at={[375, 560]} />
    </Page>
);
