/** What waits in an own city: the reward for taking it, the zombies before that, or diamonds. */
export default (
    <com
        w={92}
        h={104}
        pages={{ 类型: ['宝箱', '钻石', '清除丧尸'], 可领取: ['否', '是'] }}
        motions={{
            t0: [
                { of: 'rewardBox', at: 0, ms: 260, rotation: [0, -10] },
                { of: 'rewardBox', at: 260, ms: 260, rotation: [-10, 10] },
                { of: 'rewardBox', at: 520, ms: 260, rotation: [10, 0] },
            ],
        }}
    >
        <image src="ui://世界/光晕" tint="gold" at={[-10, -12]} w={112} h={112} when="可领取=是" keep />
        <box at={[2, 0]} w={88} h={88} bg="btn-round" />
        <loader name="rewardBox" at={[18, 14]} w={56} h={56} fit="inside" when="类型=宝箱" keep />
        <image
            src="icon:cut-diamond"
            tint="dim"
            at={[24, 10]}
            w={44}
            h={44}
            when="类型=钻石"
            keep
            on={[['可领取=是', { tint: 'cyan' }]]}
        />
        <image src="icon:shambling-zombie" tint="green" at={[14, 12]} w={64} h={64} when="类型=清除丧尸" keep />
        <text
            name="text_num_imgfont"
            size={24}
            color="gold"
            outline
            align="center"
            at={[2, 50]}
            w={88}
            when="类型=钻石"
            keep
        >
            120
        </text>
        <use of="ui://世界/进度条_钻石" name="prg_bar" at={[8, 90]} when="类型=钻石" keep />
        <use of="ui://公用1/公用_按钮_空" name="btn_ok" at={[0, 0]} w={92} h={104} />
    </com>
);
