using Game.Battle.Skills.Functions.Control;

namespace Game.Battle.Skills.Functions.Shapes;

/// <summary>A doll in place of the unit. It takes damage and draws skills to itself.</summary>
public sealed class FunctionDreamDoll(long maxSp, string? hitFx, string? clearFx) : FunctionShield(maxSp, hitFx, clearFx), IFunctionTaunt
{
    public override BarrierPriority Prior => BarrierPriority.Doll;

    public override IFunctionShape.eShapePrior ShapePrior => IFunctionShape.eShapePrior.DreamDoll;

    public override ShapeLook Look => ShapeLook.DreamDoll;
}
