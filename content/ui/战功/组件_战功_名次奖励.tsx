/** What each place brings when the year is settled. */
export default (
    <com w={660} h={1000} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="战功排行奖励" self="stretch" />
        <column pad={[16, 28, 24, 28]} gap={10} grow={1} self="stretch">
            <list name="list" item="ui://战功/组件_战功_名次奖励_行" gap={8} grow={1} self="stretch" />
        </column>
    </com>
);
