import { Burst } from './_burst';

export default (
    <Burst
        src="ui://公用0/图标_美元"
        tosses={[
            [-70, -60],
            [60, -80],
            [-25, -110],
            [95, -40],
            [20, -130],
        ]}
    />
);
