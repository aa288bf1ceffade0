using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>A passive skill and what it does.</summary>
public sealed class PassiveSkillCustomData(PassiveSkillData data, SkillLookups skills)
{
    public PassiveSkillData Data { get; } = data;

    /// <summary>What the skill does. New objects at every read.</summary>
    public SkillFunctionCustomData[] Functions => skills.FunctionSetCustomRepository.Get(Data.FunctionSet ?? "").SkillFunctions;
}
