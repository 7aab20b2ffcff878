import { GATE_WIDTH } from './_bottomBar';

// Leads from the city to the world and back.
export default (
    <button w={GATE_WIDTH} h={132} sound="dianji1">
        <image src="ui://主界面/地图_底" at={[0, 0]} />
        <loader name="icon" at={[30, 6]} w={88} h={88} />
        <text name="title" size={24} color="white" align="center" left={0} right={0} bottom={12} outline>
            世界
        </text>
    </button>
);
