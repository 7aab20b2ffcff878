const Strength = ({ label, name }: { label: string; name: string }) => (
    <row w={148} h={44} bg="inset" pad={[0, 14, 0, 14]} justify="between" align="center">
        <text size={24} color="dim">
            {label}
        </text>
        <text name={name} size={24}>
            128
        </text>
    </row>
);

// Trains the soldiers of one kind. "btn_buy_train" begins a batch, "btn_common_train" has it ready at once, begun or not.
export default (
    <com w={660} bg="dialog" pages={{ 状态: ['未开始', '训练中', '已满'], 训练令: ['无', '有'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" self="stretch" />
        <column pad={[20, 28, 32, 28]} gap={18}>
            <row gap={16}>
                <box w={272} h={272} bg="inset-dim">
                    <image src="ui://公用皮肤/glow" at={[16, 150]} w={240} h={100} alpha={0.4} />
                </box>
                <column grow={1} gap={12} justify="center">
                    <row gap={12} align="center">
                        <text name="text_name" size={32} color="white" outline>
                            步兵
                        </text>
                        <text name="text_leve" size={24} color="gold">
                            {'{level}级'}
                        </text>
                    </row>
                    <row gap={12} wrap>
                        <Strength label="攻击" name="text_att" />
                        <Strength label="防御" name="text_def" />
                        <Strength label="速度" name="text_speed" />
                        <Strength label="兵力" name="text_army" />
                    </row>
                    <row bg="title" h={52} pad={[0, 16, 0, 20]} align="center">
                        <text size={24} color="text" grow={1}>
                            营中士兵
                        </text>
                        <text name="text_arms_store" size={24} color="gold">
                            {'{had}/{max}'}
                        </text>
                    </row>
                </column>
            </row>
            <text name="text_order" size={24} color="green" self="center" when="训练令=有">
                {'训练令生效中，训练时间减半，剩余{time}'}
            </text>
            <column h={136} gap={14} justify="center" when="状态=未开始">
                <use of="ui://公用0组件/组件_数量" name="slider_train_ratio" self="stretch" />
                <row gap={14} align="center" justify="between">
                    <text name="text_train_num" size={24}>
                        {'训练 {train}/{maxTrain}'}
                    </text>
                    <row gap={6} align="center">
                        <image src="ui://公用0/图标_粮食" w={32} h={32} />
                        <text name="text_train_use" size={24}>
                            200/50K
                        </text>
                    </row>
                    <text name="text_train_time" size={24}>
                        00:01:40
                    </text>
                </row>
            </column>
            <column h={136} gap={14} justify="center" when="状态=训练中">
                <text name="text_training" size={24} self="center">
                    {'正在训练 {num} 名士兵'}
                </text>
                <use of="ui://公用0组件/进度条_公用_绿" name="prg_traim" title="{time}" self="stretch" />
            </column>
            <column h={136} gap={14} justify="center" when="状态=已满">
                <text size={28} color="gold" self="center">
                    兵营已满
                </text>
                <text size={24} color="dim" self="center">
                    给英雄补充兵力，就有位置训练新兵
                </text>
            </column>
            <row gap={32} justify="center" align="center" when="状态=未开始|训练中">
                <use of="ui://公用0组件/按钮_公用_价格" name="btn_common_train" title="立即完成" w={230} />
                <use
                    of="ui://公用0组件/按钮_公用_绿"
                    name="btn_buy_train"
                    title="开始训练"
                    w={230}
                    h={84}
                    when="状态=未开始"
                />
                <use
                    of="ui://公用0组件/按钮_公用_蓝"
                    name="btn_train_quick"
                    title="加速"
                    w={230}
                    h={84}
                    when="状态=训练中"
                />
            </row>
        </column>
        <use of="ui://公用节点/节点" name="icon" at={[164, 250]} />
    </com>
);
