using Game.Battle.Units;

namespace Game.Battle.Skills.Functions.Passives;

/// <summary>A passive skill that counts something, and shows the count at its unit.</summary>
/// <param name="incFx">Shown when the count rises.</param>
/// <param name="stackFx">The layout of the counter.</param>
public abstract class FunctionStack(int maxStack, string? incFx, string? stackFx) : IFunctionDeadObserver
{
    public int CurrentStack { get; protected set; }

    protected bool FullStack => CurrentStack >= maxStack;

    public void InitStack(UnitBase hasUnit)
    {
        CurrentStack = 0;
        UpdateUI(hasUnit, invokeUpFx: false);
    }

    /// <summary>Counts up, if its unit stands.</summary>
    /// <returns>By how much.</returns>
    public virtual int AddStack(UnitBase hasUnit, int added)
    {
        if (hasUnit.IsHpZero || FullStack) return 0;
        int delta = Math.Clamp(added, 1, maxStack - CurrentStack);
        CurrentStack += delta;
        return delta;
    }

    public virtual void ResetStack(UnitBase hasUnit) => CurrentStack = 0;

    public void UpdateUI(UnitBase hasUnit, bool invokeUpFx)
    {
        if (string.IsNullOrEmpty(stackFx)) throw new InvalidOperationException("스택 UI 설정이 되어있지 않습니다. AdditionalFxs 2번에 설정요망");
        if (invokeUpFx && incFx != null) hasUnit.Battle.Runner.StartRoutine(hasUnit.Battle.Show.Play(incFx, hasUnit));
        hasUnit.UI.ShowStack(stackFx, CurrentStack);
    }

    public virtual IReadOnlyList<FxHits> Broadcast(UnitBase hasUnit, UnitBase deadUnit)
    {
        if (hasUnit == deadUnit) ResetStack(hasUnit);
        return [];
    }

    public virtual void DeadUI(UnitBase hasUnit, UnitBase deadUnit)
    {
        if (hasUnit == deadUnit) UpdateUI(hasUnit, invokeUpFx: false);
    }
}
