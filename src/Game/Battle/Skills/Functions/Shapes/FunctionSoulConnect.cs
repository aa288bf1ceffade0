using System.Collections;
using Game.Battle.Units;

namespace Game.Battle.Skills.Functions.Shapes;

/// <summary>Brings its unit back when it ends, as long as somebody of its team stands.</summary>
public sealed class FunctionSoulConnect(float revivePct, string? clearFx) : IFunctionShape
{
    public IFunctionShape.eShapePrior ShapePrior => IFunctionShape.eShapePrior.SoulConnect;

    public ShapeLook? Look => null;

    public void Revive(UnitBase hasUnit)
    {
        if (hasUnit.Battle.TeamManager.GetAliveUnits(hasUnit.MyTeamType).Count > 0) hasUnit.Revive(revivePct);
    }

    public void CreateUI(UnitBase hasUnit) { }

    public IEnumerator ClearUI(UnitBase hasUnit)
    {
        if (!hasUnit.IsHpZero)
        {
            hasUnit.UI.Revive(hasUnit.CurrentHp, hasUnit.CurrentHp, hasUnit.MaxHp, hasUnit.CurrentMp, hasUnit.MaxMp);
            hasUnit.Battle.Show.ShowHeal(hasUnit, hasUnit.CurrentHp);
        }

        yield return hasUnit.Battle.Show.Play(clearFx, hasUnit);
    }
}
