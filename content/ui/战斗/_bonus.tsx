/** One bonus of a side. */
export const Bonus = ({ align }: { align: 'left' | 'right' }) => (
    <com w={190} h={24}>
        <text name="title" size={24} color="green" outline align={align} at={[0, 0]} w={190}>
            攻击+5%
        </text>
    </com>
);
