/** A mark over a city of the large map. */
export default (
    <com w={120} h={80}>
        <image src="icon:flying-flag" tint="cyan" at={[40, 26]} w={40} h={40} />
        <text name="title" size={24} color="cyan" outline align="center" at={[0, -4]} w={120}></text>
    </com>
);
