// The try has failed: the next one is likelier, and diamonds undo it.
export default (
    <com w={600} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="升级失败" self="stretch" />
        <column pad={[32, 32, 32, 32]} gap={24} align="center">
            <text name="text_chance" size={28} color="text">
                {'下次成功率提高到{chance}%'}
            </text>
            <text size={24} color="dim">
                也可以花费钻石，让这一次直接成功
            </text>
            <row gap={32}>
                <use of="ui://公用0组件/按钮_公用_灰" name="btn_later" title="下次再试" w={230} h={84} />
                <use of="ui://公用0组件/按钮_公用_价格" name="btn_diamond" title="直接成功" w={230} />
            </row>
        </column>
    </com>
);
