using System.Collections;
using Game.Battle.Units;

namespace Game.Battle.Skills.Functions.Shapes;

/// <summary>Brings its unit back when it ends, as long as somebody of its team stands.</summary>
public sealed class FunctionSoulConnect(float revivePct, string? clearFx) : IFunctionShape
{
    /// <summary>The health with which the unit has come back. By the time that is seen, more may have happened to it.</summary>
    private long _revivedHp;

    public IFunctionShape.eShapePrior ShapePrior => IFunctionShape.eShapePrior.SoulConnect;

    public ShapeLook? Look => null;

    public void Revive(UnitBase hasUnit)
    {
        if (hasUnit.Battle.TeamManager.GetAliveUnits(hasUnit.MyTeamType).Count == 0) return;
        hasUnit.Revive(revivePct);
        _revivedHp = hasUnit.CurrentHp;
    }

    public void CreateUI(UnitBase hasUnit) { }

    public IEnumerator ClearUI(UnitBase hasUnit)
    {
        if (!hasUnit.IsHpZero)
        {
            hasUnit.UI.Revive(_revivedHp, _revivedHp, hasUnit.MaxHp, hasUnit.CurrentMp, hasUnit.MaxMp);
            hasUnit.Battle.Show.ShowHeal(hasUnit, _revivedHp);
        }

        yield return hasUnit.Battle.Show.Play(clearFx, hasUnit);
    }
}
