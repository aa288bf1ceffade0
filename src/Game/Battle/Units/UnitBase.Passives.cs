using Game.Battle.Skills;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Battle.Units;

/// <content>The skills that act by themselves, at a moment of the battle or under a condition.</content>
public abstract partial class UnitBase
{
    private static readonly FunctionTiming[] WaveStartTimings =
        [FunctionTiming.WaveStart, FunctionTiming.WaveStartAndTurnStart, FunctionTiming.WaveStartAndTurnEnd, FunctionTiming.WaveStartAndPhaseStart];

    /// <summary>What is due at a moment, skill by skill.</summary>
    /// <param name="turnRef">The turn of the unit's team: some act only every second or third.</param>
    public List<SkillFunctionCustomData> GetPassiveFunction(FunctionTiming timing, int turnRef)
    {
        List<SkillFunctionCustomData> due = [];
        foreach (var skill in PassiveSkills)
        {
            if (timing != FunctionTiming.WaveStart) due.AddRange(skill.Functions.Where(function => IsDue(function.Data, timing, turnRef)));
            else foreach (var own in WaveStartTimings) due.AddRange(skill.Functions.Where(function => function.Data.FunctionTiming == own));
        }

        return due;
    }

    /// <summary>Whether the function's condition holds now.</summary>
    public bool IsValid(SkillFunctionCustomData function) => function.Data.FunctionConditionType switch
    {
        FunctionConditionType.None => true,
        FunctionConditionType.OwnerHPPctMaxHP => Compare(HpPct, function.Data),
        FunctionConditionType.OwnerManaPctMaxMana => Compare(MpPct, function.Data),

        // That one is asked for when the unit dies.
        FunctionConditionType.CharacterDead => false,
        var other => throw new InvalidOperationException($"UnExpected SkillTriggerConditionType : {other}"),
    };

    /// <summary>Lets the passive skills act that are due at a moment. The units that they hit keep what stays.</summary>
    public List<FunctionHits> InvokePassiveTiming(FunctionTiming timing, int turnRef)
    {
        List<FunctionHits> results = [];
        if (PassiveSkills.Count == 0) return results;
        var info = Battle.GetTargetInfo(UId, 0);
        foreach (var function in GetPassiveFunction(timing, turnRef))
        {
            if (!IsValid(function)) continue;
            var hits = IngameUtil.ApplyFunction(info, HitRecord.UnitSkill, function);
            results.Add(new FunctionHits(function, hits));
            foreach (var hit in hits) hit.FunctionOutputs.ForEach(hit.Target.AddFunction);
        }

        return results;
    }

    /// <summary>Lets the passive skills act that put a status effect on somebody whenever their condition holds.</summary>
    public void InvokePassiveCondition()
    {
        foreach (var function in PassiveSkills.SelectMany(static skill => skill.Functions))
        {
            if (function.Data is not { FunctionType: FunctionType.None, FunctionTiming: FunctionTiming.None } || function.StatusEffectSets.Length == 0) continue;
            if (!IsValid(function)) continue;
            var hits = IngameUtil.ApplyFunction(Battle.GetTargetInfo(UId, 0), HitRecord.UnitSkill, function);
            Battle.Runner.StartRoutine(UI.InvokeFunction(function, hits));
        }
    }

    /// <summary>What the unit does when it dies, if anything.</summary>
    public SkillFunctionCustomData? GetLastFunction() =>
        PassiveSkills.SelectMany(static skill => skill.Functions).FirstOrDefault(static function => function.Data.FunctionConditionType == FunctionConditionType.CharacterDead);

    private static bool IsDue(SkillFunctionData row, FunctionTiming timing, int turnRef)
    {
        var withWaveStart = timing switch
        {
            FunctionTiming.TurnStart => FunctionTiming.WaveStartAndTurnStart,
            FunctionTiming.PhaseStart => FunctionTiming.WaveStartAndPhaseStart,
            FunctionTiming.TurnEnd => FunctionTiming.WaveStartAndTurnEnd,
            _ => FunctionTiming.None,
        };
        if (withWaveStart == FunctionTiming.None) return row.FunctionTiming == timing;
        bool isTurn = row.FunctionTimingValue == 0 ? turnRef == 0 : turnRef % row.FunctionTimingValue == 0;
        return isTurn && (row.FunctionTiming == timing || row.FunctionTiming == withWaveStart);
    }

    private static bool Compare(float share, SkillFunctionData row) => row.FunctionConditionSign switch
    {
        FunctionConditionSign.EqualOrGreater => share >= row.FunctionConditionValue,
        FunctionConditionSign.Greater => share > row.FunctionConditionValue,
        FunctionConditionSign.Equal => MathF.Abs(share - row.FunctionConditionValue) < 0.01f,
        FunctionConditionSign.Less => share < row.FunctionConditionValue,
        FunctionConditionSign.EqualOrLess => share <= row.FunctionConditionValue,
        _ => false,
    };
}
