using System.Collections;
using Game.Battle.Flow;
using Game.Battle.Skills;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Battle.Units;

/// <summary>A condition that the stage puts on a battle: a passive skill that belongs to nobody. Some of its functions act every few turns.</summary>
public class StageEffect : Influencer
{
    private readonly Dictionary<FunctionTiming, Chunk> _chunks = [];

    public StageEffect(IngameStageManager battle, StageEffectData row)
    {
        (Battle, Row) = (battle, row);
        Skill = battle.Tables.PassiveSkillCustomRepository.Get(row.PassiveSkillId);
        foreach (var function in Skill.Functions)
        {
            foreach (var timing in GetTimings(function.Data.FunctionTiming))
            {
                // The first function of a moment says how often all of that moment act.
                if (!_chunks.TryGetValue(timing, out var chunk)) _chunks[timing] = chunk = new Chunk(function.Data.FunctionTimingValue);
                chunk.Functions.Add(function);
            }
        }

        if (_chunks.Values.FirstOrDefault(static chunk => chunk.Every > 1) is { } counted) ShowTurns(counted.Left);
        else ShowTurns(0);
    }

    public StageEffectData Row { get; }

    protected IngameStageManager Battle { get; }

    protected PassiveSkillCustomData Skill { get; }

    /// <summary>The number behind the condition: turns or seconds.</summary>
    protected float Limit => Skill.Functions[0].Data.Value1;

    public override IEnumerator StartBattle()
    {
        yield return Battle.StartRoutine(Battle.Show.IntroduceStageEffect(Row));
        yield return Fire(FunctionTiming.BattleStart);
    }

    public override IEnumerator StartWave() => Fire(FunctionTiming.WaveStart);

    public override IEnumerator StartTurn() => Count(FunctionTiming.TurnStart);

    public override IEnumerator CardTeamPhaseStart() => Count(FunctionTiming.PhaseStart);

    public override IEnumerator EndTurn() => Count(FunctionTiming.TurnEnd);

    /// <summary>The player goes on with a lost battle.</summary>
    public virtual void OnContinuePlay() { }

    /// <summary>What is seen of the condition when the battle is lost.</summary>
    public virtual IEnumerator FailBattle()
    {
        yield break;
    }

    /// <summary>Lets the functions of a moment act on the units. What stays on a unit is the unit's from now on.</summary>
    public void InvokeFunction(FunctionTiming timing, List<FunctionHits> results)
    {
        if (!_chunks.TryGetValue(timing, out var chunk) || Battle.TeamManager.HasDeadTeam) return;
        var info = Battle.GetTargetInfo(0, 0);
        foreach (var function in chunk.Functions)
        {
            var hits = IngameUtil.ApplyFunction(info, HitRecord.StageEffect, function);
            foreach (var hit in hits) hit.FunctionOutputs.ForEach(hit.Target.AddFunction);
            if (hits.Count > 0) results.Add(new FunctionHits(function, hits));
        }

        Battle.RunDeadFx();
    }

    /// <param name="turns">The turns until the condition acts. 0 for one that counts none.</param>
    protected void ShowTurns(int turns) => Battle.Show.ShowStageEffect(Row.Id, turns);

    private static FunctionTiming[] GetTimings(FunctionTiming timing) => timing switch
    {
        FunctionTiming.None => [],
        FunctionTiming.WaveStartAndTurnStart => [FunctionTiming.WaveStart, FunctionTiming.TurnStart],
        FunctionTiming.WaveStartAndTurnEnd => [FunctionTiming.WaveStart, FunctionTiming.TurnEnd],
        FunctionTiming.WaveStartAndPhaseStart => [FunctionTiming.WaveStart, FunctionTiming.PhaseStart],
        _ => [timing],
    };

    private IEnumerator Count(FunctionTiming timing)
    {
        if (!_chunks.TryGetValue(timing, out var chunk)) yield break;
        if (--chunk.Left < 1)
        {
            chunk.Left = chunk.Every;
            if (chunk.Every > 1 && timing != FunctionTiming.TurnEnd) Battle.Show.ActivateStageEffect(Row.Id);
            yield return Fire(timing);
        }

        if (chunk.Every > 1) ShowTurns(chunk.Left);
    }

    private IEnumerator Fire(FunctionTiming timing)
    {
        List<FunctionHits> results = [];
        InvokeFunction(timing, results);
        return Battle.ShowStageHits(results);
    }

    /// <summary>What acts at the same moment.</summary>
    private sealed class Chunk(int every)
    {
        /// <summary>At every how many such moments.</summary>
        public int Every { get; } = every;

        public int Left { get; set; } = every;

        public List<SkillFunctionCustomData> Functions { get; } = [];
    }
}
