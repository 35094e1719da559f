import type { UiDictionary } from '../uiDictionary';

export const PERSONA_EN: UiDictionary = {
  '数字人，点击可以更换形象或查看生命档案':
    'Digital avatar: tap to change the figure or open the Life Archive',
  两处都显示: 'In both places',
  澄岚首页与真我页用同一个形象: 'Home and True Self show the same figure',
  仅澄岚首页: 'Home only',
  真我页不显示数字人: 'True Self shows no figure',
  仅真我页: 'True Self only',
  澄岚首页不显示数字人: 'Home shows no figure',
  每个位置各自设置: 'Each place its own',
  首页与真我页各用一个形象: 'Home and True Self each have a figure',
  首页形象: 'Home',
  真我页形象: 'True Self',
  生命档案形象: 'Life Archive',
  跟随当前气质形象: 'Follow my current type',
  当前正在使用该形象: 'This figure is already in use',
  已更换为: 'Changed to',
  '灵枢 · 澄岚数字精灵': 'Derudaz Spirit',
  显示位置: 'Where It Shows',
  编辑位置: 'Place to Edit',
  '生命档案的数字人：选「跟随当前气质形象」会随你的五行气质自动变化，也可固定成某个已获得的形象。':
    'In the Life Archive, “Follow my current type” changes with your five-element type; or choose one of your figures to stay.',
  '当前为「每个位置各自设置」，这里选择的形象只影响上面选中的位置。':
    'Each place has its own figure: what you choose here changes only the place selected above.',
  '首页与真我页共用同一个形象，选中的形象会同时应用到两处。':
    'Home and True Self share one figure: what you choose here changes both.',
  '只能替换已获得的形象。完成档案并做完一次 AI 探询即可获得自己的专属形象；与好友、家人建档或邀请配对测算，可获得对方的形象。':
    'You can use the figures that you have unlocked. Complete your profile and one AI inquiry to get your own; add friends and family or invite them to a match to get theirs.',
  '生命指数趋势 · 精气神 · 养生方案': 'Life index, essence, energy and spirit, wellness plan',
  待解锁: 'Locked',
  该形象尚未获得: 'Not Unlocked Yet',
  '形象与收藏里的气质图鉴同一套解锁：先完成档案并做完一次 AI 探询，拿到你的五行气质后获得专属形象；再与好友、家人建档或邀请配对测算，可获得对方的形象。':
    'Figures unlock together with the gallery in your favorites: complete your profile and one AI inquiry to learn your type and get its figure; then add friends and family or invite them to a match to get theirs.',
  '完善档案 · 测先天气质': 'Complete my profile and find my innate type',
  '与好友 / 家人五行配对': 'Match with friends or family',
  去气质图鉴看看: 'See the gallery of types',
  我的数字人: 'My Digital Figure',
  '加载失败，请检查网络后重试': 'It could not be loaded. Check your network and try again.',
  '完成一次 AI 探询后，即可生成你的五行气质数字人':
    'Do one AI inquiry, and your five-element type can be painted as a figure',
  还没有形象: 'No figure yet',
  设为形象: 'Use as My Figure',
  生成这个画风的形象: 'Paint Me in This Style',
  'AI 定制我的形象': 'Painted to Your Words',
  '描述你想要的样子，AI 会结合你的五行气质为你作画':
    'Say how you would like to look. The AI paints you with your five-element type in mind.',
  '例如：长发挽髻，披素色斗篷，站在雪中的梅树下':
    'For example: hair pinned up, a plain cloak, under a plum tree in the snow',
  生成专属形象: 'Paint My Own Figure',
  'AI 正在作画…': 'The AI is painting…',
  我的形象库: 'My Figures',
  分享这张形象: 'Share This Figure',
  '发布到气场（公开）': 'Post to the community (public)',
  '专属形象已生成，可在下方设为我的形象': 'Your figure is painted. You can put it to use below.',
  设置失败: 'Not Changed',
  请稍后重试: 'Please try again later',
  已设为我的形象: 'This Is Your Figure Now',
  澄岚头像已同步更新: 'Your Chenglan avatar has changed with it',
  请在系统设置中允许访问相册: 'Allow access to your photos in the system settings',
  数字人形象已保存到相册: 'The figure is in your album',
  '同修可在气场「数字人形象」看到': 'Others find it in the community under “数字人形象”',
  已存为私密记忆: 'Kept Private',
  '仅自己可见，可稍后发布': 'Only you can see it; you can post it later',
  '删除这张形象？': 'Delete this figure?',
  删除后不可恢复: 'It cannot be brought back.',
  删除失败: 'Not Deleted',
};
