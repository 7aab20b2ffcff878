import { Page } from '../公用0组件/_sideways';

// What is said: to all, among the own force, and by the game itself. At the bottom the player joins in.
export default (
    <Page pages={{ 输入框: ['有', '无'] }} on={[['手机=横', { w: 1472 }]]}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="聊天" self="stretch" />
        <column pad={[12, 24, 16, 24]} grow={1} self="stretch">
            <use of="ui://公用0组件/组件_分页列表" name="分页列表" self="stretch" />
            <box name="节点_分页" self="stretch" grow={1} />
        </column>
        <use of="ui://聊天/组件_聊天_输入" name="组件_输入" self="stretch" when="输入框=有" />
    </Page>
);
