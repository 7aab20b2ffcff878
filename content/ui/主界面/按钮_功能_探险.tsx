import { Badge } from '../公用0组件/_button';
import { roundFace } from './_round';

// Heroes are out exploring; the countdown ends with their return.
export default (
    <button w={84} h={96} sound="dianji1" pages={{ 倒计时: ['否', '是'], 红点: ['无', '有'] }}>
        {roundFace({ title: '探险', icon: '探险' })}
        <text name="文本_倒计时" size={24} outline align="center" left={-10} right={-10} top={34} when="倒计时=是">
            01:23:45
        </text>
        <Badge right={2} top={-2} />
    </button>
);
