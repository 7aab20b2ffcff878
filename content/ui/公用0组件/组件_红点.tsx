// A dot; with a number in "num" or "title" it tells how much there is to do.
export default (
    <com w={30} h={30} bg="badge" opaque={false}>
        <text name="num" size={24} align="center" at={[2, 3]} w={26} />
        <text name="title" size={24} align="center" at={[2, 3]} w={26} />
    </com>
);
