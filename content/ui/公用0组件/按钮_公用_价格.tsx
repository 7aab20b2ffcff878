import { Badge } from './_button';

// Buys for the price that stands on it.
export default (
    <button
        w={168}
        h={84}
        bg="btn-gold"
        pad={[4, 12, 10, 12]}
        justify="center"
        align="center"
        pages={{ 红点: ['无', '有'] }}
    >
        <text name="title" size={24} outline align="center" self="stretch">
            购买
        </text>
        <row gap={8} align="center">
            <loader name="icon" src="ui://公用0/图标_钻石" w={30} h={30} />
            <text name="文本_价格" size={24} outline>
                100
            </text>
        </row>
        <Badge />
    </button>
);
