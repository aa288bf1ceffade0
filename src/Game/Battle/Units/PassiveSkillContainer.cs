using QvMetaTable.Custom;

namespace Game.Battle.Units;

/// <summary>A skill that acts by itself.</summary>
public sealed class PassiveSkillContainer(int level, PassiveSkillType type, PassiveSkillCustomData data)
{
    public int Level { get; } = level;

    public PassiveSkillType Type { get; } = type;

    public PassiveSkillCustomData Data { get; } = data;

    /// <summary>What the skill does. Whoever changes one takes a copy.</summary>
    public SkillFunctionCustomData[] Functions { get; } = data.Functions;
}
