import { Dot } from './_round';

export default (
    <button w={156} h={88} sound="dianji1" pages={{ 红点: ['无', '有'] }}>
        <loader name="icon" src="ui://主界面/季节_春" at={[4, 12]} w={42} h={42} />
        <text name="title" size={24} color="white" at={[52, 2]} w={104} outline>
            春季
        </text>
        <text name="文本_倒计时" size={24} color="quiet" at={[52, 30]} w={110} outline>
            05:12:33
        </text>
        <Dot right={104} top={2} />
    </button>
);
