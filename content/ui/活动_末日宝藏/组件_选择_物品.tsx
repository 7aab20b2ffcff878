// A prize that may stand on the wheel.
export default (
    <button w={120} h={132} pages={{ 选中: ['否', '是'] }}>
        <image src="ui://公用皮肤/glow" at={[-10, -20]} w={140} h={140} when="选中=是" />
        <use of="ui://公用0组件/组件_公用_物品_小" name="com_item" at={[14, 0]} touchable={false} />
        <box bg="pill" at={[80, -8]} w={40} h={40} when="选中=是" touchable={false}>
            <image src="icon:check-mark" at={[3, 3]} w={34} h={34} tint="green" />
        </box>
        <text name="text_name" size={24} align="center" at={[0, 98]} w={120}>
            王者宝箱
        </text>
    </button>
);
