export default (
    <com w={30} h={30} bg="badge" opaque={false}>
        <text name="num_imgfont" size={24} align="center" at={[2, 3]} w={26} />
    </com>
);
