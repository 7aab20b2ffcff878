export default (
    <button w={60} h={60} sound="dianji1">
        <image src="ui://主界面/功能_聊天" at={[14, 10]} w={40} h={40} alpha={0.8} />
    </button>
);
