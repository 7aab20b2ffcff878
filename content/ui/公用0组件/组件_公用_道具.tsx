import { BIG, Slot, Tag } from './_slot';

// Items, role properties, titles. Some rewards come doubled: "crit".
export default (
    <Slot w={BIG} pages={{ crit: ['no', 'yes'] }}>
        <Tag bg="tag-red" when="crit=yes">
            暴击
        </Tag>
    </Slot>
);
