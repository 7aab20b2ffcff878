// The heroes who could lead a part of another hero's soldiers.
export default (
    <com w={702} bg="dialog" pages={{ 符合条件: ['是', '否'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="任命副将" self="stretch" />
        <column pad={[18, 21, 28, 21]} gap={16} align="center">
            <list
                name="list"
                item="ui://英雄新/组件_英雄副将_任命_行"
                gap={10}
                h={720}
                self="stretch"
                when="符合条件=是"
            />
            <box h={420} self="stretch" justify="center" align="center" when="符合条件=否">
                <use of="ui://公用0组件/组件_空状态" title="没有符合条件的英雄" />
            </box>
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_任命" title="任命" />
        </column>
    </com>
);
