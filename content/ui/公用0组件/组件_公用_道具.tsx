import { BIG, Slot } from './_slot';

// Items, role properties, titles. Some rewards come doubled: "crit".
export default (
    <Slot w={BIG} pages={{ crit: ['no', 'yes'] }}>
        <box bg="tag-red" at={[3, 3]} w={66} h={28} when="crit=yes">
            <text size={18} at={[7, 2]}>
                暴击
            </text>
        </box>
    </Slot>
);
