import { Badge } from '../公用0组件/_button';

export default (
    <button w={168} h={60} bg="panel" sound="dianji1" pages={{ 红点: ['无', '有'] }}>
        <loader name="icon" src="ui://主界面/季节_春" at={[6, 6]} w={48} h={48} />
        <text name="title" size={24} color="gold" at={[62, 0]} w={100}>
            春季
        </text>
        <text name="文本_倒计时" size={24} at={[62, 27]} w={100}>
            05:12:33
        </text>
        <Badge right={-6} top={-6} />
    </button>
);
