using System.Collections;
using Game.Battle.Flow;
using QvMetaTable.Tables;

namespace Game.Battle.Units;

/// <summary>The stage caves in after some turns, and buries the troop.</summary>
public sealed class CollapseStageEffect : StageEffect
{
    private bool _isFallen;

    public CollapseStageEffect(IngameStageManager battle, StageEffectData row)
        : base(battle, row) => ShowTurns((int)Limit);

    public override IEnumerator StartBattle()
    {
        yield return base.StartBattle();
        Battle.LimitTurns((int)Limit);
    }

    public override IEnumerator EndTurn()
    {
        yield return base.EndTurn();
        Battle.AddLeftTurn(-1);
        ShowTurns(Battle.LeftTurn);
        Battle.Show.ShakeBoard();
        if (Battle.LeftTurn > 0) yield break;
        _isFallen = true;
        Battle.AllKillUnits(TeamType.Card);
    }

    public override void OnContinuePlay()
    {
        _isFallen = false;
        Battle.LimitTurns((int)Limit);
        ShowTurns((int)Limit);
    }

    /// <summary>Who has lost to the foes was not buried.</summary>
    public override IEnumerator FailBattle() => _isFallen ? Battle.Show.ShowTimeOver(Row.StageEffectType) : base.FailBattle();
}
