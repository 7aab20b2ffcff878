// A hero has awakened.
export default (
    <com w={750} h={1334} opaque={false} justify="center" align="center" gap={8}>
        {/* Also over what a wide window shows beside the screen. */}
        <image src="ui://公用皮肤/shade" at={[-1500, -500]} w={3750} h={2334} touchable={false} />
        <use of="ui://公用1/公用_按钮_空" name="按钮_空" left={0} right={0} top={0} bottom={0} />
        <use of="ui://公用0组件/组件_特效_标题" name="eff_show" touchable={false} />
        <box w={702} h={490}>
            <use of="ui://公用1/组件_时刻" name="com_moment" at={[0, 0]} touchable={false} />
            <use of="ui://公用0组件/组件_英雄卡牌" name="组件_卡牌" at={[267, 92]} touchable={false} />
        </box>
        <text name="text_power" size={32} color="green" outline>
            战力+1200
        </text>
        <list name="list" item="ui://英雄新/组件_英雄_觉醒_行" gap={8} w={644} h={150} push touchable={false} />
        <text size={24} color="dim">
            点击继续
        </text>
    </com>
);
