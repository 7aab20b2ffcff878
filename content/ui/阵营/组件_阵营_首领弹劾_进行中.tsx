const Side = ({ name, title, color }: { name: string; title: string; color: 'green' | 'red' }) => (
    <column bg="field" w={294} h={96} gap={2} align="center" justify="center">
        <text size={24} color="dim">
            {title}
        </text>
        <text name={name} size={36} color={color} outline align="center" w={260}>
            6人
        </text>
    </column>
);

/** The vote on the president, and what each of the strongest has said so far. */
export default (
    <com w={660} bg="dialog" align="center" pages={{ 投票: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="弹劾进行中" />
        <column pad={[20, 28, 32, 28]} gap={16} align="center">
            <row bg="inset-lit" w={604} h={148} pad={[0, 24, 0, 20]} gap={20} align="center">
                <use of="ui://公用0组件/组件_玩家头像" name="com_item_player" />
                <column grow={1} gap={8}>
                    <text name="text_name" size={28} color="gold" outline self="stretch">
                        市长
                    </text>
                    <text name="text_launch_player" size={24} self="stretch">
                        {'{name} 发起了弹劾'}
                    </text>
                    <text name="text_launch_time" size={24} color="dim" self="stretch">
                        还剩 23:59:59
                    </text>
                </column>
            </row>
            <row gap={16}>
                <Side name="text_agree_num" title="同意弹劾" color="red" />
                <Side name="text_oppose_num" title="反对弹劾" color="green" />
            </row>
            <list name="list_msg" item="ui://阵营/组件_阵营_首领弹劾_消息" gap={4} w={604} h={636} />
            <row gap={20} justify="center" when="投票=有">
                <use of="ui://公用0组件/按钮_公用_红" name="btn_agree" title="同意" w={220} />
                <use of="ui://公用0组件/按钮_公用_绿" name="btn_oppose" title="反对" w={220} />
            </row>
        </column>
    </com>
);
