// A player in the tree of the finals.
export default (
    <com
        w={168}
        h={172}
        pages={{ 选手: ['无', '有'], 出局: ['否', '是'], 押注: ['否', '是'], 自己: ['否', '是'] }}
        opaque
    >
        <box bg="inset" at={[38, 4]} w={92} h={92} when="选手=无" />
        <text size={36} color="dim" align="center" at={[38, 26]} w={92} when="选手=无">
            ?
        </text>
        <use
            of="ui://公用0组件/组件_玩家头像"
            name="com_item_player"
            at={[32, 0]}
            touchable={false}
            when="选手=有"
            on={[['出局=是', { grayed: true, alpha: 0.6 }]]}
        />
        <box bg="inset" at={[4, 102]} w={160} h={68} when="选手=有" />
        <text
            name="文本_名字"
            size={24}
            outline
            align="center"
            at={[-7, 108]}
            w={182}
            when="选手=有"
            on={[
                ['自己=是', { color: 'gold' }],
                ['出局=是', { color: 'dim' }],
            ]}
        >
            守塔的老周
        </text>
        <text name="文本_战力" size={24} color="amber" outline align="center" at={[0, 138]} w={168} when="选手=有">
            281.4K
        </text>
        <box bg="tag-gold" at={[104, 0]} w={62} h={28} when="押注=是">
            <text size={24} align="center" left={0} right={0} top={2}>
                已押
            </text>
        </box>
    </com>
);
