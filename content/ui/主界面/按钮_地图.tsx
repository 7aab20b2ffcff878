import { GATE } from './_bottomBar';

// Leads from the city to the world and back.
export default (
    <button w={GATE} h={GATE} sound="dianji1">
        <image src="ui://主界面/地图_底" at={[14, 0]} w={112} h={112} />
        <loader name="icon" at={[32, 15]} w={76} h={76} />
        <text name="title" size={24} color="gold" align="center" left={0} right={0} bottom={6} outline>
            世界
        </text>
    </button>
);
