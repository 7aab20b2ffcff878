/** A beast in a city, with its armies, or the reward for having beaten it. */
export default (
    <com w={92} h={104} pages={{ 状态: ['入侵', '战斗', '领奖'] }}>
        <image src="ui://世界/光晕" tint="gold" at={[-10, -12]} w={112} h={112} when="状态=领奖" keep />
        <box at={[2, 0]} w={88} h={88} bg="btn-round" />
        <image src="icon:wyvern" tint="red" at={[14, 10]} w={64} h={64} when="状态=入侵" keep />
        <image src="icon:crossed-swords" tint="amber" at={[16, 12]} w={60} h={60} when="状态=战斗" keep />
        <image src="ui://世界/宝箱" at={[18, 14]} w={56} h={56} when="状态=领奖" keep />
        <text name="text_number" size={24} color="gold" outline align="center" at={[2, 66]} w={88}>
            5
        </text>
        <use of="ui://公用1/公用_按钮_空" name="btn_ok" at={[0, 0]} w={92} h={104} />
    </com>
);
