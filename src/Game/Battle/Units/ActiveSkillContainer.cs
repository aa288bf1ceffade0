using QvMetaTable.Custom;

namespace Game.Battle.Units;

/// <summary>A skill that a unit can use.</summary>
public sealed class ActiveSkillContainer(int level, ActiveSkillCustomData data)
{
    public int Level { get; } = level;

    public ActiveSkillCustomData Data { get; } = data;

    /// <summary>What the skill does. Whoever changes one takes a copy.</summary>
    public SkillFunctionCustomData[] Functions { get; } = data.Functions;
}
