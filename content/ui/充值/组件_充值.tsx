import { Page } from '../公用0组件/_sideways';

// The store: cards, and diamonds for money, as many in a line as fit.
export default (
    <Page on={[['手机=横', { w: 1466 }]]}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="充值" self="stretch" />
        <column pad={[14, 24, 0, 24]} grow={1}>
            <list
                name="list"
                item="ui://充值/组件_充值_商品"
                dir="wrap"
                gap={14}
                columnGap={14}
                grow={1}
                self="stretch"
            />
        </column>
    </Page>
);
