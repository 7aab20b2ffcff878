// All that the player's privileges add up to.
export default (
    <com w={700} bg="dialog" pages={{ 手机: ['竖', '横'] }} on={[['手机=横', { w: 1342 }]]}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="累计特权" self="stretch" />
        <column pad={[20, 28, 30, 28]} gap={18}>
            <row gap={22} align="center" self="stretch" h={132}>
                <box w={132} h={132}>
                    <image src="ui://公用皮肤/glow" at={[-34, -34]} w={200} h={200} alpha={0.7} />
                    <loader name="icon" at={[6, 6]} w={120} h={120} fit="inside" />
                </box>
                <column gap={8} grow={1}>
                    <text name="text_rank" size={36} color="gold" outline self="stretch">
                        中校
                    </text>
                    <text name="text_count" size={24} color="dim" self="stretch">
                        {'已有{num}项特权生效'}
                    </text>
                </column>
            </row>
            <list
                name="list"
                item="ui://军衔/组件_军衔_累计_行"
                dir="wrap"
                gap={10}
                columnGap={10}
                w={644}
                h={902}
                push
                on={[['手机=横', { w: 1286 }]]}
            />
        </column>
    </com>
);
