/** Members who can govern a city, the strongest first. */
export default (
    <com w={660} bg="dialog" align="center" pages={{ 列表: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="任命执政官" />
        <column pad={[20, 28, 28, 28]}>
            <box w={604} h={760}>
                <list
                    name="list_player"
                    item="ui://阵营/组件_阵营_阵营主官_任命_行"
                    gap={6}
                    left={0}
                    right={0}
                    top={0}
                    bottom={0}
                />
                <box left={0} right={0} top={0} bottom={0} justify="center" align="center" when="列表=无">
                    <use of="ui://公用0组件/组件_空状态" title="没有可以任命的成员" />
                </box>
            </box>
        </column>
    </com>
);
