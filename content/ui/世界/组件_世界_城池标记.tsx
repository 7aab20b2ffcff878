/** What an officer has written over a city, and how long it stays there. An order that burns there has its place below. */
export default (
    <com w={220} h={88} pages={{ 类型: ['进攻', '防守'], 命令: ['无', '有'] }}>
        <box at={[0, 0]} w={220} h={88} on={[['命令=有', { at: [0, -118] }]]}>
            <box at={[0, 0]} w={220} h={88} bg="pill" />
            <image
                src="icon:crossed-swords"
                tint="red"
                at={[14, 20]}
                w={48}
                h={48}
                on={[['类型=防守', { src: 'icon:shield', tint: 'blue' }]]}
            />
            <text name="文本_标记内容" size={24} at={[70, 14]} w={138}>
                集合进攻
            </text>
            <text name="文本_结束时间" size={24} color="amber" at={[70, 48]} w={138}>
                01:59:59
            </text>
            <use of="ui://公用1/公用_按钮_空" name="btn" at={[0, 0]} w={220} h={88} />
        </box>
    </com>
);
