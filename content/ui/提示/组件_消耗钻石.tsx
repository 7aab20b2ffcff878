export default (
    <com w={600} bg="dialog" pages={{ 必弹: ['否', '是'], 用途: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="消耗钻石" self="stretch" />
        <column pad={[40, 44, 32, 44]} gap={24} align="center">
            <text name="text_purpose" size={28} w={512} wrap align="center" when="用途=有">
                购买高级招募令×1
            </text>
            <row gap={10} align="center">
                <text size={28}>花费</text>
                <use of="ui://提示/组件_消耗钻石_数量" name="text_cost" />
                <text size={28}>？</text>
            </row>
            <row gap={6} align="center">
                <text size={24} color="dim">
                    现有
                </text>
                <image src="ui://公用0/图标_钻石" w={28} h={28} />
                <text name="text_num" size={24} color="text">
                    12880
                </text>
            </row>
            <row gap={10} align="center" when="必弹=否">
                <use of="ui://公用0组件/按钮_勾选" name="btn_choose" />
                <text size={24} color="text">
                    以后不再询问
                </text>
            </row>
            <box h={4} />
            <row gap={44}>
                <use of="ui://公用0组件/按钮_公用_蓝" name="btn_cancle" title="取消" w={200} />
                <use of="ui://公用0组件/按钮_公用_黄" name="btn_ok" title="确定" w={200} />
            </row>
        </column>
    </com>
);
