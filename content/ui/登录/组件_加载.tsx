// Shown while the player enters the game or goes from one scene to another. Publishers' own pictures speak for themselves.
export default (
    <com w={750} h={1334} opaque align="center" pages={{ 背景类型: ['def', 'other'] }}>
        <shape fill={0x07090b} left={0} right={0} top={0} bottom={0} />
        <loader name="bg" fit="cover" left={0} right={0} top={0} bottom={0} />
        <column left={0} right={0} bottom={86} gap={14} align="center">
            <text name="title" font="ui://fontNum/金" size={36}>
                96%
            </text>
            <box w={706} h={30} bg="track">
                <image name="bar" src="ui://公用皮肤/fill-gold" at={[8, 7]} w={690} h={16} />
            </box>
            <text size={24} color="text" when="背景类型=def">
                城门正在打开，请站在黄线后面
            </text>
        </column>
    </com>
);
