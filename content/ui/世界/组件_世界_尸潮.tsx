/** Zombies before a city: how long until they attack, and then until they are gone. */
export default (
    <com w={0} h={0} pages={{ 状态: ['预告', '进行中'] }}>
        <box name="组件_容器" at={[-72, 34]} w={144} h={30} bg="pill">
            <image src="icon:shambling-zombie" tint="green" at={[6, 2]} w={26} h={26} />
            <text
                name="文本_倒计时"
                size={24}
                color="amber"
                at={[32, 3]}
                w={104}
                align="center"
                on={[['状态=进行中', { color: 'red' }]]}
            >
                00:30:00
            </text>
        </box>
        <loader name="rewardBox" at={[-112, 30]} w={38} h={38} fit="inside" />
    </com>
);
