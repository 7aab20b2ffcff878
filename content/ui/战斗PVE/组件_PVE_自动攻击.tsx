// Lets the gun fire by itself.
export default (
    <com w={660} h={680} bg="dialog" pages={{ 自动中: ['否', '是'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="自动开火" self="stretch" />
        <column pad={[24, 28, 30, 28]} gap={14} grow={1}>
            <box h={284}>
                {[1, 2, 3].map((place) => (
                    <use of="ui://战斗PVE/组件_PVE_自动_道具" name={`item${place}`} at={[(place - 1) * 207, 0]} />
                ))}
                <image
                    name="图标_箭头"
                    src="ui://公用0组件/符号_下"
                    w={34}
                    h={34}
                    rotation={180}
                    pivot={[0.5, 0.5]}
                    tint="gold"
                    at={[78, 252]}
                />
            </box>
            <box bg="inset-dim" h={100} pad={[14, 18, 14, 18]}>
                <text name="文本_描述" size={24} wrap self="stretch">
                    让机枪自己开火一段时间。
                </text>
            </box>
            <row h={40} gap={10} justify="center" align="center">
                <image src="icon:sentry-gun" w={28} h={28} tint="gold" when="自动中=是" />
                <text name="文本_自动时间" size={24} color="gold" when="自动中=是">
                    自动开火中 00:09:59
                </text>
                <text size={24} color="dim" when="自动中=否">
                    机枪在等你扣扳机
                </text>
            </row>
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_使用" title="使用" self="center" />
        </column>
    </com>
);
