using Game.Battle.Units;
using QvMetaTable.Defines;

namespace Game.Battle.Skills.Functions.Control;

/// <summary>Gives a unit another colour.</summary>
public sealed class FunctionChangeColor(ColorType colorType) : IApplyFunction
{
    public ColorType ColorType { get; } = colorType;

    public void Apply(UnitBase unit) => unit.ColorType = ColorType;
}
