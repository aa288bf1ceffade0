using System.Collections;
using Game.Battle.Skills;
using Game.Battle.Skills.Functions;
using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Skills.Functions.Shapes;
using Game.Services;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Battle.Units;

/// <summary>
/// Something that is with a unit for some turns: poison, a shield, a stun. What it does stands in its functions, and when it does it in its kind. Some act at
/// every turn, some as long as they last, and some at their end.
/// </summary>
public sealed class StatusEffect
{
    private const int ValueCount = 5;

    private readonly UnitBase _holder;
    private readonly StatusEffectCustomData _data;
    private readonly StatusEffectFunctionCustomData[] _rows;
    private readonly float[] _values = new float[ValueCount];
    private readonly UnitBase? _caster;
    private readonly SkillFunctionCustomData[] _linkFunctions;
    private readonly int _initTurn;
    private readonly List<SkillHitInfo> _cachedOnceHits = [];
    private bool _isCleared;

    /// <param name="values">The numbers of its functions. Those that are missing are 0.</param>
    /// <param name="turn">How long it lasts. Less than 0 has no end.</param>
    /// <param name="caster">Nobody when no unit has brought it.</param>
    /// <param name="linkFunctions">What a curse does.</param>
    public StatusEffect(
        UnitBase holder, int tableId, StatusEffectState state, IReadOnlyList<float> values, int turn, UnitBase? caster, SkillFunctionCustomData[]? linkFunctions)
    {
        _holder = holder;
        _data = holder.Battle.Tables.StatusEffectCustomRepository.Get(tableId);
        _rows = _data.Functions;
        for (int i = 0; i < Math.Min(values.Count, ValueCount); i++) _values[i] = values[i];
        _caster = caster;
        _linkFunctions = linkFunctions ?? [];
        _initTurn = turn;
        TableId = tableId;
        State = state;
        Turn = turn;

        // What it does each turn is settled now, by the caster's values of this moment.
        if (ApplyType == StatusEffectApplyType.NormalOnce) _cachedOnceHits.AddRange(_rows.Select(MakeHit));
    }

    public int TableId { get; }

    /// <summary>The turns that are left.</summary>
    public int Turn { get; private set; }

    public StatusEffectState State { get; private set; }

    public StatusEffectCategory Category => _data.Data.Category;

    public StatusEffectApplyType ApplyType => _data.Data.ApplyType;

    public StatusEffectApplyTiming Timing => _data.Data.ApplyTiming;

    public bool Expired => Turn == 0;

    /// <summary>Whether it gives its unit another full health or mana as long as it lasts.</summary>
    public bool ChangesMaximum => Functions.Exists(static function => function is FunctionMaximum);

    /// <summary>What it has brought to its unit.</summary>
    internal List<IFunctionBase> Functions { get; } = [];

    public void Invoke() => State = StatusEffectState.Invoked;

    /// <summary>Does what it does at its turn, and counts it.</summary>
    public void DecreaseTurn(List<FunctionHits> results)
    {
        switch (ApplyType)
        {
            case StatusEffectApplyType.Normal:
                ApplyFunction(results);
                break;
            case StatusEffectApplyType.NormalOnce:
                RepeatFunction(results);
                break;
            case StatusEffectApplyType.Maintain:
                InvokeFunction(results);
                break;
        }

        if (_initTurn < 0 || --Turn != 0) return;
        if (ApplyType == StatusEffectApplyType.Countdown) ApplyFunction(results);
        Clear();
    }

    /// <summary>Lets its functions act now.</summary>
    /// <param name="results">What is to be shown of it, if anything is.</param>
    public void ApplyFunction(List<FunctionHits>? results)
    {
        foreach (var row in _rows)
        {
            var hit = MakeHit(row);
            hit.ApplyFunction();
            Functions.AddRange(hit.FunctionOutputs);
            _holder.Battle.Record(_caster != null ? HitRecord.UnitSkill : HitRecord.Helper, hit);
            results?.Add(new FunctionHits(row.ToSkill(_values), [hit]));
        }
    }

    /// <summary>Works out anew what it changes, after its unit has got other values.</summary>
    public void UpdateFunction()
    {
        if (ApplyType != StatusEffectApplyType.Maintain) return;
        foreach (var function in Functions.ToArray())
        {
            (function as IHaveFunction)?.Compute(_caster, _holder, _values);
            (function as IApplyFunction)?.Apply(_holder);
        }
    }

    /// <summary>Takes back what it has changed. That happens once, however many things end it.</summary>
    public void Clear()
    {
        if (_isCleared || State != StatusEffectState.Invoked || ApplyType != StatusEffectApplyType.Maintain) return;
        _isCleared = true;
        foreach (var function in Functions.ToArray())
        {
            (function as IRevertFunction)?.Revert(_holder);
            (function as FunctionSoulConnect)?.Revive(_holder);
        }
    }

    /// <summary>Takes away what is seen of it.</summary>
    public IEnumerator ClearUI()
    {
        var group = new EnumeratorThread(_holder.Battle.Runner);
        foreach (var shape in Functions.OfType<IFunctionShape>()) group.Run(shape.ClearUI(_holder));
        yield return group.Wait();
    }

    public string GetDesc() => _holder.Battle.Tables.GetStatusEffectSet(TableId, _values, _initTurn).GetDesc();

    private SkillHitInfo MakeHit(StatusEffectFunctionCustomData row) => IngameUtil.ProcessStatusEffectFunction(row, _holder, _values, _caster, _linkFunctions);

    /// <summary>Each turn has a hit of its own: what one has led to must not happen again with the next.</summary>
    private void RepeatFunction(List<FunctionHits> results)
    {
        for (int i = 0; i < _rows.Length; i++)
        {
            var hit = new SkillHitInfo(_cachedOnceHits[i].FunctionType, _holder, _caster);
            hit.FunctionOutputs.AddRange(_cachedOnceHits[i].FunctionOutputs);
            hit.ApplyFunction();
            _holder.Battle.Record(HitRecord.UnitSkill, hit);
            results.Add(new FunctionHits(_rows[i].ToSkill(_values), [hit]));
        }
    }

    private void InvokeFunction(List<FunctionHits> results)
    {
        foreach (var doll in Functions.OfType<FunctionCurseDoll>().ToArray())
        {
            var info = _holder.Battle.GetTargetInfo(_holder.UId, 0);
            foreach (var function in doll.Functions) results.Add(new FunctionHits(function, IngameUtil.ApplyFunction(info, HitRecord.UnitSkill, function)));
        }
    }
}
