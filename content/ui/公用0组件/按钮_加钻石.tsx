// Lies under the amount of diamonds, and leads to more of them.
export default (
    <button w={192} h={54}>
        <image src="ui://公用皮肤/glass" right={0} top={2} w={36} h={36} />
        <image src="ui://公用0组件/符号_加" right={7} top={9} w={22} h={22} />
    </button>
);
