/** What one thing brings each second. */
const Rate = ({ icon, name }: { icon: '粮食' | '电力'; name: string }) => (
    <row h={64} bg="inset" pad={[0, 18, 0, 14]} gap={12} grow={1} align="center">
        <image src={`ui://公用0/图标_${icon}`} w={40} h={40} />
        <text name={name} size={24} color="green" grow={1} align="right">
            +5/秒
        </text>
    </row>
);

// What the defence line has earned, and earns.
export default (
    <com w={660} h={720} bg="dialog" pages={{ 收益: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="挂机收益" self="stretch" />
        <column pad={[22, 28, 28, 28]} gap={18} grow={1}>
            <row gap={16}>
                <Rate icon="粮食" name="文本_收益1" />
                <Rate icon="电力" name="文本_收益2" />
                <use of="ui://公用0组件/按钮_说明" name="按钮_说明" />
            </row>
            <row bg="title" h={52} pad={[0, 18, 0, 20]} align="center">
                <text size={24} grow={1}>
                    守线时间
                </text>
                <text name="文本_时间" size={24} color="gold">
                    {'{time}/12小时'}
                </text>
            </row>
            <box bg="inset-dim" grow={1} pad={14}>
                <list
                    name="list"
                    item="ui://公用0组件/组件_公用_物品_名称"
                    dir="wrap"
                    columns={4}
                    gap={12}
                    grow={1}
                    when="收益=有"
                />
                <use
                    of="ui://公用0组件/组件_空状态"
                    name="组件_空状态"
                    title="守住防线，收益马上就来"
                    self="center"
                    when="收益=无"
                />
            </box>
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_领取" title="领取" self="center" />
        </column>
    </com>
);
