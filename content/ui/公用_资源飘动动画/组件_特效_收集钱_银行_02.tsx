import { Burst } from './_burst';

export default (
    <Burst
        src="ui://公用0/图标_美元"
        tosses={[
            [50, -90],
            [-40, -60],
            [90, -40],
        ]}
    />
);
