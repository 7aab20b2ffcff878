// A place for a box that was won, and how long it stays shut.
export default (
    <button w={160} h={108} bg="inset" pages={{ 空闲: ['是', '否'], 类型: ['单人', '组队'], 可开启: ['否', '是'] }}>
        <text size={24} color="dim" align="center" left={0} right={0} top={40} when="空闲=是">
            空箱位
        </text>
        <box name="rewardInfos" left={0} right={0} top={0} bottom={0} when="空闲=否">
            <image src="ui://公用皮肤/glow" at={[10, -20]} w={140} h={120} when="可开启=是" />
            <image
                src="ui://阵营/宝箱_单人"
                at={[42, 2]}
                w={76}
                h={76}
                on={[['类型=组队', { src: 'ui://阵营/宝箱_组队' }]]}
            />
            <text
                name="text_time"
                size={24}
                outline
                align="center"
                left={0}
                right={0}
                top={78}
                on={[['可开启=是', { color: 'green' }]]}
            >
                02:59:59
            </text>
        </box>
    </button>
);
