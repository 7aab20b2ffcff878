import { RecruitButton } from './_way';

export default <RecruitButton n={2} bg="btn-gold" />;
