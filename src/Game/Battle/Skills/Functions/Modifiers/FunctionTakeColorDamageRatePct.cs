using QvCore.Puzzle.Common;

namespace Game.Battle.Skills.Functions.Modifiers;

/// <summary>Changes the damage that its unit takes from blocks of a colour, or from all, by a share.</summary>
public sealed class FunctionTakeColorDamageRatePct(BlockType blockType, float takeColorDamageRate) : IHaveFunction
{
    /// <summary><see cref="BlockType.None"/> for all colours.</summary>
    public BlockType BlockType { get; } = blockType;

    public float TakeColorDamageRate { get; } = takeColorDamageRate;
}
