import { RecruitButton } from './_way';

export default <RecruitButton n={3} bg="btn-red" />;
