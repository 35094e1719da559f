export { SkillCenterScreen as default } from '@/skills/centre/SkillCenterScreen';
