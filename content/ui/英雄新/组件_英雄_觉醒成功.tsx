const WIDE = { w: 1480, h: 690 };

// A hero has awakened.
export default (
    <com w={750} h={1334} opaque={false} pages={{ 手机: ['竖', '横'] }} on={[['手机=横', WIDE]]}>
        {/* Also over what a wide window shows beside the screen. */}
        <image src="ui://公用皮肤/shade" at={[-1500, -500]} w={3750} h={2334} touchable={false} />
        <use of="ui://公用1/公用_按钮_空" name="按钮_空" left={0} right={0} top={0} bottom={0} />
        <column left={0} right={0} top={0} bottom={0} align="center" justify="center">
            <box w={750} h={1334} on={[['手机=横', WIDE]]}>
                <use
                    of="ui://公用1/组件_时刻"
                    name="com_moment"
                    at={[0, 0]}
                    w={750}
                    h={1334}
                    pages={{ 提示: '无' }}
                    touchable={false}
                    on={[['手机=横', { ...WIDE, pages: { 手机: '横', 提示: '无' } }]]}
                />
                <column at={[0, 1090]} w={750} align="center" gap={12} on={[['手机=横', { at: [735, 270] }]]}>
                    <text name="text_power" size={32} color="green" outline>
                        战力+1200
                    </text>
                    <list
                        name="list"
                        item="ui://英雄新/组件_英雄_觉醒_行"
                        gap={8}
                        w={644}
                        h={130}
                        push
                        touchable={false}
                    />
                    <text size={24} color="dim">
                        点击继续
                    </text>
                </column>
            </box>
        </column>
    </com>
);
