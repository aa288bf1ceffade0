using Game.Battle.Units;

namespace Game.Battle.Skills.Functions;

/// <summary>Hears of every death.</summary>
public interface IFunctionDeadObserver : IHaveFunction
{
    /// <summary>Answers a death at once, with the hits that this makes.</summary>
    IReadOnlyList<FxHits> Broadcast(UnitBase hasUnit, UnitBase deadUnit);

    /// <summary>Runs when the death is shown.</summary>
    void DeadUI(UnitBase hasUnit, UnitBase deadUnit);
}
