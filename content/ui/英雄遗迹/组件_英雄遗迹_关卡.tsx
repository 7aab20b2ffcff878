import { starPages, starsWon } from './_stars';

// A stage of the relics: where it is, whose traces are there, and the stars won.
export default (
    <com
        w={320}
        h={272}
        bg="panel"
        pages={{
            状态: ['未解锁', '可挑战', '已通关'],
            最新关卡: ['否', '是'],
            红点: ['无', '有'],
            星级奖励: ['无', '有'],
            星数: starPages,
        }}
        on={[['最新关卡=是', { bg: 'panel-light' }]]}
    >
        <use
            of="ui://英雄遗迹/组件_英雄遗迹_画面"
            name="组件_画面"
            at={[10, 10]}
            on={[['状态=未解锁', { alpha: 0.3 }]]}
        />
        <image src="icon:padlock" at={[132, 82]} w={56} h={56} tint="dim" when="状态=未解锁" />
        <box bg="tag-dark" at={[10, 10]} w={68} h={34}>
            <text
                name="文本_关卡"
                size={24}
                color="dim"
                align="center"
                at={[0, 3]}
                w={56}
                on={[['状态=可挑战|已通关', { color: 'gold' }]]}
            >
                12
            </text>
        </box>
        <text name="文本_名字" size={28} outline at={[22, 168]} w={200}>
            雪莉
        </text>
        {starsWon(20, 220)}
        <image src="ui://公用皮肤/select" at={[-3, -3]} w={326} h={278} when="最新关卡=是" touchable={false} />
        <use of="ui://英雄遗迹/按钮_关卡" name="按钮_点击" at={[0, 0]} />
        <use
            of="ui://英雄遗迹/按钮_宝箱"
            name="按钮_宝箱"
            at={[226, 182]}
            on={[['红点=有', { pages: { 红点: '有' } }]]}
        />
        <use of="ui://公用0组件/组件_红点" name="组件_红点" right={4} top={4} when="星级奖励=有" touchable={false} />
    </com>
);
