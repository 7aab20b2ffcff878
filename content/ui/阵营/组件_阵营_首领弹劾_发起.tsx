const RULES = ['text_desc1', 'text_desc2', 'text_desc3', 'text_desc4'];

/** Puts the president to the vote: who he is, what are the rules, and what it costs. */
export default (
    <com w={660} bg="dialog" align="center">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="首领弹劾" />
        <column pad={[20, 28, 32, 28]} gap={18} align="center">
            <row bg="inset-lit" w={604} h={148} pad={[0, 24, 0, 20]} gap={20} align="center">
                <use of="ui://公用0组件/组件_玩家头像" name="com_item_player" />
                <column grow={1} gap={8}>
                    <text size={24} color="dim">
                        现任总统
                    </text>
                    <text name="text_name" size={28} color="gold" outline self="stretch">
                        市长
                    </text>
                </column>
                <image src="icon:banging-gavel" w={96} h={96} tint="amber" alpha={0.8} />
            </row>
            <column gap={10} self="stretch">
                {RULES.map((name, i) => (
                    <row gap={12} self="stretch">
                        <text size={24} color="amber" w={28}>
                            {`${i + 1}.`}
                        </text>
                        <text name={name} size={24} wrap w={560}>
                            阵营战力前十的成员可以发起弹劾
                        </text>
                    </row>
                ))}
            </column>
            <row gap={20} align="center" justify="center">
                <loader name="icon_consume" w={44} h={44} fit="inside" />
                <text name="text_consume" size={28} color="gold" w={110}>
                    500
                </text>
                <use of="ui://公用0组件/按钮_公用_红_大" name="btn_launch" title="发起弹劾" w={260} />
                <use of="ui://公用0组件/按钮_说明" name="按钮_说明" w={64} h={64} />
            </row>
        </column>
    </com>
);
