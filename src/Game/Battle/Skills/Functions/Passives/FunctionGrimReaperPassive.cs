using Game.Battle.Units;
using QvMetaTable.Custom;

namespace Game.Battle.Skills.Functions.Passives;

/// <summary>At every other unit's death its linked functions act, even when its own unit has fallen.</summary>
public sealed class FunctionGrimReaperPassive(SkillFunctionCustomData[] functions) : IFunctionDeadObserver
{
    public IReadOnlyList<FxHits> Broadcast(UnitBase hasUnit, UnitBase deadUnit)
    {
        if (hasUnit == deadUnit) return [];
        var info = hasUnit.Battle.GetTargetInfo(hasUnit.UId, 0);
        return Array.ConvertAll(functions, function => new FxHits(function.GetFxPath(0), IngameUtil.ApplyFunction(info, HitRecord.UnitSkill, function)));
    }

    public void DeadUI(UnitBase hasUnit, UnitBase deadUnit) { }
}
