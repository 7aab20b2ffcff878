export default (
    <button w={88} h={84} align="center" justify="center">
        <box w={80} h={80} bg="btn-round" align="center" justify="center">
            <image src="ui://公用0/图标_美元" w={54} h={54} />
        </box>
    </button>
);
