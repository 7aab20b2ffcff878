export default (
    <button w={88} h={88} align="center" justify="center">
        <image src="ui://公用皮肤/glass" at={[16, 16]} w={56} h={56} />
        <image src="icon:binoculars" w={36} h={36} tint="gold" />
    </button>
);
