/** The city is one of those for which the forces fight tonight. */
export default (
    <com w={92} h={92}>
        <box at={[2, 2]} w={88} h={88} bg="btn-round" align="center" justify="center">
            <image src="icon:battle-gear" w={56} h={56} tint="amber" />
        </box>
        <use of="ui://公用1/公用_按钮_空" name="btn_gz" at={[0, 0]} w={92} h={92} />
    </com>
);
