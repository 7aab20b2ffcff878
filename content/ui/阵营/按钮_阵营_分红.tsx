// The box of the dividend, while it is shut.
export default (
    <button w={132} h={140} gap={0} align="center" justify="center">
        <image src="ui://阵营/分红箱" w={78} h={78} grayed />
        <text size={24} color="dim" align="center" outline w={132}>
            冬季22点
        </text>
        <text name="text_day" size={24} color="dim" align="center" outline w={132}>
            后天
        </text>
    </button>
);
