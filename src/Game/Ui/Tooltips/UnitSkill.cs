using QvMetaTable.Custom;

namespace Game.Ui.Tooltips;

/// <summary>A skill as a unit has it.</summary>
public sealed record UnitSkill(int Level, string? IconName, string? StrName, string? StrDesc, SkillFunctionCustomData[] Functions)
{
    public static UnitSkill? Of(int level, ActiveSkillCustomData? skill) =>
        skill is null ? null : new UnitSkill(level, skill.Data.IconName, skill.Data.StrName, skill.Data.StrDesc, skill.Functions);

    public static UnitSkill? Of(int level, PassiveSkillCustomData? skill) =>
        skill is null ? null : new UnitSkill(level, skill.Data.IconName, skill.Data.StrName, skill.Data.StrDesc, skill.Functions);
}
