using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>A boost and what it does.</summary>
public sealed class BoostCustomData(BoostData data, SkillLookups skills)
{
    public BoostData Data { get; } = data;

    /// <summary>What the boost does. New objects at every read.</summary>
    public SkillFunctionCustomData[] Functions => skills.FunctionSetCustomRepository.Get(Data.FunctionSet ?? "").SkillFunctions;
}
