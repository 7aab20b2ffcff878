export default (
    <button w={88} h={88} align="center" justify="center">
        <image src="ui://公用0/图标_美元" w={48} h={48} />
    </button>
);
