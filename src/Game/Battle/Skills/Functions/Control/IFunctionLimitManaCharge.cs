namespace Game.Battle.Skills.Functions.Control;

/// <summary>Its unit gets no mana.</summary>
public interface IFunctionLimitManaCharge : IHaveFunction;
