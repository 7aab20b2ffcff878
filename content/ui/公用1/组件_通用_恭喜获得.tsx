const WIDE = { w: 1480, h: 690 };

const Hint = ({ when, bottom }: { when: '手机=竖' | '手机=横'; bottom?: number }) => (
    <text
        size={24}
        color="text"
        align="center"
        when={when}
        on={[['最后一页=否', { text: '点击空白处，后面还有' }]]}
        {...(bottom === undefined ? { self: 'stretch' } : { left: 0, right: 0, bottom })}
    >
        点击空白处关闭
    </text>
);

// What the player has got, and what the game makes much of. A tap anywhere beside the goods goes on.
export default (
    <com
        w={750}
        h={1334}
        opaque={false}
        pages={{ 手机: ['竖', '横'], 最后一页: ['是', '否'], 时刻: ['否', '是'] }}
        on={[['手机=横', WIDE]]}
        motions={{
            t0: [{ of: '光芒', at: 60, ms: 600, scale: [0.3, 1], alpha: [0, 0.8], ease: 'quintOut' }],
            t1: [{ of: '光芒', at: 0, ms: 40_000, rotation: [0, 360], ease: 'linear' }],
        }}
    >
        {/* Also over what a wide window shows beside the screen. */}
        <image src="ui://公用皮肤/shade" at={[-1500, -500]} w={3750} h={2334} touchable={false} />
        <column left={0} right={0} top={0} bottom={0} align="center" justify="center" when="时刻=是">
            <use
                of="ui://公用1/组件_时刻"
                name="com_moment"
                w={750}
                h={1334}
                on={[['手机=横', { ...WIDE, pages: { 手机: '横' } }]]}
            />
        </column>
        <use of="ui://公用1/公用_按钮_空" name="按钮_空" left={0} right={0} top={0} bottom={0} />
        <column left={0} right={0} top={0} bottom={0} align="center" justify="center" when="时刻=否">
            <column w={750} h={1334} align="center" justify="center" on={[['手机=横', { ...WIDE, justify: 'start' }]]}>
                <box w={750} h={150} align="center">
                    <image
                        name="光芒"
                        src="ui://公用_光芒/光芒"
                        at={[75, -240]}
                        w={600}
                        h={600}
                        alpha={0}
                        pivot={[0.5, 0.5]}
                        touchable={false}
                    />
                    <use of="ui://公用0组件/组件_特效_标题" name="eff_show" touchable={false} />
                </box>
                <list
                    name="list"
                    item="ui://公用1/组件_通用_恭喜获得_物品"
                    dir="wrap"
                    columns={5}
                    gap={14}
                    w={726}
                    h={342}
                    push
                />
                <box h={36} />
                <Hint when="手机=竖" />
                <box h={30} />
                <image name="endPos" src="icon:backpack" w={88} h={88} tint="amber" />
                <Hint when="手机=横" bottom={24} />
            </column>
        </column>
    </com>
);
