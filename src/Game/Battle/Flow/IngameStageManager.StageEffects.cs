using System.Collections;
using Game.Battle.Skills;
using Game.Battle.Units;
using Game.Services;
using QvEngine;
using QvMetaTable.Defines;

namespace Game.Battle.Flow;

/// <content>What the stage does to those who fight on it.</content>
public partial class IngameStageManager
{
    private readonly List<Influencer> _influencers = [];
    private readonly List<StageEffect> _stageEffects = [];

    /// <summary>Whether clowns and supplies do something in this mode.</summary>
    protected internal virtual bool HasSpecialGimmicks => false;

    /// <summary>The turns that are left, where they are counted.</summary>
    internal int LeftTurn => _leftTurn;

    /// <summary>Whether the battle was lost because its time ran out.</summary>
    internal bool WasLate => _lateRound == _round - 1;

    public void InvokeStageEffect(FunctionTiming timing, List<FunctionHits> results)
    {
        foreach (var effect in _stageEffects) effect.InvokeFunction(timing, results);
    }

    internal void LimitTurns(int turns) => SetLeftTurn(turns);

    /// <summary>Lets a whole team fall, whatever protects it.</summary>
    internal void AllKillUnits(TeamType teamType)
    {
        foreach (var unit in TeamManager.GetAliveUnits(teamType))
        {
            // The effects go first: one of them could bring the unit back.
            StatusEffect[] effects = [.. unit.IngStatusEffects.Values];
            unit.RemoveStatusEffects(effects);
            unit.SetHp(0);
            unit.Die();
            unit.UI.InitHp(0, unit.MaxHp);
            foreach (var effect in effects) StartRoutine(effect.ClearUI());
        }

        RunDeadFx();
    }

    /// <summary>The blows of the stage, which come from nobody.</summary>
    internal IEnumerator ShowStageHits(List<FunctionHits> results)
    {
        if (results.Count == 0) yield break;
        var group = new EnumeratorThread(this);
        foreach (var (function, hits) in results) group.Run(Show.Hit(function.GetFxPath(0), hits, TeamManager.GetUnits(TeamType.Card)[0]));
        yield return group.Wait();
        foreach (var hit in results.SelectMany(static result => result.Hits)) StartRoutine(Show.AnotherHit(hit));
    }

    /// <param name="id">Row of stage_effect_data, or 0 for none.</param>
    protected void AddStageEffect(int id)
    {
        if (id == 0) return;
        if (Tables.StageEffectRepository.Get(id) is not { } row)
        {
            Log.Error($"The battle goes on without stage effect {id}, which is in no table.");
            return;
        }

        var effect = row.StageEffectType switch
        {
            StageEffectType.Collapse => new CollapseStageEffect(this, row),
            StageEffectType.TimeBomb => new TimeBombStageEffect(this, row),
            _ => new StageEffect(this, row),
        };
        _stageEffects.Add(effect);
        AddInfluencer(effect);
    }

    /// <summary>Somebody who takes part without being a unit.</summary>
    protected void AddInfluencer(Influencer influencer)
    {
        _influencers.Add(influencer);
        _stateController.AddObserver(influencer);
    }

    private void ClearInfluencers()
    {
        foreach (var influencer in _influencers) influencer.Clear();
        _influencers.Clear();
        _stageEffects.Clear();
    }

    private IEnumerator FailStageEffects()
    {
        var group = new EnumeratorThread(this);
        foreach (var effect in _stageEffects) group.Run(effect.FailBattle());
        yield return group.Wait();
    }
}
