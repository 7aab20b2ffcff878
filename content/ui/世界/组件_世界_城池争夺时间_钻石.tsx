/** Says that a city yields diamonds. */
export default (
    <com w={0} h={0}>
        <image src="icon:cut-diamond" tint="cyan" at={[-20, -42]} w={40} h={40} />
        <box at={[-44, -66]} w={88} h={88} />
    </com>
);
