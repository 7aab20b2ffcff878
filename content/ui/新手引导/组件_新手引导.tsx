// Lies over all screens while the tutorial leads the player: a finger, and what he may touch.
export default (
    <com w={750} h={1334} opaque={false} pages={{ 显示: ['否', '是'], 显示手指: ['否', '是'], 提示: ['否', '是'] }}>
        <box name="组件_点击" w={169} h={192} at={[0, 0]} touchable={false} />
        <use
            of="ui://新手引导/动画_新手引导_手指"
            name="动画_新手引导_手指"
            at={[0, 0]}
            when="显示手指=是"
            touchable={false}
        />
        {/* No wider than it has to be: at the edges stand the player's task and the enemy's team. */}
        <column name="组件_提示" left={0} right={0} top={300} align="center" when="提示=是" touchable={false}>
            <column bg="toast" w={560} pad={[12, 0, 12, 0]} align="center">
                <text name="文本_提示" size={28} color="gold" outline align="center">
                    点击开始射击
                </text>
            </column>
        </column>
    </com>
);
