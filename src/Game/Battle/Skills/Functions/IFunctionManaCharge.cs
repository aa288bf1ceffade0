namespace Game.Battle.Skills.Functions;

/// <summary>Gives mana.</summary>
public interface IFunctionManaCharge : IApplyFunction
{
    /// <summary>What the unit has got. Known when it is applied.</summary>
    long ManaCharge { get; }

    /// <summary>The share of the full mana that it gives.</summary>
    float ApplyMpPct { get; }

    /// <summary>A part of it from one share of the whole to another.</summary>
    IFunctionManaCharge GetPct(float start, float end);
}
