using Game.Battle.Units;

namespace Game.Battle.Skills.Functions;

/// <summary>Has taken status effects away.</summary>
public interface IFunctionRemoveSEs : IFunctionBase
{
    IReadOnlyList<StatusEffect> RemovedStatusEffects { get; }
}
