using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>An active skill and what it does.</summary>
public sealed class ActiveSkillCustomData(ActiveSkillData data, SkillLookups skills)
{
    public ActiveSkillData Data { get; } = data;

    /// <summary>What the skill does. New objects at every read.</summary>
    public SkillFunctionCustomData[] Functions => skills.FunctionSetCustomRepository.Get(Data.FunctionSet ?? "").SkillFunctions;
}
