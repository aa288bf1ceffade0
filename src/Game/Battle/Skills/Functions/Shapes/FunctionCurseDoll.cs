using QvMetaTable.Custom;

namespace Game.Battle.Skills.Functions.Shapes;

/// <summary>A doll in place of the unit. It takes damage, and each turn its curse acts.</summary>
public sealed class FunctionCurseDoll(long maxSp, string? hitFx, string? clearFx, SkillFunctionCustomData[] functions) : FunctionShield(maxSp, hitFx, clearFx)
{
    public override BarrierPriority Prior => BarrierPriority.Doll;

    public override IFunctionShape.eShapePrior ShapePrior => IFunctionShape.eShapePrior.CurseDoll;

    public override ShapeLook Look => ShapeLook.CurseDoll;

    /// <summary>What the curse does.</summary>
    public SkillFunctionCustomData[] Functions { get; } = functions;
}
