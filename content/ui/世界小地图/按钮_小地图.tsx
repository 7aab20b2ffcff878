/** Lies over the small map: a tap opens the large one. */
export default (
    <button w={158} h={101} pages={{ 红点: ['无', '有'] }}>
        <image src="ui://公用皮肤/dot" right={-8} top={-8} w={24} h={24} when="红点=有" />
    </button>
);
