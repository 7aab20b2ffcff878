// What a draw has brought: the results turn over one after the other.
export default (
    <com w={750} h={1334} justify="center" align="center" gap={60} pages={{ 状态: ['播放', '结束'] }}>
        {/* Also over what a wide window shows beside the screen. */}
        <image src="ui://公用皮肤/shade" at={[-1500, -500]} w={3750} h={2334} touchable={false} />
        <use of="ui://公用1/公用_按钮_空" name="按钮_空" left={0} right={0} top={0} bottom={0} />
        <use of="ui://公用0组件/组件_特效_标题" name="eff_show" touchable={false} />
        <list
            name="list"
            item="ui://英雄招募_特效/组件_抽卡_牌"
            dir="wrap"
            columns={5}
            gap={18}
            columnGap={8}
            w={692}
            h={430}
        />
        <box w={750} h={96}>
            <use
                of="ui://公用0组件/按钮_公用_灰"
                name="按钮_跳过"
                title="跳过"
                at={[291, 10]}
                w={168}
                when="状态=播放"
            />
            <use
                of="ui://公用0组件/按钮_公用_蓝"
                name="btn_close"
                title="收下"
                at={[110, 6]}
                w={230}
                h={84}
                when="状态=结束"
            />
            <use of="ui://英雄招募_特效/按钮_再抽" name="按钮_再抽" at={[410, 0]} when="状态=结束" />
        </box>
    </com>
);
