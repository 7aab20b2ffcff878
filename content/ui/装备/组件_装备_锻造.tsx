import { Operation } from './_operation';

// Forges a piece, or breaks it through to the next star.
export default (
    <Operation pages={{ c_状态: ['可开始', '进行中', '可完成', '满级'] }} top="满级">
        <column gap={16} when="c_状态=可开始">
            <use of="ui://装备/组件_装备_消耗" name="com_cost" />
            <row justify="center" gap={24}>
                <column gap={6} align="center">
                    <use of="ui://公用0组件/按钮_公用_蓝_大" name="按钮_立即完成" title="立即完成" w={270} />
                    <use of="ui://公用0组件/组件_消耗" name="cost_diamond" />
                </column>
                <column gap={6} align="center">
                    <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_开始" title="锻造" w={270} />
                    <text name="text_time" size={24} color="dim" h={36}>
                        00:10:00
                    </text>
                </column>
            </row>
        </column>
        <row justify="center" align="center" gap={24} h={140} when="c_状态=进行中">
            <text name="text_left" size={32} color="gold">
                00:09:12
            </text>
            <use of="ui://公用0组件/按钮_公用_蓝_大" name="按钮_加速" title="加速" w={240} />
        </row>
        <row justify="center" align="center" h={140} when="c_状态=可完成">
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_完成" title="完成" w={270} />
        </row>
    </Operation>
);
