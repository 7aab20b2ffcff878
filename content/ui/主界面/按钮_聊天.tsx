export default (
    <button w={48} h={48} sound="dianji1">
        <image src="ui://主界面/功能_聊天" w={48} h={48} />
    </button>
);
