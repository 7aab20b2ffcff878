// At the side of the login: a round sign, and what it opens.
export default (
    <button w={88} h={100} gap={2} align="center">
        <box w={64} h={64} bg="btn-round" justify="center" align="center">
            <loader name="icon" src="icon:megaphone" w={40} h={40} />
        </box>
        <text name="title" size={24} color="text" align="center" outline>
            公告
        </text>
    </button>
);
