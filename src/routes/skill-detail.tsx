export { SkillDetailScreen as default } from '@/skills/detail/SkillDetailScreen';
