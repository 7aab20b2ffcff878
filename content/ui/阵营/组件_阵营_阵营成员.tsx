/** The members of the force, ranked by what they are worth and what they have done. */
export default (
    <com w={750} h={1334} bg="page" pages={{ tab: ['主城', '战力', '杀敌', '战损', '建设'] }}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="阵营成员" self="stretch" />
        <column pad={[16, 24, 24, 24]} grow={1} gap={14}>
            <use of="ui://公用0组件/组件_分页列表" name="list" />
            <box name="节点_分页" grow={1} self="stretch" />
        </column>
    </com>
);
