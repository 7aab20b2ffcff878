/** What each place brings when the year is settled. */
export default (
    <com w={660} h={1060} bg="dialog" pages={{ 手机: ['竖', '横'] }} on={[['手机=横', { w: 1272, h: 592 }]]}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="战功排行奖励" self="stretch" />
        <column pad={[16, 28, 24, 28]} gap={10} grow={1} self="stretch">
            <list
                name="list"
                item="ui://战功/组件_战功_名次奖励_行"
                dir="wrap"
                gap={8}
                columnGap={8}
                grow={1}
                self="stretch"
            />
        </column>
    </com>
);
