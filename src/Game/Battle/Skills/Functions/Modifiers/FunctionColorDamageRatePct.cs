using QvCore.Puzzle.Common;

namespace Game.Battle.Skills.Functions.Modifiers;

/// <summary>Changes the damage of blocks of a colour by a share.</summary>
public sealed class FunctionColorDamageRatePct(BlockType blockType, float colorDamageRate) : IHaveFunction
{
    public BlockType BlockType { get; } = blockType;

    public float ColorDamageRate { get; } = colorDamageRate;
}
