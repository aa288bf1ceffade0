namespace QvApiModels.Common;

/// <summary>A hero's growth as it is to be confirmed.</summary>
public sealed class ApiValidateHero
{
    public long Id { get; set; }
    public int UnitMetaId { get; set; }
    public int Level { get; set; }
    public int PromoteCount { get; set; }
    public int[]? SkillLevels { get; set; }
    public int[]? EquipLevels { get; set; }

    public static ApiValidateHero Create(long id, int unitMetaId, int level, int promoteCount, int[]? skillLevels, int[]? equipLevels) =>
        new() { Id = id, UnitMetaId = unitMetaId, Level = level, PromoteCount = promoteCount, SkillLevels = skillLevels, EquipLevels = equipLevels };

    public override string ToString() => TextForm.WithBlanks(this);
}
