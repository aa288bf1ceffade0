namespace QvApiModels.Hero;

public enum SkillUpType
{
    SkillUpSoulStone = 0,
    SkillUpBook = 1,
}
