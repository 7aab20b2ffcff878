import { Fires } from './_fires';

export default (
    <Fires
        at={[
            [-190, -20, 0.9],
            [150, -60, 1],
            [-40, 60, 0.8],
            [60, -110, 0.7],
            [230, 20, 0.7],
        ]}
    />
);
