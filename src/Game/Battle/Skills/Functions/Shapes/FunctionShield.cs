using System.Collections;
using Game.Battle.Units;

namespace Game.Battle.Skills.Functions.Shapes;

/// <summary>Takes damage in place of its unit until it breaks.</summary>
public abstract class FunctionShield(long maxSp, string? hitFx, string? clearFx) : IFunctionDispose, IFunctionShape
{
    public abstract BarrierPriority Prior { get; }

    public abstract IFunctionShape.eShapePrior ShapePrior { get; }

    public virtual ShapeLook? Look => null;

    public long MaxSp { get; } = maxSp;

    public long CurSp { get; private set; } = maxSp;

    public string? HitFx { get; } = hitFx;

    public bool Disposable => CurSp < 1;

    /// <summary>Takes what it can of a damage. All amounts are negative.</summary>
    /// <param name="value">What is left for the next shield, or for the unit.</param>
    public void Sum(ref long value, out long damaged)
    {
        damaged = Math.Max(value, -CurSp);
        value -= damaged;
        CurSp += damaged;
    }

    public void CreateUI(UnitBase hasUnit)
    {
        ShowPoints(hasUnit);
        if (Look == null) return;
        hasUnit.SetPrimeShape();
        hasUnit.UI.GrayScaleMana(true);
    }

    public IEnumerator ClearUI(UnitBase hasUnit)
    {
        if (Look != null)
        {
            hasUnit.SetPrimeShape();
            hasUnit.UI.GrayScaleMana(false);
        }

        ShowPoints(hasUnit);
        yield return hasUnit.Battle.Show.Play(clearFx, hasUnit);
    }

    private static void ShowPoints(UnitBase unit)
    {
        if (unit.HasFunction<FunctionShield>()) unit.UI.SetSp(unit.HpPct, unit.Sp.Current, unit.Sp.Max);
        else unit.UI.RemoveSp();
    }
}
