/** One bonus of a side. */
export default (
    <com w={190} h={24}>
        <text name="title" size={18} color="green" outline at={[0, 0]} w={190}>
            攻击+5%
        </text>
    </com>
);
