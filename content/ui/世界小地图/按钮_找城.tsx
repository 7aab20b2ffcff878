/** Leads to the search for a city. */
export default (
    <button w={88} h={88}>
        <image src="ui://公用皮肤/glass" at={[10, 6]} w={56} h={56} />
        <image src="icon:magnifying-glass" at={[22, 18]} w={32} h={32} tint="text" />
    </button>
);
