import { Chance, Dot } from './_round';

// Heroes are out exploring; the countdown ends with their return.
export default (
    <Chance title="探险" icon="探险" pages={{ 倒计时: ['否', '是'], 红点: ['无', '有'] }}>
        <text name="文本_倒计时" size={24} outline align="center" left={0} right={0} top={16} when="倒计时=是">
            01:23:45
        </text>
        <Dot />
    </Chance>
);
