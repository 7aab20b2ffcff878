import { Income } from './_parts';

// How the income of a building comes about.
export default (
    <com w={660} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="收益构成" self="stretch" />
        <column pad={[20, 28, 32, 28]} gap={16}>
            <row gap={20} align="center">
                <use of="ui://公用0组件/组件_公用_建筑碎片" name="btn_building" touchable={false} />
                <column grow={1} gap={8}>
                    <text name="文本_名字" size={28}>
                        废品站
                    </text>
                    <Income />
                    <text name="text_time" size={24} color="dim">
                        {'每{time}秒结算一次，最多攒{hours}小时'}
                    </text>
                </column>
            </row>
            <list name="list" item="ui://建筑系统/组件_建筑_加成_行" gap={8} h={352} />
        </column>
    </com>
);
