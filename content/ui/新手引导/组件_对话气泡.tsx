const Bubble = ({ side }: { side: '左' | '右' }) => {
    const name = side === '左' ? 'left' : 'right';
    return (
        <column
            left={side === '左' ? 210 : 24}
            right={side === '左' ? 24 : 210}
            bottom={34}
            h={186}
            bg="paper"
            pad={[22, 28, 18, 28]}
            gap={10}
            when={`方向=${side}`}
        >
            <text name={`text_${name}_name`} size={28} color="dark" self="stretch">
                秘书
            </text>
            <text name={`text_${name}_content`} size={24} color="dark" rich wrap self="stretch">
                市长，首府争夺战已经开启，请您火速派兵前往。
            </text>
        </column>
    );
};

/** Somebody speaks to the player, from the left or from the right. */
export default (
    <com w={750} h={1334} opaque pages={{ 方向: ['左', '右'] }}>
        <shape left={-1200} right={-1200} top={-800} bottom={-800} fill={0x07090b} fillAlpha={0.3} touchable={false} />
        {/* Wider than itself, for phones held sideways. */}
        <image src="ui://公用皮肤/fade-bottom" left={-1200} right={-1200} bottom={0} h={300} />
        <loader name="licon" left={-10} bottom={0} w={250} h={350} fit="inside" when="方向=左" />
        <loader name="ricon" right={-10} bottom={0} w={250} h={350} fit="inside" when="方向=右" />
        <Bubble side="左" />
        <Bubble side="右" />
        <image
            name="next"
            src="icon:plain-arrow"
            tint="dark"
            w={26}
            h={26}
            right={48}
            bottom={52}
            hidden
            on={[['方向=右', { right: 234 }]]}
        />
    </com>
);
