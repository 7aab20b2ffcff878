/** What the player can do during a battle. */
export default (
    <button w={84} h={96}>
        <image src="ui://公用皮肤/btn-round" at={[8, 0]} w={68} h={68} />
        <loader name="icon" at={[22, 13]} w={40} h={40} />
        <text name="title" size={24} outline align="center" at={[-8, 70]} w={100}>
            下一战
        </text>
    </button>
);
