using QvCore.Puzzle.Common;

namespace Game.Battle.Skills.Functions.Control;

/// <summary>Its unit strikes back.</summary>
public sealed class FunctionCounterDamage(float damagePct, string? counterFx, BlockType specify) : IHaveFunction
{
    public float DamagePct { get; } = damagePct;

    public string? CounterFx { get; } = counterFx;

    /// <summary>The colour of the blocks to which alone it answers, or <see cref="BlockType.None"/> when it answers to everything.</summary>
    public BlockType Specify { get; } = specify;
}
