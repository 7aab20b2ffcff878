// A finger that points at something; taps go through.
export default (
    <com w={750} h={1334} opaque={false} pages={{ 显示手指: ['否', '是'] }}>
        <box name="组件_点击" w={0} h={0} at={[0, 0]} />
        <use
            of="ui://新手引导/动画_新手引导_手指"
            name="动画_新手引导_手指"
            at={[0, 0]}
            when="显示手指=是"
            touchable={false}
        />
    </com>
);
