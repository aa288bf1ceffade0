namespace Game.Battle.Skills.Functions.Shapes;

/// <summary>A shield that does not change its unit's look.</summary>
public sealed class FunctionBarrier(long maxSp, string? hitFx, string? clearFx) : FunctionShield(maxSp, hitFx, clearFx)
{
    public override BarrierPriority Prior => BarrierPriority.Barrier;

    public override IFunctionShape.eShapePrior ShapePrior => IFunctionShape.eShapePrior.Barrier;
}
