namespace Game.Battle.Skills.Functions.Modifiers;

/// <summary>Changes the health that its unit gets by a share.</summary>
public interface IFunctionTakeHealRatePct : IHaveFunction
{
    float TakeHealRate { get; }
}
