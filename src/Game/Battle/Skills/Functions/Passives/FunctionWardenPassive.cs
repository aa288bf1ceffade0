namespace Game.Battle.Skills.Functions.Passives;

/// <summary>When something begins to burn or poison its unit, the unit loses a status effect.</summary>
public sealed class FunctionWardenPassive(int applyId) : IHaveFunction
{
    public int ApplyId { get; } = applyId;
}
