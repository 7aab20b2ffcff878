// What a round can bring, and how likely it is.
export default (
    <com w={680} h={1064} bg="dialog" pages={{ 手机: ['竖', '横'] }} on={[['手机=横', { w: 1308, h: 584 }]]}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="本轮奖励" self="stretch" />
        <column pad={[16, 30, 24, 30]} grow={1}>
            <list
                name="list"
                item="ui://活动_末世珍宝/组件_查看奖励_行"
                dir="wrap"
                gap={8}
                columnGap={8}
                grow={1}
                self="stretch"
            />
        </column>
    </com>
);
