import { Page } from '../公用0组件/_sideways';

// The tree of technologies, and what the institute is working on.
export default (
    <Page pages={{ 进度: ['有', '无'] }} on={[['手机=横', { w: 1500 }]]}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="科技研究" self="stretch" />
        <column pad={[16, 24, 0, 24]} self="stretch">
            <use of="ui://科技/组件_科技_分页" name="togBtn" self="stretch" />
        </column>
        <row grow={1} self="stretch" justify="between">
            <list name="list" item="ui://科技/组件_科技_行" w={750} self="stretch" />
            <list name="list_other" item="ui://科技/组件_科技_行" w={750} self="stretch" when="手机=横" />
        </row>
        <use of="ui://科技/组件_科技_进行中" name="com_running" self="stretch" when="进度=有" />
    </Page>
);
