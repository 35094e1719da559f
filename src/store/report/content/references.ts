/** The first two back the paragraphs that cite an author, the others the disease texts. */
export const REFS: readonly string[] = [
  '1. 李灿东. 中医状态学[M]. 2版. 北京: 中国中医药出版社, 2021.',
  '2. 陈潮祖. 中医治法与方剂[M]. 5版. 北京: 人民卫生出版社, 2009.',
  '3. 中国高血压防治指南修订委员会, 高血压联盟(中国), 中国医疗保健国际交流促进会高血压病学分会, 等. 中国高血压防治指南(2024年修订版)[J]. 中华高血压杂志(中英文), 2024, 32(7): 603-700.',
  '4. 葛均波, 王辰, 王建安. 内科学[M]. 10版. 北京: 人民卫生出版社, 2024.',
  '5. 刘明波, 何新叶, 杨晓红, 等. 《中国心血管健康与疾病报告2023》要点解读[J]. 临床心血管病杂志, 2024, 40(8): 599-616. DOI: 10.13201/j.issn.1001-1439.2024.08.002.',
  '6. 中国血脂管理指南修订联合专家委员会. 中国血脂管理指南(2023年)[J]. 中华心血管病杂志, 2023, 51(3): 221-255.',
  '7. 中华医学会心血管病学分会, 中国康复医学会心脏预防与康复专业委员会, 中国老年学和老年医学会心脏专业委员会, 等. 中国心血管病一级预防指南[J]. 中华心血管病杂志, 2020, 48(12): 1000-1038.',
  '8. European Association of Urology. EAU Guidelines on Urolithiasis[M]. Arnhem: EAU Guidelines Office, 2023.',
  '9. American Urological Association. Medical Management of Kidney Stones: AUA Guideline[J]. The Journal of Urology, 2014, 192(2): 316-324 (reaffirmed 2021).',
  '10. Liu Y, Chen Y, Liao B, et al. Epidemiology of urolithiasis in Asia[J]. Asian Journal of Urology, 2018, 5(4): 205-214.',
];
