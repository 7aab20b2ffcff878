/** One end of a secret path: a tap sends there. */
export default (
    <button w={150} h={92}>
        <box at={[35, 0]} w={80} h={64} bg="btn-round" align="center" justify="center">
            <image src="icon:secret-door" w={40} h={40} tint="cyan" />
        </box>
        <text name="title" size={24} outline at={[0, 64]} w={150} align="center">
            断桥
        </text>
    </button>
);
