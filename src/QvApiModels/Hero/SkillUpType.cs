namespace QvApiModels.Hero;

/// <summary>What a skill can be raised with.</summary>
public enum SkillUpType
{
    SkillUpSoulStone = 0,
    SkillUpBook = 1,
}
