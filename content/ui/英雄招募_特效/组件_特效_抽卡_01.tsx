// What a draw has brought: the results turn over one after the other.
export default (
    <com w={750} h={1334} pages={{ 状态: ['播放', '结束'] }}>
        <image src="ui://公用皮肤/shade" left={0} right={0} top={0} bottom={0} />
        <use of="ui://公用1/公用_按钮_空" name="按钮_空" left={0} right={0} top={0} bottom={0} />
        <use of="ui://公用0组件/组件_特效_标题" name="eff_show" at={[75, 210]} />
        <list
            name="list"
            item="ui://英雄招募_特效/组件_抽卡_牌"
            dir="wrap"
            columns={5}
            gap={18}
            columnGap={8}
            at={[29, 440]}
            w={692}
            h={430}
        />
        <use
            of="ui://公用0组件/按钮_公用_灰"
            name="按钮_跳过"
            title="跳过"
            left={291}
            top={960}
            w={168}
            when="状态=播放"
        />
        <use
            of="ui://公用0组件/按钮_公用_蓝"
            name="btn_close"
            title="收下"
            left={110}
            top={954}
            w={230}
            h={84}
            when="状态=结束"
        />
        <use of="ui://英雄招募_特效/按钮_再抽" name="按钮_再抽" left={410} top={948} when="状态=结束" />
    </com>
);
