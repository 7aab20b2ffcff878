/** A moment that the game makes much of fills the screen. In a wide window all words stand beside its picture. */
export default (
    <com
        w={750}
        h={1334}
        opaque={false}
        pages={{ 手机: ['竖', '横'], 提示: ['有', '无'] }}
        on={[['手机=横', { w: 1480, h: 690 }]]}
        motions={{
            t0: [
                { of: 'picture', at: 0, ms: 420, scale: [1.12, 1], alpha: [0, 1], ease: 'cubicOut' },
                { of: '光芒', at: 60, ms: 600, scale: [0.3, 1], alpha: [0, 0.8], ease: 'quintOut' },
                { of: 'hero', at: 120, ms: 480, alpha: [0, 1], ease: 'cubicOut' },
                { of: 'icon', at: 260, ms: 320, scale: [2, 1], alpha: [0, 1], ease: 'cubicOut' },
                { of: 'text_words', at: 520, ms: 420, alpha: [0, 1] },
            ],
        }}
    >
        <loader name="picture" at={[375, 627]} w={0} h={0} fit="natural" on={[['手机=横', { at: [375, 430] }]]} />
        <loader name="hero" at={[55, 250]} w={640} h={768} on={[['手机=横', { at: [75, 50], w: 600, h: 720 }]]} />
        <image src="ui://公用皮肤/dusk" at={[650, -500]} w={1500} h={1900} when="手机=横" />
        <loader name="icon" at={[235, 220]} w={280} h={280} pivot={[0.5, 0.5]} on={[['手机=横', { at: [235, 110] }]]} />
        <box at={[0, 2]} w={750} h={120} on={[['手机=横', { at: [735, 40] }]]}>
            <image name="光芒" src="ui://公用_光芒/光芒" at={[75, -240]} w={600} h={600} alpha={0} pivot={[0.5, 0.5]} />
            <use of="ui://公用0组件/组件_特效_标题" name="eff_show" at={[75, 0]} />
        </box>
        <text
            name="text_words"
            size={24}
            color="gold"
            outline
            align="center"
            at={[35, 1030]}
            w={680}
            h={72}
            on={[['手机=横', { at: [770, 180] }]]}
        >
            三百人都住下了。东门的灯一直亮着，给一个人留的。
        </text>
        <list
            name="list"
            item="ui://公用1/组件_通用_恭喜获得_物品"
            dir="row"
            gap={14}
            at={[12, 1104]}
            w={726}
            h={170}
            on={[['手机=横', { at: [747, 270] }]]}
        />
        <text
            size={24}
            color="text"
            align="center"
            at={[12, 1292]}
            w={726}
            when="提示=有"
            on={[['手机=横', { at: [747, 630] }]]}
        >
            点击空白处关闭
        </text>
    </com>
);
