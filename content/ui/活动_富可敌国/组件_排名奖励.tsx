// What places are worth.
export default (
    <com w={680} h={1100} bg="dialog" pages={{ 手机: ['竖', '横'] }} on={[['手机=横', { w: 1308, h: 734 }]]}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="排名奖励" self="stretch" />
        <column pad={[16, 30, 24, 30]} gap={12} grow={1} align="center">
            <text size={24} color="dim">
                零点按名次结算，奖励通过邮件发放
            </text>
            <list
                name="list"
                item="ui://活动_富可敌国/组件_排名奖励_行"
                dir="wrap"
                gap={8}
                columnGap={8}
                grow={1}
                self="stretch"
            />
        </column>
    </com>
);
