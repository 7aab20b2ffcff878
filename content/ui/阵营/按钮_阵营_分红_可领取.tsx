// The dividend waits to be taken.
export default (
    <button w={132} h={140} gap={0} align="center" justify="center">
        <image src="ui://公用皮肤/glow" at={[-34, -40]} w={200} h={200} />
        <image src="ui://阵营/分红箱_开" w={104} h={104} />
        <text size={24} color="gold" align="center" outline w={132}>
            点击领取
        </text>
    </button>
);
