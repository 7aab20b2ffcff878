const STARS = [1, 2, 3, 4, 5];

// A stage of the relics: where it is, whose traces are there, and the stars won.
export default (
    <com
        w={300}
        h={260}
        pages={{
            状态: ['未解锁', '可挑战', '已通关'],
            最新关卡: ['否', '是'],
            红点: ['无', '有'],
            星数: ['0', ...STARS.map(String)],
        }}
    >
        <loader name="icon" at={[0, 0]} w={300} h={200} on={[['状态=未解锁', { alpha: 0.35 }]]} />
        <image src="ui://公用皮肤/select" at={[-4, -4]} w={308} h={208} when="最新关卡=是" />
        <image src="icon:padlock" at={[122, 60]} w={56} h={56} tint="dim" when="状态=未解锁" />
        <text name="文本_名字" size={24} outline align="center" at={[6, 158]} w={288}>
            雪莉
        </text>
        <use of="ui://英雄遗迹/按钮_关卡" name="按钮_点击" at={[0, 0]} />
        {STARS.map((star) => (
            <image
                src="ui://公用0组件/星"
                at={[14 + 36 * (star - 1), 210]}
                w={34}
                h={34}
                tint="dim"
                alpha={0.4}
                on={[[`星数=${STARS.slice(star - 1).join('|')}`, { tint: 'gold', alpha: 1 }]]}
            />
        ))}
        <use
            of="ui://英雄遗迹/按钮_宝箱"
            name="按钮_宝箱"
            at={[212, 176]}
            pages={{ 红点: '无' }}
            on={[['红点=有', { pages: { 红点: '有' } }]]}
        />
    </com>
);
