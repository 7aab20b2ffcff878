// What a building with a use of its own is for.
export default (
    <com w={600} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" self="stretch" />
        <column pad={[20, 36, 36, 36]} gap={16} align="center">
            <box w={240} h={240}>
                <image src="ui://公用皮肤/glow" at={[0, 48]} w={240} h={170} alpha={0.35} />
                <loader name="icon" at={[10, 0]} w={220} h={220} />
            </box>
            <text name="文本_等级" size={24} color="gold">
                {'{lv}级'}
            </text>
            <box bg="inset" pad={20} self="stretch">
                <text name="文本_描述" size={24} rich wrap w={488} lineGap={6}>
                    {'[color=#ffd76e]{name}[/color]<br/>{desc}'}
                </text>
            </box>
        </column>
    </com>
);
