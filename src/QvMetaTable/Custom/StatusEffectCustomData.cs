using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>A status effect and what it does to whoever has it.</summary>
public sealed class StatusEffectCustomData(StatusEffectData data, SkillLookups skills)
{
    public StatusEffectData Data { get; } = data;

    /// <summary>What the effect does. New objects at every read.</summary>
    public StatusEffectFunctionCustomData[] Functions => skills.FunctionSetCustomRepository.Get(Data.FunctionSet ?? "").StatusEffectFunctions;
}
