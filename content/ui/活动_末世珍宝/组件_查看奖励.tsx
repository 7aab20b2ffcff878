// What a round can bring, and how likely it is.
export default (
    <com w={680} h={1000} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="本轮奖励" self="stretch" />
        <column pad={[16, 30, 24, 30]} grow={1} align="center">
            <list name="list" item="ui://活动_末世珍宝/组件_查看奖励_行" gap={8} grow={1} w={620} />
        </column>
    </com>
);
