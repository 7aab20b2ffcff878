// A post that somebody holds.
export default (
    <com w={116} h={28} bg="title" pad={[0, 6, 0, 12]} justify="center" opaque={false}>
        <text name="title" size={24} color="amber" align="center" self="stretch">
            参谋长
        </text>
    </com>
);
