/** Asks others to help with the research. */
export default (
    <button w={88} h={88} align="center" justify="center">
        <image src="ui://公用皮肤/glass" at={[19, 19]} w={50} h={50} />
        <image src="icon:shaking-hands" w={32} h={32} tint="green" />
    </button>
);
