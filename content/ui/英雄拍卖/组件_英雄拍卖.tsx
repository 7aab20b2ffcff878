// The hero of the day goes to whoever bids most; the calendar lies over the bids.
export default (
    <com
        w={750}
        h={1334}
        bg="page"
        pages={{ 手机: ['竖', '横'], c_显示: ['拍卖', '日历'], 新旧: ['新', '旧'] }}
        on={[['手机=横', { w: 1400 }]]}
    >
        <loader src="file:英雄_背景" left={0} right={0} top={96} h={1000} fit="cover" when="c_显示=拍卖" />
        {/* The picture ends in this colour. */}
        <shape fill="dark" left={0} right={0} top={1090} bottom={0} when="c_显示=拍卖" />
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="英雄拍卖" self="stretch" />
        <box grow={1} self="stretch">
            <use
                of="ui://英雄拍卖/组件_拍卖"
                name="组件_拍卖"
                left={0}
                right={0}
                top={0}
                bottom={0}
                when="c_显示=拍卖"
                on={[
                    ['手机=竖', { pages: { 手机: '竖' } }],
                    ['手机=横', { pages: { 手机: '横' } }],
                ]}
            />
            <use of="ui://公用0组件/按钮_说明" name="按钮_说明" w={64} h={64} right={212} top={34} when="c_显示=拍卖" />
            <use
                of="ui://英雄拍卖/组件_日历"
                name="组件_日历"
                left={24}
                top={24}
                bottom={24}
                on={[['手机=横', { left: 349 }]]}
                when="c_显示=日历 & 新旧=旧"
            />
            <use
                of="ui://英雄拍卖/组件_日历新"
                name="组件_日历新"
                left={24}
                top={24}
                bottom={24}
                on={[['手机=横', { left: 349 }]]}
                when="c_显示=日历 & 新旧=新"
            />
            <use
                of="ui://公用0组件/按钮_公用_蓝"
                name="按钮_日历"
                title="拍卖日历"
                right={24}
                top={24}
                when="c_显示=拍卖"
            />
            <use
                of="ui://公用0组件/按钮_公用_灰"
                name="按钮_英雄详情"
                title="英雄详情"
                left={24}
                top={24}
                when="c_显示=拍卖"
            />
        </box>
    </com>
);
