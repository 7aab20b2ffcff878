// Lies over everything and takes all taps; the spinner comes when the wait gets long.
export default (
    <com w={750} h={1334} gap={16} justify="center" align="center" pages={{ 线路: ['正常', '断开'] }}>
        <use of="ui://提示/按钮_等待" name="按钮_点击" left={0} right={0} top={0} bottom={0} />
        <use of="ui://提示/组件_加载动画" name="com_loading_ani" />
        <column bg="dialog" w={440} pad={[28, 32, 28, 32]} gap={24} align="center" when="线路=断开">
            <text size={24} color="text">
                网络断开了，正在重新连接
            </text>
            <use of="ui://公用0组件/按钮_公用_蓝" name="btn_leave" title="返回登录" w={220} />
        </column>
    </com>
);
