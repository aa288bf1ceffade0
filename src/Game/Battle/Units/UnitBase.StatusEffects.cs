using System.Collections;
using Game.Battle.Skills;
using Game.Battle.Skills.Functions;
using Game.Services;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Battle.Units;

/// <content>The status effects that are with the unit, at most one of each.</content>
public abstract partial class UnitBase
{
    public Dictionary<int, StatusEffect> IngStatusEffects { get; } = [];

    /// <summary>One that the unit has already begins anew, unless it counts down to something: that goes on.</summary>
    public void ApplyStatusEffect(int id, IReadOnlyList<float> values, int turn, UnitBase? caster, SkillFunctionCustomData[]? linkFunctions)
    {
        var applyType = Battle.Tables.StatusEffectCustomRepository.Get(id).Data.ApplyType;
        if (applyType == StatusEffectApplyType.Countdown && IngStatusEffects.ContainsKey(id)) return;
        RemoveStatusEffect(id);
        var state = applyType is StatusEffectApplyType.Maintain or StatusEffectApplyType.Countdown ? StatusEffectState.Invoked : StatusEffectState.Reserved;
        var effect = IngStatusEffects[id] = new StatusEffect(this, id, state, values, turn, caster, linkFunctions);
        if (applyType == StatusEffectApplyType.Maintain) effect.ApplyFunction(null);
    }

    public void RemoveStatusEffect(int id)
    {
        if (!IngStatusEffects.TryGetValue(id, out var effect)) return;
        effect.Clear();
        IngStatusEffects.Remove(id);
    }

    public void RemoveStatusEffects(IReadOnlyList<StatusEffect> effects)
    {
        foreach (var effect in effects) RemoveStatusEffect(effect.TableId);
    }

    /// <summary>Those of a category. "Buff" and "Debuff" mean all of their kind.</summary>
    public List<StatusEffect> GetStatusEffects(StatusEffectCategory category) => [.. IngStatusEffects.Values.Where(effect => Util.Same(effect.Category, category))];

    public bool HasStatusEffect(StatusEffectCategory category) => IngStatusEffects.Values.Any(effect => effect.Category == category);

    /// <summary>Those of some categories that a skill can take away. What nothing may remove goes only when its very category is asked for.</summary>
    public List<StatusEffect> GetRemovableStatusEffects(params StatusEffectCategory[] categories) => [
        .. categories.SelectMany(category => GetStatusEffects(category)
            .Where(effect => effect.Category == category || effect.Category is not (StatusEffectCategory.BuffAbsolute or StatusEffectCategory.DebuffAbsolute))),
    ];

    /// <summary>Those that are used up.</summary>
    public List<StatusEffect> GetDisposeStatusEffect() =>
        [.. IngStatusEffects.Values.Where(static effect => effect.Functions.Exists(static function => function is IFunctionDispose { Disposable: true }))];

    /// <summary>Works out anew what all of them change, after the unit has got other values.</summary>
    public void UpdateStatusEffectFunctions()
    {
        foreach (var effect in IngStatusEffects.Values.ToArray()) effect.UpdateFunction();
    }

    /// <summary>Lets those whose time it is act and counts their turn. All of it has happened when this returns.</summary>
    /// <returns>Shows it.</returns>
    public IEnumerator InvokeStatusEffect(StatusEffectApplyTiming timing)
    {
        foreach (var effect in IngStatusEffects.Values)
        {
            if (effect.Timing == timing) effect.Invoke();
        }

        List<(StatusEffect Effect, List<FunctionHits> Results)> applied = [];
        foreach (var effect in IngStatusEffects.Values.ToArray())
        {
            // An earlier one may have taken it away.
            if (effect.Timing != timing || IngStatusEffects.GetValueOrDefault(effect.TableId) != effect) continue;
            List<FunctionHits> results = [];
            effect.DecreaseTurn(results);
            applied.Add((effect, results));
            if (IsDead) break;
        }

        StatusEffect[] expired = [.. IngStatusEffects.Values.Where(static effect => effect.Expired)];
        foreach (var effect in expired) IngStatusEffects.Remove(effect.TableId);
        return ShowStatusEffects(applied, expired);
    }

    private IEnumerator ShowStatusEffects(List<(StatusEffect Effect, List<FunctionHits> Results)> applied, StatusEffect[] expired)
    {
        var group = new EnumeratorThread(Battle.Runner);
        foreach (var effect in expired)
        {
            group.Run(effect.ClearUI());
            UI.RemoveStatusEffect(effect.TableId, this);
        }

        foreach (var effect in IngStatusEffects.Values) UI.UpdateStatusEffect(effect.TableId, effect.Turn);
        if (applied.Count == 0) yield break;
        foreach (var (effect, results) in applied)
        {
            if (results.Count > 0) UI.ShowStatusEffectInfo(effect.TableId);
            foreach (var (function, hits) in results) group.Run(Battle.Show.Hit(function.GetFxPath(0), hits, this));
        }

        yield return group.Wait();
        Battle.RunDeadFx();
        foreach (var hit in applied.SelectMany(static one => one.Results).SelectMany(static result => result.Hits)) group.Run(Battle.Show.AnotherHit(hit));
        yield return group.Wait();
        if (!IsHpZero && Array.Exists(expired, static effect => effect.ChangesMaximum)) ShowBars();
    }
}
