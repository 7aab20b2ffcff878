import { UseSome } from './_useSome';

// A box that gives what the player likes best of its content.
export default (
    <com w={660} bg="dialog" pages={{ 使用: ['可', '不可'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="选择奖励" self="stretch" />
        <column pad={[20, 28, 32, 28]} gap={20}>
            <text name="text_name" size={24} color="dim" self="center">
                人事档案：选择一种奖励
            </text>
            <list
                name="list"
                item="ui://背包/组件_选择宝箱_奖励"
                dir="wrap"
                columns={4}
                gap={14}
                columnGap={28}
                h={508}
                push
            />
            <UseSome />
        </column>
    </com>
);
