using System.Numerics;
using Game.Battle.Hud;
using Game.Battle.Units;

namespace Game.Battle.Effects;

/// <summary>From where an effect comes.</summary>
/// <param name="View">The view of a fighter, if one casts it.</param>
internal readonly record struct FxCaster(UIUnitBase? View, Vector2 Place)
{
    public FxCaster(UnitBase unit)
        : this(unit.UI, unit.UI.CenterPos)
    {
    }

    /// <summary>Figures and cards have each their own part of an effect.</summary>
    public string Part => View is UIFieldUnit ? "Field" : "Card";
}
